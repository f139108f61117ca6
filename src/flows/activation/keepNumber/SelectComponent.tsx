/*
 * Holds one chosen value, has it picked on a separate list page and hands it to the caller on
 * submit. The list page reports back through a callback in its route params, which sets the state
 * here. While the caller is initialising, a spinner stands in place of the field, and after a
 * failure the message does; the button is hidden in both cases.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { InputSelect } from '../../../ui/fields/InputSelect';
import { leadTo } from '../../../ui/fields/leadTo';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';
import { Spinner } from '../../../ui/icons/Spinner';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> & {
  prefixTestID?: string;
  placeholder?: string;
  /** The title of the list. */
  listTitle: string;
  items: { label: string; value: string }[];
  initialValue?: string | null;
  /** Shown under the field after a submit without a choice. */
  emptyMessage?: string;
  /** Shown in place of the field. */
  initialisingErrorMessage?: string | null;
  isInitialising?: boolean;
  /** Without a value where there is nothing to choose from. */
  onSubmit(value?: string): void;
};

/** The form that asks for one choice out of a list. */
export function SelectComponent({
  prefixTestID = 'select',
  placeholder,
  listTitle,
  items,
  initialValue = null,
  emptyMessage,
  initialisingErrorMessage,
  isInitialising = false,
  onSubmit,
  ...layout
}: Props) {
  const navigation = useAppNavigation();
  // `initialValue` counts on the first render only. A later change of that prop doesn't move the
  // selection.
  const [selected, setSelected] = useState(initialValue);
  const [isMissing, setIsMissing] = useState(false);
  const field = useRef<View>(null);

  // Looked up anew on each render, so a value that isn't in `items` counts as no choice: with 'c'
  // selected and only 'a' and 'b' listed, the field has no label and a submit is held back. If 'c'
  // is listed later, it becomes the choice.
  const choice = items.find(({ value }) => value === selected);

  function choose() {
    // The list page names things differently: { label: 'A', value: 'a' } becomes { key: 'a',
    // value: 'A' }. `onDone` therefore has to receive the key, as `choice` compares it with the
    // item's value.
    const options = items.map(({ label, value }) => ({ key: value, value: label }));
    const onDone = (value: string) => {
      setSelected(value);
      setIsMissing(false);
    };
    navigation.navigate('DynamicListSelectPage', { title: listTitle, options, selected, onDone });
  }

  function submit() {
    // An empty list submits undefined. Were the button not hidden during initialising, a list that
    // is still to come would pass for one with nothing in it.
    if (choice || !items.length) return onSubmit(choice?.value);
    setIsMissing(true);
    leadTo(field.current);
  }

  return (
    <ComponentLayout
      {...layout}
      testID={prefixTestID}
      showButton={!isInitialising && !initialisingErrorMessage}
      onPress={submit}
    >
      {isInitialising ? (
        <Spinner />
      ) : initialisingErrorMessage ? (
        <StyledText style={styles.failure}>{initialisingErrorMessage}</StyledText>
      ) : (
        <InputSelect
          ref={field}
          testID={`${prefixTestID}-input`}
          placeholder={placeholder}
          value={choice?.label}
          hasFailedValidation={isMissing}
          invalidMessage={emptyMessage}
          onPress={choose}
        />
      )}
    </ComponentLayout>
  );
}

const styles = StyleSheet.create({
  failure: { ...TextStyles.body, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
});
