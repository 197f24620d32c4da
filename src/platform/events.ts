type Handler<Message> = (message: Message) => void;

export interface EventBus<Events extends object> {
  /** Returns the function that stops listening. */
  on<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>): () => void;
  emit<Name extends keyof Events>(name: Name, message: Events[Name]): void;
}

export function createEventBus<Events extends object>(): EventBus<Events> {
  const handlers = new Map<keyof Events, Set<Handler<never>>>();

  return {
    on(name, handler) {
      if (!handlers.has(name)) handlers.set(name, new Set());
      handlers.get(name)?.add(handler);
      return () => handlers.get(name)?.delete(handler);
    },
    emit(name, message) {
      for (const handler of [...(handlers.get(name) ?? [])]) {
        (handler as Handler<typeof message>)(message);
      }
    },
  };
}
