type Listener = (data?: any) => void;

/** The help widget, which the root screen draws once, opens when it hears this. */
export const SHOW_HELP_WIDGET = 'onShowHelpWidget';

/** Lets a page ask for something that lives elsewhere on the screen. What analytics should hear goes to the hub instead. */
export class EventBus {
  private static instance?: EventBus;
  readonly eventListeners = new Map<string, Listener[]>();

  constructor() {
    EventBus.instance ??= this;
    // biome-ignore lint/correctness/noConstructorReturn: there is one bus, and whoever makes another gets that one
    return EventBus.instance;
  }

  static getInstance = () => new EventBus();

  fireEvent(event: string, data?: unknown) {
    for (const listener of this.eventListeners.get(event) ?? []) if (typeof listener === 'function') listener(data);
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

export const openHelp = () => EventBus.getInstance().fireEvent(SHOW_HELP_WIDGET);
