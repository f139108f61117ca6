/** The customer's profile with the marketing service, and the milestones that campaigns follow. */
export type Marketing = {
  setFirstName(name: string): void;
  setLastName(name: string): void;
  setEmail(email: string): void;
  setDateOfBirth(year: number, month: number, day: number): void;
  setPhoneNumber(number: string): void;
  /** An absent value sets nothing. */
  setAttribute(name: string, value?: string | number | boolean | null): void;
  addAlias(name: string, label: string): void;
  logEvent(name: string, properties?: object): void;
  registerPushToken(token: string): void;
  changeUser(id: string): void;
  flush(): void;
};
