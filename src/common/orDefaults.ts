/** A record as the server sent it, with its default where a field is null or missing. */
export function orDefaults<Given extends object>(defaults: Given, given: Given | null): Given {
  const told = Object.entries(given ?? {}).filter(([, value]) => value !== null);
  return { ...defaults, ...Object.fromEntries(told) };
}
