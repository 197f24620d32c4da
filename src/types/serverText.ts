/** Texts that the server keeps as HTML. */
export type AgreementType = "Privacy" | "Agreement" | "FunInt" | "ChaInv" | "DiffCoop";

/** A text without markup. */
export interface AboutText {
  title: string;
  text: string;
}
