const resets: (() => void)[] = [];

/** Records that everybody shares, made from their seed when first asked for. */
export function shared<Records>(seed: () => Records): () => Records {
  let made: { records: Records } | undefined;
  resets.push(() => (made = undefined));
  return () => (made ??= { records: seed() }).records;
}

/** Records that belong to one owner each, as a rule a member. They go when their owner goes. */
export function each<Owner extends object, Records>(
  seed: (owner: Owner) => Records,
): (owner: Owner) => Records {
  const made = new WeakMap<Owner, { records: Records }>();
  return (owner) => {
    const own = made.get(owner) ?? { records: seed(owner) };
    made.set(owner, own);
    return own.records;
  };
}

/** Back to the seeds. */
export function resetRecords() {
  for (const reset of resets) reset();
}
