type Listener = (data?: any) => void;

/** Who wants the help sheet fires this; the help widget, which the root screen draws once, opens it. */
export const SHOW_HELP_WIDGET = 'onShowHelpWidget';

/** Lets a page ask for something that lives elsewhere on the screen. What analytics should hear goes to the hub instead. */
export class EventBus {
  private static readonly instance = new EventBus();
  readonly eventListeners = new Map<string, Listener[]>();

  private constructor() {}

  static getInstance = () => EventBus.instance;

  fireEvent(event: string, data?: unknown) {
    for (const listener of this.eventListeners.get(event) ?? []) listener(data);
  }

  addListener(event: string, listener: Listener) {
    this.eventListeners.set(event, [...(this.eventListeners.get(event) ?? []), listener]);
  }

  /** Takes the listener away from all events, however often it was added. */
  removeListener(listener: Listener) {
    for (const [event, listeners] of this.eventListeners) {
      const left = listeners.filter((other) => other !== listener);
      if (left.length) this.eventListeners.set(event, left);
      else this.eventListeners.delete(event);
    }
  }
}
