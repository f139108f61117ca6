/** One document that the verification service can check. */
export type GreenIdSourceRecord = { sourceId: string; attemptsRemaining: number; totalAttempts: number };

/** The documents of one kind, and how often the customer may still try them. */
export class GreenIdSourceGroup {
  readonly sources: GreenIdSourceRecord[] = [];
  attemptsRemaining = 0;
  totalAttempts = 0;
  hasAttemptsRemaining = false;
  hasMadeAnAttempt = false;

  private constructor(readonly title: string) {}

  static Construct(title: string) {
    return new GreenIdSourceGroup(title);
  }

  get hasSources() {
    return this.sources.length > 0;
  }

  /** Whether the customer can try a document of this group. */
  get isValid() {
    return this.hasAttemptsRemaining && this.hasSources;
  }

  add(source: GreenIdSourceRecord) {
    this.sources.push(source);
  }

  find(sourceId: string) {
    return this.sources.find((source) => source.sourceId === sourceId);
  }

  /** The two flags are never taken back: a group counts as open, or as tried, once any of its sources is. */
  setAttempts(remaining: number, total: number) {
    this.attemptsRemaining = remaining;
    this.totalAttempts = total;
    this.hasAttemptsRemaining ||= remaining > 0;
    this.hasMadeAnAttempt ||= remaining < total;
  }

  syncAttempts() {
    for (const { attemptsRemaining, totalAttempts } of this.sources) this.setAttempts(attemptsRemaining, totalAttempts);
  }
}
