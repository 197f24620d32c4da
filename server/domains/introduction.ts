/*
 * Answers anyone, signed in or not, with no data.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";

export const handlers = [on($baseUrl.learnTarvina).forAnyone(() => {})];
