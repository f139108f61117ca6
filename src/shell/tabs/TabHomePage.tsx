import { TabHomePlaceholderPage } from './TabHomePlaceholderPage';

/** The home that fits the customer: that of a new SIM, or that of a service in use. The flows don't know each other's. */
export function TabHomePage() {
  return <TabHomePlaceholderPage />;
}
