import type { Member } from "./domains/members";

const resets: (() => void)[] = [];
const ofAll: (() => unknown)[] = [];
const ofMembers: ((member: Member) => unknown)[] = [];

/** Records that everybody shares. Their seed, too, is a past that ends when the server starts. */
export function shared<Records>(seed: () => Records): () => Records {
  let made: { records: Records } | undefined;
  resets.push(() => (made = undefined));
  const records = () => (made ??= { records: seed() }).records;
  ofAll.push(records);
  return records;
}

/** What belongs to one owner each, such as a conversation. It goes when the owner goes. */
export function eachOf<Owner extends object, Records>(
  seed: (owner: Owner) => Records,
): (owner: Owner) => Records {
  const made = new WeakMap<Owner, { records: Records }>();
  return (owner) => {
    const own = made.get(owner) ?? { records: seed(owner) };
    made.set(owner, own);
    return own.records;
  };
}

/** A member's records. Their seed is the past that a sample has when the server starts. */
export function each<Records>(seed: (member: Member) => Records): (member: Member) => Records {
  const records = eachOf(seed);
  ofMembers.push(records);
  return records;
}

export function beginShared() {
  for (const records of ofAll) records();
}

/** Seeds all of a member's records at once: what he becomes later has no past of its own. */
export function beginRecords(member: Member) {
  for (const records of ofMembers) records(member);
}

/** Back to the seeds. */
export function resetRecords() {
  for (const reset of resets) reset();
}
