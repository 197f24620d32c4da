/** What is on sale, as lists show it. */
export interface Product {
  id: string;
  name: string;
  imagePath: string;
  /** A banner made for the home tab. */
  homeImagePath?: string | null;
}
