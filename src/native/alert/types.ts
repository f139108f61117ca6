/** The phone's own message box, with its one button. */
export type Alerts = { showAlert(title: string, message?: string): void };
