import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { Spinner } from '../icons/Spinner';
import { AppDimensions } from '../theme/AppDimensions';
import { BoundingBox } from '../theme/BoundingBox';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import {
  Container,
  Content,
  InfoText,
  InputBorderBottom,
  InputContainer,
  LabelText,
  RightContainer,
} from './fieldParts';
import { fieldMessage } from './fieldRules';
import { useFormField } from './formField';
import { keepCursor } from './keepCursor';
import { type FieldTextOptions, useFieldText } from './useFieldText';

/** What the owner of a field can do with it. `submit` is the same as the keyboard's return key. */
export type InputHandle = { focus(): void; blur(): void; submit(): void };

export type InputTextProps = FieldTextOptions & {
  ref?: Ref<InputHandle>;
  testID?: string;
  /** Keeps the placeholder while the field has focus. */
  showPlaceholder?: boolean;
  /** One at which the longest text fits, so the phone doesn't enlarge it. */
  textSize?: number;
  /** Ignored with a mask, which limits the length itself. */
  maxLength?: number;
  isSecure?: boolean;
  isLoading?: boolean;
  /** Holds the room of the spinner, so that the field doesn't shift when it comes. */
  hasSpinner?: boolean;
  InputRightComponent?: ReactNode;
  /** Makes the whole field a button that calls `onPress`. */
  isDisabled?: boolean;
  /** Whether the page focuses this field, when it is its first. */
  takesFocus?: boolean;
  onPress?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  keyboardType?: TextInputProps['keyboardType'];
  returnKeyType?: TextInputProps['returnKeyType'];
  returnKeyLabel?: string;
  autoCompleteType?: TextInputProps['autoComplete'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  fullWidthBorder?: boolean;
  borderWidthRatio?: number;
  disableBoundingBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

// Plain letters, without suggestions.
const PLAIN_KEYBOARD = Platform.select({ android: 'visible-password', default: 'ascii-capable' } as const);

// Once two fingers have left an iPhone's screen together, React Native gives the press after typing to the field.
const leavePressesToOthers = {
  onSelectionChangeShouldSetResponderCapture: (event: GestureResponderEvent) => event.stopPropagation(),
};

/** The text field of every form. It shows one message at a time and submits only what its owner calls valid. */
export function InputText(props: InputTextProps) {
  const { label, placeholder, isSecure = false, isDisabled = false, isUppercase, testID } = props;
  const { returnKeyType = 'default', returnKeyLabel = 'info', keyboardType = 'default', maxLength = 50 } = props;
  const { text, shown, errorShows, edit, submit, leave } = useFieldText(props);
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const handle = useRef<InputHandle>(null);
  useImperativeHandle(handle, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    submit() {
      if (!submit()) input.current?.focus(); // a button that can't go on leads to what is missing
    },
  }));
  useImperativeHandle(props.ref, () => handle.current!);
  useFormField(handle, !isDisabled && props.takesFocus !== false);

  const maxFontSizeMultiplier = props.textSize ? 1 : 2; // at twice the size a date or a password still fits
  const name = label ?? placeholder;
  const message = fieldMessage(text, errorShows, props);
  const focusedPlaceholder = props.showPlaceholder && placeholder ? ` ${placeholder}` : '';

  return (
    <BoundingBox
      disableBoundingBox={props.disableBoundingBox}
      paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}
      paddingVertical={0}
    >
      <Container
        testID={testID}
        onPress={isDisabled ? (props.onPress ?? noAction) : undefined}
        name={name}
        value={text}
        message={message.text}
        style={props.style}
      >
        <LabelText isVisible={isFocused || text !== ''}>{name}</LabelText>
        <Content>
          <InputContainer style={isDisabled && styles.untouchable}>
            {isDisabled ? (
              <Text
                numberOfLines={1}
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                style={[styles.text, styles.asText, { fontSize: props.textSize ?? 24 }, !text && styles.placeholder]}
              >
                {text || placeholder}
              </Text>
            ) : (
              <TextInput
                key={`${returnKeyType} ${returnKeyLabel}`} // phones read both only when the input is made
                ref={input}
                testID={testID}
                aria-label={name ?? undefined}
                accessibilityHint={message.isError && typeof message.text === 'string' ? message.text : undefined}
                value={shown}
                onChange={({ target }) => keepCursor(target)}
                onChangeText={edit}
                onSubmitEditing={submit}
                submitBehavior="submit"
                blurOnSubmit={false}
                onFocus={() => {
                  props.onFocus?.();
                  setIsFocused(true);
                }}
                onBlur={() => {
                  leave();
                  props.onBlur?.();
                  setIsFocused(false);
                }}
                maxLength={props.mask ? undefined : maxLength}
                placeholder={(isFocused ? focusedPlaceholder : placeholder) ?? undefined}
                placeholderTextColor={`${Colors.BLACK}30`}
                selectionColor={Colors.SALMON}
                cursorColor={Colors.SALMON}
                secureTextEntry={isSecure}
                keyboardType={keyboardType === 'default' ? (isSecure ? 'ascii-capable' : PLAIN_KEYBOARD) : keyboardType}
                returnKeyType={returnKeyType}
                returnKeyLabel={returnKeyLabel}
                autoComplete={props.autoCompleteType ?? 'off'}
                autoCapitalize={isUppercase ? 'characters' : props.autoCapitalize}
                autoCorrect={false}
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                style={[styles.text, { fontSize: props.textSize ?? 24 }]}
                {...leavePressesToOthers}
              />
            )}
          </InputContainer>
          <RightContainer>
            {props.isLoading ? (
              <Spinner />
            ) : (
              (props.InputRightComponent ?? (props.hasSpinner && <Spinner color={Colors.TRANSPARENT} />))
            )}
          </RightContainer>
        </Content>
        <InputBorderBottom
          fullWidthBorder={props.fullWidthBorder}
          borderWidthRatio={props.borderWidthRatio}
          isFocused={isFocused}
        />
        <InfoText
          testID={testID && message.part && `${testID}-${message.part}`}
          color={message.isError ? Colors.RED : Colors.BLACK}
        >
          {message.text}
        </InfoText>
      </Container>
    </BoundingBox>
  );
}

const noAction = () => {};

const styles = StyleSheet.create({
  asText: { lineHeight: 40 },
  placeholder: { color: `${Colors.BLACK}30` },
  untouchable: { pointerEvents: 'none' },
  text: {
    minHeight: 40,
    padding: 0,
    fontFamily: Fonts.Euclid_Medium,
    color: Colors.BLACK,
    // Browsers would frame the field; its underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
