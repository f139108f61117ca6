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
export const AppTexts: typeof ui &
  typeof cards &
  typeof shell &
  typeof buy &
  typeof activation &
  typeof verifyId &
  typeof home &
  typeof service &
  typeof account =
  // Without a prototype the table is built faster, and the app starts with it.
  Object.assign(Object.create(null), ui, cards, shell, buy, activation, verifyId, home, service, account);
