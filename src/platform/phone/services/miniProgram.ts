export interface MiniProgramProfile {
  avatarUrl: string;
  nickName: string;
}

/** What only the chat app's mini-program platform offers. */
export interface MiniProgramService {
  /** A code that proves once to the server who is signed in. */
  loginCode(): Promise<string>;
  /** Asks the user for the profile. Missing on some versions of the platform. */
  askProfile?: (reason: string) => Promise<MiniProgramProfile>;
  /** The older way to the profile, which other versions lack. */
  readProfile?: () => Promise<MiniProgramProfile>;
  /** What the phone-number button does: a code that proves the user's number once. */
  phoneCode(): Promise<string>;
}
