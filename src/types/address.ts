interface AddressFields {
  userName: string;
  /** Without a calling code. */
  mobile: string;
  province: string;
  city: string;
  /** District or county. */
  country: string;
  /** Street and house. */
  details: string;
  isDefault: boolean;
}

/** Where parcels go. */
export interface AddressVo extends AddressFields {
  id: string;
  /** For display. */
  fullAddress: string;
  /** Takes the place of `fullAddress`. */
  address?: string | null;
  /** Labels that the server gives. */
  tagList?: string[] | null;
}

export interface AddressForm extends AddressFields {
  /** Null for a new one. */
  id: string | null;
  countryCode: "+86";
  tagList: never[];
}
