import { account } from './texts/account';
import { activation } from './texts/activation';
import { buy } from './texts/buy';
import { cards } from './texts/cards';
import { home } from './texts/home';
import { service } from './texts/service';
import { shell } from './texts/shell';
import { ui } from './texts/ui';
import { verifyId } from './texts/verifyId';

/**
 * Every text that customers see, by the initials of its screen and the name of its element.
 * Names between braces are filled in by `fillText`; what stands between <b> and </b> is shown in bold.
 */
export const AppTexts = {
  ...ui,
  ...cards,
  ...shell,
  ...buy,
  ...activation,
  ...verifyId,
  ...home,
  ...service,
  ...account,
};
