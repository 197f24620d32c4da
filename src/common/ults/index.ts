import { bdLog } from "./behaviourLog";
import * as community from "./community";
import * as connection from "./connection";
import * as consult from "./consult";
import * as files from "./files";
import * as formats from "./formats";
import { watchPreviewMediaClose } from "./mediaViewer";
import * as routing from "./routing";
import * as share from "./share";
import * as timing from "./timing";
import { showToast } from "./toast";
import * as uploads from "./uploads";

/** What pages do all the time. */
export const $utils = {
  ...routing,
  ...share,
  ...consult,
  ...connection,
  ...uploads,
  ...files,
  ...timing,
  ...formats,
  ...community,
  bdLog,
  showToast,
  watchPreviewMediaClose,
};
