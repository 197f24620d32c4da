/*
 * Adds three routes to the given server: one hands a posted direction to `direct` for the member
 * with that phone number, the other two deliver the article and the PDF that the sample messages
 * in `kinds.ts` point to. Their paths must therefore match the addresses there.
 */
import { fileURLToPath } from "node:url";
import type { FastifyInstance } from "fastify";
import { memberWith } from "../members";
import { type Direction, direct } from "./dietitian";

const article = `<!doctype html>
<html lang="zh-CN">
  <meta charset="UTF-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>外出就餐怎么点菜不踩雷？</title>
  <style>
    body { margin: 0; padding: 24px; color: #222; font: 17px/1.8 system-ui, sans-serif; }
    h1 { font-size: 24px; line-height: 1.4; }
    h2 { margin: 28px 0 4px; color: #008f5a; font-size: 18px; }
    img { width: 100%; border-radius: 14px; }
    p { margin: 0; }
  </style>
  <h1>外出就餐怎么点菜不踩雷？</h1>
  <img src="/up/duvize/Image/cover-meal.png" alt="" />
  <h2>火锅</h2>
  <p>选清汤或番茄锅底，先涮青菜、菌菇，再吃鱼虾和瘦肉。蘸料用醋、蒜蓉和小米辣。</p>
  <h2>快餐</h2>
  <p>汉堡去掉酱料，薯条换成玉米，可乐换成无糖茶。</p>
  <h2>聚会</h2>
  <p>出门前先吃一个鸡蛋，桌上多夹蒸煮菜，主食留到最后吃两口。</p>
</html>`;

/**
 * Resolved from this module's own address, `server/media`, so it doesn't depend on the directory
 * the process starts in.
 */
const recipes = fileURLToPath(new URL("../../media", import.meta.url));

export function standIn(server: FastifyInstance) {
  server.post<{ Body: Direction & { phone: string } }>("/stand-in/chat", async ({ body }) =>
    direct(memberWith(body.phone), body),
  );

  server.get("/stand-in/article", async (_request, reply) =>
    reply.type("text/html; charset=utf-8").send(article),
  );

  server.get("/stand-in/recipes.pdf", async (_request, reply) =>
    reply.sendFile("recipes.pdf", recipes),
  );
}
