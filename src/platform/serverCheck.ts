import { phone } from "./phone";

/** Whether the address from which the app comes answers: a fresh start would fail otherwise. */
export const isServerThere = (): Promise<boolean> =>
  phone.http.request({ url: location.pathname, method: "GET", header: {}, data: {} }).then(
    ({ statusCode }) => statusCode === 200,
    () => false,
  );
