import type { FastifyRequest } from "fastify";
import type { ApiEndpoint, Method } from "@/api/endpoint";
import type { Member } from "./domains/members";
import { findSession, requireSession, type Session } from "./sessions";
import { type StoredFile, storeUpload } from "./uploads";

/** What the app sends, as it arrives: the fields of a GET are texts. */
type Data<Request, M extends Method> = M extends "GET"
  ? { [Field in keyof Request]: string }
  : Request;

/** What the app expects. An operation that answers null may as well return nothing. */
type Answer<Reply> = Reply | ([Reply] extends [null] ? void : never);

export interface Handler {
  endpoint: ApiEndpoint;
  /** Gives the payload of the reply, or throws a refusal. */
  answer(request: FastifyRequest): unknown;
}

/** Says who answers an operation: `on($baseUrl.drink).forMember(({ member, data }) => …)`. */
export function on<Request extends object, Reply, M extends Method>(
  endpoint: ApiEndpoint<Request, Reply, M>,
) {
  type Answers<Call> = (call: Call) => Answer<Reply> | Promise<Answer<Reply>>;

  /** The app's compiler has checked what it sends; handlers check what could do harm. */
  const dataOf = ({ query, body }: FastifyRequest) =>
    (endpoint.method === "GET" ? query : (body ?? {})) as Data<Request, M>;

  return {
    /** Only for the signed-in member, also where the endpoint table asks for no token. */
    forMember: (
      answer: Answers<{ member: Member; session: Session; data: Data<Request, M> }>,
    ): Handler => ({
      endpoint,
      answer(request) {
        const session = requireSession(request.headers.token);
        return answer({ member: session.member, session, data: dataOf(request) });
      },
    }),

    /** For everybody; `member` is there when somebody is signed in. `page` is the asking one. */
    forAnyone: (
      answer: Answers<{ member: Member | undefined; data: Data<Request, M>; page: string }>,
    ): Handler => ({
      endpoint,
      answer: (request) =>
        answer({
          member: findSession(request.headers.token)?.member,
          data: dataOf(request),
          page: String(request.headers.kxcurpagepath ?? ""),
        }),
    }),

    /** An upload by a member. */
    forUpload: (answer: Answers<{ member: Member; file: StoredFile }>): Handler => ({
      endpoint,
      async answer(request) {
        const { member } = requireSession(request.headers.token);
        return answer({ member, file: await storeUpload(request) });
      },
    }),
  };
}
