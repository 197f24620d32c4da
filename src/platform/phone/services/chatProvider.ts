export type ShareContent =
  | { kind: "webPage"; href: string; title: string; summary?: string; imageUrl?: string }
  | { kind: "image"; imageUrl: string }
  | {
      kind: "miniProgram";
      title: string;
      imageUrl: string;
      miniProgram: {
        id: string;
        path: string;
        /** This app's page for the same, if it has another path. */
        appPath?: string;
        type: 0 | 1 | 2;
        webUrl: string;
      };
    };

/** The chat app of the phone, under the provider name "weixin". */
export interface ChatProviderService {
  /** Says so on a phone that can't share. */
  readonly missing?: string;
  /** Names of the share services that the phone offers. */
  providers(): Promise<string[]>;
  /** Fetches a picture that the user may share next: a tap that has to wait can come to nothing. */
  prepare(imageUrl: string): void;
  /** Rejects also when cancelled. */
  share(share: {
    scene: "WXSceneSession" | "WXSceneTimeline";
    content: ShareContent;
  }): Promise<{ errMsg: string }>;
  openCustomerService(service: { corpid: string; url: string }): Promise<void>;
}
