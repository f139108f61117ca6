import type { ProcessingPageStateEnum, SWAPTypeEnum } from './AppEnums';
import { account } from './texts/account';
import { activation } from './texts/activation';
import { buy } from './texts/buy';
import { cards } from './texts/cards';
import { home } from './texts/home';
import { service } from './texts/service';
import { shell } from './texts/shell';
import { ui } from './texts/ui';
import { verifyId } from './texts/verifyId';

const texts = {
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

type SwapChoice = `${SWAPTypeEnum}` | 'setup';
type SetupFailure = keyof typeof activation.EPPF_PrimaryButton;

/** All that a table may be asked for, given the keys it has. */
type Askable<Keys> = [Keys] extends [ProcessingPageStateEnum]
  ? ProcessingPageStateEnum
  : [Keys] extends [SwapChoice]
    ? SwapChoice
    : [Keys] extends [SetupFailure]
      ? SetupFailure
      : Keys;

/** A text as its readers see it: one that is null may get words later, and a table need not answer all it is asked. */
type Readable<Text> = Text extends null
  ? string | null
  : Text extends string | readonly unknown[]
    ? Text
    : { readonly [key in keyof Text]: Readable<Text[key]> } & {
        readonly [key in Exclude<Askable<keyof Text>, keyof Text>]?: undefined;
      };

/**
 * Every text that customers see, by the initials of its screen and the name of its element.
 * Names between braces are filled in by `fillText`; what stands between <b> and </b> is shown in bold.
 */
export const AppTexts: { readonly [key in keyof typeof texts]: Readable<(typeof texts)[key]> } = texts;
