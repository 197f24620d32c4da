import { expect, test } from "vitest";
import { envConfig, serversOf } from "./envConfig";

test.each([
  [0, location.origin, `${location.origin}/h5/#`],
  [1.25, "http://dev4.tarvina.example:8080", "http://dev4.tarvina.example:8081/#"],
  [2, "https://api.test.tarvina.example", "https://h5.test.tarvina.example/#"],
  [12, "https://api.tarvina.example", "https://h5.tarvina.example/#"],
  [1.4, "https://api.tarvina.example", "https://h5.tarvina.example/#"],
])("environment %d talks to its own servers", (env, api, h5) => {
  expect(serversOf(env)).toEqual({ api, h5 });
});

test("sockets are reached where the API is", () => {
  const host = location.host;
  expect(envConfig.socketUrl()).toBe(`ws://${host}/message-inform/linkChatWebSocket/`);
  expect(envConfig.socketUrlComm()).toBe(`ws://${host}/message-inform/linkInformWebSocket/`);
});
