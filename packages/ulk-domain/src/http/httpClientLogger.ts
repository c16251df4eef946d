/*
 * Creates a logger that puts one prefix before its messages.
 */
import { Logger } from "../logger/logger.ts";

export const httpClientLogger = new Logger({ messagePrefix: "Wexel HTTP Client" });
