import { expect, test } from "vitest";
import { queueUp } from "./queueUp";

test("a line goes on in its order, though some leave before their turn, and waits for no other", async () => {
  const went: string[] = [];
  const join = (line: string, name: string) => {
    const { myTurn, leave } = queueUp(line);
    void myTurn.then(() => went.push(name));
    return leave;
  };
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  const leaveFirst = join("texts", "first");
  const leaveSecond = join("texts", "second");
  join("texts", "third");
  join("photos", "photo");
  leaveSecond();
  await settled();
  expect(went).toEqual(["first", "photo"]);
  leaveFirst();
  await settled();
  expect(went).toEqual(["first", "photo", "second", "third"]);
});
