import { account } from './texts/account';
import { activation } from './texts/activation';
import { buy } from './texts/buy';
import { cards } from './texts/cards';
import { home } from './texts/home';
import { service } from './texts/service';
import { shell } from './texts/shell';
import { ui } from './texts/ui';
import { unshown } from './texts/unshown';
import { verifyId } from './texts/verifyId';

/**
 * The texts of the pages, by the initials of the screen and the name of the element. Some pages write out texts of their
 * own, and some texts are shown nowhere (`unshown`).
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
  typeof account &
  typeof unshown =
  // Without a prototype the table is built faster, and the app starts with it.
  Object.assign(Object.create(null), ui, cards, shell, buy, activation, verifyId, home, service, account, unshown);
