import { PlaceholderPage } from './PlaceholderPage';

/** Stands in the navigators for every page that is not built yet. */
export const notBuilt = { screen: PlaceholderPage };
