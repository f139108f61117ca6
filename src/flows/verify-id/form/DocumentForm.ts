import type { DateTime } from 'luxon';
import type { GreenIdFieldMapStateEnum, GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import type { FormName, IdentityForms } from '../../../stores/greenId/forms';
import type { BackgroundPosition } from '../../../ui/background/positions';
import type { PictureName } from '../../../ui/pictures/drawings';

/** The pages of the documents' stacks, from which "Next" and "Edit" lead to each other. */
export type Step =
  | 'ChooseStatePage'
  | 'LicenceNumberPage'
  | 'ChooseCardPage'
  | 'CardNumberPage'
  | 'DocumentNumberPage'
  | 'DocumentDetailsPage'
  | 'NamePage'
  | 'DOBPage'
  | 'ReviewPage';

/** What a form may ask for: anything else would be sent empty, which costs an attempt. */
type Sent = (typeof GreenIdFieldMapStateEnum)[keyof typeof GreenIdFieldMapStateEnum];

/** One thing to be copied from the document. */
export type Field<Form> = {
  name: keyof Form & Sent;
  /** A date of birth has a field, a mask and messages of its own. */
  isDate?: boolean;
  /** A name that the account takes over from the document. */
  isOfAccount?: boolean;
  mask?: string;
  label?: string;
  placeholder?: string;
  /** Keeps the placeholder while the field has the focus. */
  showPlaceholder?: boolean;
  textSize?: number;
  /** Whether the page begins here, when it is the first field. */
  takesFocus?: boolean;
  emptyMessage: string;
  invalidMessage: string;
  validMessage?: string;
  testID?: string;
  /** Refuses what can't be right before it costs an attempt. */
  isGood(text: string, form: Form, now: DateTime): boolean;
};

type Titles = { title: string; subtitle: string; buttonLabel: string };

export type FieldsOfPage<Form> = Titles & {
  testID?: string;
  /** Where on the document to look. */
  picture?: PictureName;
  backgroundPosition?: BackgroundPosition;
  fields: Field<Form>[];
  next: Step;
};

/** All that is special about a document. */
export type DocumentForm<Name extends FormName> = {
  navTitle: string;
  group: GreenIdSourceGroupEnum;
  /** Where the store keeps what was entered, and takes it. */
  form: Name;
  setter: `set${Capitalize<Name>}`;
  /** The pages with fields, by route. What they ask may depend on what was entered before. */
  pages: { [Route in Step]?: (form: IdentityForms[Name]) => FieldsOfPage<IdentityForms[Name]> };
  review: Titles & {
    /** Label and value; what is empty is left out. */
    rows(form: IdentityForms[Name]): [label: string, value: string][];
    /** Where "Edit" leads: the first page. */
    edit: Step;
  };
};
