import { defineStore } from "pinia";

export interface SuggestReply {
  id: string;
  status: number;
}

export const useSuggestReplyStore = defineStore("suggestReply", {
  state: () => ({ suggestReplyStatus: [] as SuggestReply[] }),
  actions: {
    SetSuggestReplyStatus({ id, status }: SuggestReply) {
      const known = this.suggestReplyStatus.find((reply) => reply.id === id);
      if (known) known.status = status;
      else this.suggestReplyStatus.push({ id, status });
    },
  },
});
