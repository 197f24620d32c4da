import { defineAsyncComponent, type Component } from "vue";

/** A part of a page that others come before. One that a bad line loses is asked for until it comes. */
export const laterPart = <Part extends Component>(load: () => Promise<{ default: Part }>) =>
  defineAsyncComponent({
    loader: async () => (await load()).default,
    onError: (_error, retry, _fail, attempts) =>
      void setTimeout(retry, 1000 * 2 ** Math.min(attempts - 1, 6)),
  });
