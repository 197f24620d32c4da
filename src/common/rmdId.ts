/** The recommendation id in a share path or a scanned text: all that follows "rmdId=". */
export const findRmdId = (text: string): string | undefined => /rmdId=(.*)/i.exec(text)?.[1];

/** The page on which a shared card enters the app. */
export const landingPath = (rmdId = ""): string => `/pages/common/transfer/transfer?rmdId=${rmdId}`;
