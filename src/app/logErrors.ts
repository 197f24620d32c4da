import type { App } from "vue";
import { RequestFailure } from "@/api";
import { warn } from "@/platform/log";
import { PhoneFailure } from "@/platform/phone";

/**
 * Notes the failures that no caller catches: many only wait for success. They are told by their
 * text alone, since the server's answer in them can hold anything. What remains is a fault of the
 * app, which the browser reports.
 */
export function logErrors(app: App) {
  const isNoted = (error: unknown) => {
    const isFailure = error instanceof RequestFailure || error instanceof PhoneFailure;
    if (isFailure) warn(String(error));
    return isFailure;
  };
  window.addEventListener("unhandledrejection", (event) => {
    if (isNoted(event.reason)) event.preventDefault();
  });
  app.config.errorHandler = (error) => {
    if (!isNoted(error)) reportError(error);
  };
}
