import type { AppOpen } from './types';

/**
 * Without the link service, an address itself carries what a link would: its query holds the parameters. One that names
 * a screen counts as a link of ours, found with certainty, unless the query says otherwise.
 */
export function readLink(address: string): AppOpen {
  const query = Object.fromEntries(new URL(address).searchParams);
  const isLink = Boolean(query.tarvel_app_screen_name);
  const flags = { '+clicked_branch_link': isLink, '+match_guaranteed': isLink };
  return { error: null, uri: address, params: { ...flags, ...query } };
}
