import { PhoneFailure, type HttpService } from "../phone";

export type TellServer = <Reply>(url: string, data: object) => Promise<Reply>;

/** How the outside services of the stand-in phone reach the stand-in server. */
export const serverTeller =
  (http: HttpService): TellServer =>
  async <Reply>(url: string, data: object) => {
    const { statusCode, data: reply } = await http.request({
      url,
      method: "POST",
      header: { "content-type": "application/json" },
      data,
    });
    if (statusCode !== 200) throw new PhoneFailure("模拟服务器拒绝了请求", statusCode);
    return reply as Reply;
  };
