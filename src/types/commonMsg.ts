/** A message of the notice socket. */
export type CommonMsg = {
  id: string;
  typeName: string;
  typeEnglish: string;
  userId: string;
  isHeartbeat?: false;
} & (
  | /** The dietitian's side has read the conversation: told by the `typeEnglish` "chatLogRead". */
    { type: 3; json?: { chatTableId?: string } }
    /** The dietitian's status changed. */
  | { type: 4; json: { statusMsg: string; chatTableIdList: string[] } }
  /** The account was signed in elsewhere. */
  | { type: 19; json?: undefined }
  /** The dietitian is typing (1) or has stopped (0). */
  | { type: 22; json: { inputStatus: 0 | 1; chatTableId?: string } }
  /** Somebody liked, answered, shared or posted. */
  | { type: 25; json?: Record<string, unknown> }
);

/** How both sockets answer "心跳". */
export interface Heartbeat {
  isHeartbeat: true;
}

/** Tells the server that a notice has arrived. */
export interface ChatLogReceipt {
  chatLogId: null;
  /** Empty when the notice concerns no conversation. */
  chatTableId: string;
  /** `typeName` of the notice. */
  msg: string;
  /** The whole notice as JSON text. */
  dataInJSON: string;
  userId: string;
  userNickName: null;
}
