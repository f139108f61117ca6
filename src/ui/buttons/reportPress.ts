import { Actioner, keyDefs } from '../../base/Actioner';
import { NavigationService } from '../../base/NavigationService';

/** Tells the hub what the customer pressed, and on which page. Whatever is pressed reports here and nowhere else. */
export function reportPress(text: string) {
  Actioner.trigger(keyDefs.CTA_CLICK, {
    cta_text: text,
    cta_section: NavigationService.getActiveRoute()?.routeName,
  });
}
