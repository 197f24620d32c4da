export type SignInProvider = "weixin" | "apple";

/** What the provider tells of the user, with the proof that it was the provider who told it. */
export interface SignInUser {
  openId: string;
  unionId?: string;
  nickName?: string;
  avatarUrl?: string;
  realUserStatus?: number;
  fullName?: { givenName?: string; familyName?: string };
  source?: number;
  /** A one-time code or an identity token that the server checks with the provider. */
  proof: string;
}

export interface SignInService {
  providers(): Promise<SignInProvider[]>;
  signIn(provider: SignInProvider): Promise<SignInUser>;
}
