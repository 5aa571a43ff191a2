type Listener<Args extends unknown[]> = (...args: Args) => void;

/** Calls listeners in the order in which they subscribed. `Events` names each event's arguments. */
export class EventBus<Events extends { [Name in keyof Events]: unknown[] }> {
  private subscriptions: { [Name in keyof Events]?: { listener: Listener<Events[Name]> }[] } = {};

  /** Returns a function that ends this one subscription. */
  on<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>): () => void {
    const subscription = { listener };
    this.subscriptions[event] = [...this.of(event), subscription];
    return () => {
      this.subscriptions[event] = this.of(event).filter((other) => other !== subscription);
    };
  }

  /** Ends every subscription of the listener to the event. */
  off<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>): void {
    this.subscriptions[event] = this.of(event).filter((other) => other.listener !== listener);
  }

  emit<Name extends keyof Events>(event: Name, ...args: Events[Name]): void {
    for (const subscription of this.of(event)) {
      // An earlier listener may have ended this subscription a moment ago.
      if (!this.of(event).includes(subscription)) continue;
      try {
        subscription.listener(...args);
      } catch (error) {
        // One broken listener must not keep the event from the others, nor a reply from its caller.
        console.error(error);
      }
    }
  }

  private of<Name extends keyof Events>(event: Name) {
    return this.subscriptions[event] ?? [];
  }
}
