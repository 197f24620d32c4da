declare module "virtual:signs" {
  /** What stands inside the `svg` element of each. */
  const signs: Record<import("./signNames").SignName, string>;
  export default signs;
}
