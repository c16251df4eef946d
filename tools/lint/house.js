/*
 * Bundles both rules as one plugin, whose name prefixes them: 'house/floors'.
 */
import { floors } from "./floors.js";
import { translated } from "./translated.js";

export default { meta: { name: "house" }, rules: { floors, translated } };
