type Callback = (...values: never[]) => unknown;

/** Carries the result of a modal screen back to its opener, who passes the event's name along. */
export class EventDispatcher {
  private readonly eventMap = new Map<string, Callback | undefined>();

  /** Replaces an earlier listener of that name, which is then never called. */
  addEventListenerOnce(name: string, callback?: Callback): void {
    this.eventMap.set(name, callback);
  }

  /** Returns what the listener returns. */
  emit(name: string, ...values: unknown[]): unknown {
    const callback = this.eventMap.get(name);
    this.eventMap.delete(name);
    return callback?.(...(values as never[]));
  }
}

const dispatcher = new EventDispatcher();

export const initEventDispatcher = (): EventDispatcher => dispatcher;
