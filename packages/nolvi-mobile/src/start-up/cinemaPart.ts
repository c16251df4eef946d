// The build makes a file of its own from this and all that it imports. It runs before the rest of the app.
import "./olderWebViews.ts";

export * from "ulk-domain/start";
