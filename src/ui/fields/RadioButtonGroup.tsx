/*
 * Draws a checkbox in the role of a radio button for each option and reports a press by the
 * option's key.
 */
import { View } from 'react-native';
import { Checkbox } from './Checkbox';

type Props<Option> = {
  options: readonly Option[];
  labelExtractor?: (option: Option) => string;
  /**
   * Must be given for plain objects: `String` would turn each into "[object Object]", the same
   * key.
   */
  keyExtractor?: (option: Option) => string;
  selectedOptionKey?: string | null;
  onSelect?: (key: string) => void;
};

/** A controlled radio group. */
export const RadioButtonGroup = <Option,>({
  options,
  labelExtractor = String,
  keyExtractor = String,
  selectedOptionKey,
  onSelect,
}: Props<Option>) => (
  <View role="radiogroup">
    {options.map((option) => {
      const key = keyExtractor(option);
      const isSelected = key === selectedOptionKey;
      return (
        <Checkbox
          key={key}
          accessibilityRole="radio"
          checked={isSelected}
          disableAnimation
          onPress={() => {
            // Pressing the chosen option reports nothing, so a choice can only be replaced.
            if (!isSelected) onSelect?.(key);
          }}
        >
          {labelExtractor(option)}
        </Checkbox>
      );
    })}
  </View>
);
