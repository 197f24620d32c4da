/** Ends what was begun, such as listening. */
export type Stop = () => void;
