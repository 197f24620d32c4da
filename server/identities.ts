import { randomUUID } from "node:crypto";
import { shared } from "./records";
import { refuse } from "./refusal";

export type Provider = "weixin" | "apple";

/** Proofs that the sign-in providers have handed out, and whom each one proves. */
const proofs = shared(() => new Map<string, string>());

const proofKey = (provider: Provider, proof: string) => `${provider} ${proof}`;

/** The provider's side: vouches for the user of a phone. */
export function vouch(provider: Provider, id: string): string {
  const proof = randomUUID();
  proofs().set(proofKey(provider, proof), id);
  return proof;
}

/** Our side: whom the proof stands for. It counts once. */
export function provenId(provider: Provider, proof: string): string {
  const id = proofs().get(proofKey(provider, proof));
  if (!id) throw refuse("授权已失效，请重试");
  proofs().delete(proofKey(provider, proof));
  return id;
}
