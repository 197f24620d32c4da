/*
 * Joins the handler lists of the domains imported here into one flat array. A domain takes part
 * only when its list is both imported and spread into that array, and the lists follow one another
 * in the order written.
 */
import type { Handler } from "../api";
import { chatHandlers } from "./chat";
import { fileHandlers } from "./files";
import { noticeHandlers } from "./notices";
import { paymentHandlers } from "./payment";
import { posterHandlers } from "./posters";
import { reportHandlers } from "./reports";
import { shareHandlers } from "./shares";
import { signInHandlers } from "./signIn";
import { todayHandlers } from "./today";
import { updateHandlers } from "./updates";
import { userInfoHandlers } from "./userInfo";
import { weightHandlers } from "./weight";

export const handlers: Handler[] = [
  ...signInHandlers,
  ...userInfoHandlers,
  ...todayHandlers,
  ...weightHandlers,
  ...chatHandlers,
  ...shareHandlers,
  ...posterHandlers,
  ...noticeHandlers,
  ...paymentHandlers,
  ...fileHandlers,
  ...reportHandlers,
  ...updateHandlers,
];
