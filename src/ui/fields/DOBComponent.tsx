import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { InputDate } from './InputDate';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> & {
  prefixTestID?: string;
  value?: string | null;
  infoMessage?: string | null;
  onSubmit?: (date: string) => void;
};

/** The form that asks for a date of birth. */
export function DOBComponent({ prefixTestID = 'date-of-birth', value, infoMessage, onSubmit, ...layout }: Props) {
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
        minimumDate={DateTime.now().minus({ years: 120 })}
        maximumDate={DateTime.now().minus({ years: 13 })}
        value={value}
        infoMessage={infoMessage}
        onSubmit={onSubmit}
      />
    </ComponentLayout>
  );
}
