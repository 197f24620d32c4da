import { phone } from "./phone";

/** Whether the address from which the app comes answers: a fresh start would fail otherwise. */
export const isServerThere = (): Promise<boolean> =>
  phone.http.request({ url: location.pathname, method: "GET", header: {}, data: {} }).then(
    ({ statusCode }) => statusCode === 200,
    () => false,
  );

/**
 * For code that doesn't come again and again: a new release has it under other names, which only a
 * fresh start finds.
 */
export async function findNewRelease() {
  if (await isServerThere()) location.reload();
}
