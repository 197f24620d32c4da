/** The recommendation id in a share path or a scanned text: all that follows "rmdId=". */
export const findRmdId = (text: string): string | undefined => /rmdId=(.*)/i.exec(text)?.[1];
