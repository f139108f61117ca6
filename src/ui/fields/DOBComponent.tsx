/*
 * Puts a single date field into the common form layout and hands it the texts and limits for a
 * birth date. It holds no state: the value comes from the owner, and changes and submits go
 * straight back to it.
 */
import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { birthLimits } from './birthLimits';
import { InputDate } from './InputDate';

/**
 * The picked layout props are passed on untouched through `layout`.
 */
type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> & {
  prefixTestID?: string;
  value?: string | null;
  infoMessage?: string | null;
  /** Why the date was refused; it can be sent again. */
  refusal?: string | null;
  onChange?: (date: string) => void;
  onSubmit?: (date: string) => void;
};

/** The form that asks for a date of birth. */
export function DOBComponent({
  prefixTestID = 'date-of-birth',
  value,
  infoMessage,
  refusal,
  onChange,
  onSubmit,
  ...layout
}: Props) {
  // The limits are worked out from the current time on each render, so they move along with the
  // day. A `refusal` both sets the message and marks the field as failed; without one, neither
  // applies.
  return (
    <ComponentLayout {...layout} testID={prefixTestID}>
      <InputDate
        testID={`${prefixTestID}-dob-input`}
        label={AppTexts.BDP_Label}
        placeholder={AppTexts.BDP_Placeholder}
        showPlaceholder
        validMessage={AppTexts.BDP_ValidMessage}
        invalidMessage={AppTexts.BDP_InvalidMessage}
        emptyMessage={AppTexts.ID_EmptyMessage}
        {...birthLimits(DateTime.now())}
        value={value}
        infoMessage={infoMessage}
        forcedMessage={refusal}
        hasFailedValidation={Boolean(refusal)}
        onChange={onChange}
        onSubmit={onSubmit}
      />
    </ComponentLayout>
  );
}
