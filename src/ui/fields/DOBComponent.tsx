import { DateTime } from 'luxon';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { InputDate } from './InputDate';
import type { InputHandle } from './InputText';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> & {
  ref?: Ref<InputHandle>;
  prefixTestID?: string;
  layoutVariant?: ComponentLayoutProps['variant'];
  value?: string | null;
  infoMessage?: string | null;
  onSubmit?: (date: string) => void;
};

/** The form that asks for a date of birth. */
export function DOBComponent({
  ref,
  prefixTestID = 'date-of-birth',
  layoutVariant,
  value,
  infoMessage,
  onSubmit,
  ...layout
}: Props) {
  const input = useRef<InputHandle>(null);
  useImperativeHandle(ref, () => input.current!);
  return (
    <ComponentLayout {...layout} testID={prefixTestID} variant={layoutVariant} onPress={() => input.current?.submit()}>
      <InputDate
        ref={input}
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
