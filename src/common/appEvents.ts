import { createEventBus } from "@/platform/events";
import { pageBeneath, type OpenedPage } from "@/platform/pages";
import type { AddressVo } from "@/types/address";
import type { CommunityChange } from "@/types/communityChange";
import type { DynamicForm } from "@/types/dynamic";
import type { PreviewMediaMsg } from "@/types/previewMedia";

/** What any page may tell any other. A signal is added with the page that first needs it. */
export interface AppEvents {
  getPreviewMediaMsg: PreviewMediaMsg;
  watchPreviewMediaClose: PreviewMediaClose | undefined;
  /** The calling code that was picked from the country list: digits without "+". */
  "login-zone-num-update": { msg: string };
  /** Address of the video that the chat room's player is to play. */
  "chat-video-player": string;
  /** A food was picked to be set beside another one. */
  addvs: string;
  /** The user has been told enough of a reached target weight. */
  closeFirstReachTarget: undefined;
  /** The user has seen what coins a weigh-in earned. */
  closeGetPoint: undefined;
  /** A meal was recorded or added to: plans on show are out of date. */
  mealsChanged: undefined;
  /** A withdrawal was asked for: the balance on show may be out of date. */
  walletChanged: undefined;
  /** The user has published a post. */
  setDynamicListRefreshTime: null;
  /** The same, with what its editor held as it was sent. */
  postPublished: DynamicForm;
  /** The address that the user picked for the order beneath, and one that was saved for it. */
  getAddressFromAddressList: AddressVo;
  getAddressFromAddressEdit: AddressVo;
  /** What was put together on a page for the one that opened it: foods (as escaped JSON), sports. */
  acceptDataFromOpenedPage: string;
  getSportDesc: { data: string };
  /** The film of a dream, on this phone. */
  someEvent: { data: string };
  /** A like or a comment has reached the server, or a post has come anew. */
  communityChanged: CommunityChange;
  /** The picker of a period's day is done with; true when a day was saved. */
  closeMenstrualPicker: boolean;
  /** A tap on the page closes the open notes of a planned food. */
  closeTipCard: undefined;
}

export interface PreviewMediaClose {
  subWindowId?: string;
}

export const appEvents = createEventBus<AppEvents>();

/**
 * For what was picked for the page that lies `depth` pages beneath, before going back to it. After
 * a reload that page has yet to be drawn, and hears of the pick once it is.
 */
export function tellBeneath<Name extends keyof AppEvents>(
  page: OpenedPage,
  name: Name,
  pick: AppEvents[Name],
  depth = 1,
) {
  const tell = () => appEvents.emit(name, pick);
  const opener = pageBeneath(page, depth);
  if (opener) opener.whenDrawn(tell);
  else tell();
}
