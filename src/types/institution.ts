/** An institution to which the user belongs, with her membership there. */
export interface InstitutionItem {
  instId: string;
  instName: string;
  nickName: string;
  imagePath: string;
  vipType: number;
  productName?: string | null;
  specName?: string | null;
}
