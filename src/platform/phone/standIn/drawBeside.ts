import { createApp, type Component } from "vue";

/** Draws a component beside the app and returns what takes it away. */
export function drawBeside(component: Component, props: Record<string, unknown>): () => void {
  const host = document.createElement("div");
  host.style.display = "contents"; // takes no room beside the app
  document.body.append(host);
  const drawn = createApp(component, props);
  drawn.mount(host);
  return () => {
    drawn.unmount();
    host.remove();
  };
}
