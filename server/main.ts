/*
 * Starts the server; a failure while starting ends the process.
 */
import { startServer } from "./start";

await startServer();
