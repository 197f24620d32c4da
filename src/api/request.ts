import { openPages } from "@/platform/pages";
import { phone, type HttpResponse, type UploadRequest } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { storage } from "@/settings/storage";
import type { Method } from "./endpoint";

export type Header = Record<string, string>;

/** What the hooks see of a request. `custom` is for them alone and never sent. */
interface Sending {
  url: string;
  header: Header;
  custom: Record<string, unknown>;
}

export interface RequestOptions extends Sending {
  method: Method;
  /** Travels as the query of a GET and as the JSON body of a POST. */
  data: object;
  /** Travels in the query, whatever the method. */
  params: Record<string, string | number | boolean>;
}

type UploadOptions = Partial<Sending> & Omit<UploadRequest, "url" | "header">;

/** The caller gets no reply: nothing was sent, or what came back is none. */
export class RequestFailure extends Error {
  override readonly name = "RequestFailure";
  constructor(
    message: string,
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

type BeforeSending = (options: Sending, cancel: (reason?: string) => never) => void | Promise<void>;
type AfterReply = (response: HttpResponse) => void;
type AfterFailure = (failure: unknown) => void;

/** Sends to the API, with the headers that every request carries. Made anew for each call. */
export class RequestClient {
  config = {
    baseUrl: envConfig.baseUrl(),
    method: "GET" as Method,
    header: { "content-type": "application/json", token: storage.read("token") ?? "" } as Header,
    custom: {},
  };

  private requestBeforeFun: BeforeSending = () => {};
  private requestComFun: AfterReply = () => {};
  private requestComFail: AfterFailure = () => {};

  readonly interceptor = {
    /** The hook may change what is sent, or cancel it. */
    request: (before: BeforeSending) => {
      this.requestBeforeFun = before;
    },
    /** `done` hears of a reply before the caller does; a reply to HTTP 500 passes it by. */
    response: (done: AfterReply, fail: AfterFailure) => {
      this.requestComFun = done;
      this.requestComFail = fail;
    },
  };

  setConfig(change: (config: RequestClient["config"]) => RequestClient["config"]) {
    this.config = change(this.config);
  }

  /** Gives the body of the answer. */
  async request(given: Partial<RequestOptions>): Promise<unknown> {
    const options: RequestOptions = {
      url: given.url ?? "",
      method: given.method ?? this.config.method,
      data: given.data ?? {},
      params: given.params ?? {},
      header: { ...(given.header ?? this.config.header), ...pagePaths() },
      custom: { ...this.config.custom, ...given.custom },
    };
    await this.requestBeforeFun(options, cancel);
    const { method, header, data } = options;
    const url = addQueryString(this.absolute(options.url), options.params);
    const response = await this.answer(phone.http.request({ url, method, header, data }));
    if (response.statusCode === 200 || response.statusCode === 401) this.requestComFun(response);
    else if (response.statusCode !== 500) this.refuse(response);
    return response.data;
  }

  get(url: string, options?: Partial<RequestOptions>) {
    return this.request({ url, method: "GET", ...options });
  }

  post(url: string, data: object, options?: Partial<RequestOptions>) {
    return this.request({ url, method: "POST", data, ...options });
  }

  /** Gives the whole answer, its body as text. */
  async upload(url: string, { filePath, name, formData, ...given }: UploadOptions) {
    const { "content-type": _, ...header } = this.config.header;
    const options: Sending = {
      url,
      header: given.header ?? header,
      custom: { ...this.config.custom, ...given.custom },
    };
    await this.requestBeforeFun(options, cancel);
    const response = await this.answer(
      phone.http.upload({
        url: this.absolute(options.url),
        header: options.header,
        filePath,
        name,
        formData,
      }),
    );
    if (response.statusCode === 200) this.requestComFun(response);
    else this.refuse(response);
    return response;
  }

  private async answer<Response>(sent: Promise<Response>): Promise<Response> {
    try {
      return await sent;
    } catch (failure) {
      this.requestComFail(failure);
      throw failure;
    }
  }

  private refuse(response: HttpResponse): never {
    const failure = new RequestFailure(`HTTP ${response.statusCode}`, response);
    this.requestComFail(failure);
    throw failure;
  }

  private absolute(url: string) {
    return isAbsolute(url) ? url : this.config.baseUrl + url;
  }
}

const cancel = (reason = "handle cancel"): never => {
  throw new RequestFailure(reason);
};

const isAbsolute = (url: string) => /^https?:\/\/[\w.]/.test(url);

function addQueryString(url: string, params: RequestOptions["params"]): string {
  const pairs = Object.entries(params).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  if (pairs.length === 0) return url;
  return `${url}${url.includes("?") ? "&" : "?"}${pairs.join("&")}`;
}

/** Tells the server where in the app the user is. */
function pagePaths(): Header {
  const [current, previous] = openPages()
    .map((page) => page.route)
    .reverse();
  return {
    ...(current && { KxCurPagePath: current }),
    ...(previous && { KxPrePagePath: previous }),
  };
}
