/** Where a sign-in leads, by the route of the page beneath the one on which it succeeded. */
export function returnAfterSignIn(beneath: string | undefined): "relaunch" | "home" | "back" {
  if (beneath?.startsWith("pages/example/")) return "relaunch";
  return !beneath || beneath === "pages/login/sign-in/sign-in" ? "home" : "back";
}
