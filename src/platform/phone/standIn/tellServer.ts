/*
 * Posts JSON to the server and returns the body of its answer, or throws a `PhoneFailure` carrying
 * the status code.
 */
import { PhoneFailure, type HttpService } from "../phone";

export type TellServer = <Reply>(url: string, data: object) => Promise<Reply>;

/** How the outside services of the stand-in phone reach the stand-in server. */
export const serverTeller =
  (http: HttpService): TellServer =>
  async <Reply>(url: string, data: object) => {
    const header = { "content-type": "application/json" };
    const answer = await http.request({ url, method: "POST", header, data });
    // Only 200 counts as success. Any other status takes its message from the body's `data`, or a
    // general one without it.
    if (answer.statusCode === 200) return answer.data as Reply;
    const refusal = answer.data as { data?: string };
    throw new PhoneFailure(refusal.data ?? "模拟服务器没有回应", answer.statusCode);
  };
