import { Actioner, keyDefs } from '../../base/Actioner';
import * as links from '../../native/links';

/** Opens a web address outside the app. One that the phone can't open does nothing. */
export async function openLink(uri: string) {
  try {
    if (!(await links.canOpen(uri))) return;
    Actioner.trigger(keyDefs.LINK_OPEN, { uri });
    await links.open(uri);
  } catch (error) {
    Actioner.trigger(keyDefs.ERROR, error);
  }
}
