let presence: Promise<unknown> = Promise.resolve();

window.addEventListener("pagehide", () => {
  presence = new Promise((resolve) => {
    window.addEventListener("pageshow", resolve, { once: true });
  });
});

/**
 * Keeps back what a request comes to while the browser leaves the app: a reload cuts off requests
 * that arrive all the same, and the app would send them again.
 */
export async function whilePresent<Answer>(request: Promise<Answer>): Promise<Answer> {
  try {
    return await request;
  } finally {
    await presence;
  }
}
