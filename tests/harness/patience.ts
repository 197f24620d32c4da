/** How long a flow waits for what it expects to see. */
export const PATIENCE_MS = 30_000;
