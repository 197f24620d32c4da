import { randomUUID } from "node:crypto";
import { shared } from "./records";
import { refuse } from "./refusal";

export type Provider = "weixin" | "apple";
/** Who a user is at a provider, or his mobile number. */
type Kind = Provider | "mobile";

/** Proofs that the providers have handed out, and whom each one proves. */
const proofs = shared(() => new Map<string, string>());

const proofKey = (kind: Kind, proof: string) => `${kind} ${proof}`;

/** The provider's side: vouches for the user of a phone. */
export function vouch(kind: Kind, id: string): string {
  const proof = randomUUID();
  proofs().set(proofKey(kind, proof), id);
  return proof;
}

/** Our side: whom the proof stands for. It still counts. */
export function readId(kind: Kind, proof: string): string {
  const id = proofs().get(proofKey(kind, proof));
  if (!id) throw refuse("授权已失效，请重试");
  return id;
}

/** Uses the proof up. */
export function provenId(kind: Kind, proof: string): string {
  const id = readId(kind, proof);
  proofs().delete(proofKey(kind, proof));
  return id;
}
