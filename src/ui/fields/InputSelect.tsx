/*
 * Draws a value in the same parts as a text field, but holds no state: a press calls onPress, and
 * the owner passes the new value back in. Without a value the placeholder takes its place. The
 * container gets the name, value and message as well, so that the field can be announced as one
 * button.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, Text, type View, type ViewStyle } from 'react-native';
import { IconFont } from '../icons/IconFont';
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

type Props = {
  ref?: Ref<View>;
  /**
   * The label shows for anything but null and undefined. The text falls back to the placeholder
   * for an empty string, too.
   */
  value?: string | null;
  placeholder?: string | null;
  /**
   * Falls back to the placeholder only when it is left out; null stays null and gives the field no
   * name.
   */
  label?: string | null;
  onPress?: () => void;
  /**
   * Adds the invalid message in red above the other message, which stays. The container is then
   * given only the invalid one.
   */
  hasFailedValidation?: boolean;
  invalidMessage?: string | null;
  emptyMessage?: string | null;
  infoMessage?: string | null;
  /**
   * Leaving it out gives the chevron, while null leaves the right side empty.
   */
  InputRightComponent?: ReactNode;
  fullWidthBorder?: boolean;
  borderWidthRatio?: number;
  disableBoundingBox?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Looks like a text field, and opens its owner's picker. */
export function InputSelect({
  ref,
  value,
  placeholder,
  label = placeholder,
  onPress = () => {},
  hasFailedValidation = false,
  invalidMessage,
  emptyMessage,
  infoMessage,
  InputRightComponent = <IconFont iconRef="chevron_down" size={36} style={styles.chevron} />,
  fullWidthBorder,
  borderWidthRatio,
  disableBoundingBox,
  style,
  testID,
}: Props) {
  // An empty string counts as no message, so the info message shows again once the owner clears
  // emptyMessage.
  const message = emptyMessage || infoMessage;
  return (
    <BoundingBox
      disableBoundingBox={disableBoundingBox}
      paddingHorizontal={AppDimensions.HORIZONTAL_INSET_LARGE}
      paddingVertical={0}
    >
      <Container
        ref={ref}
        testID={testID}
        name={label}
        value={value}
        message={hasFailedValidation ? invalidMessage : message}
        onPress={onPress}
        style={style}
      >
        <LabelText isVisible={value != null}>{label}</LabelText>
        <Content>
          <InputContainer>
            <Text maxFontSizeMultiplier={2} style={[styles.text, !value && styles.placeholder]}>
              {value || placeholder}
            </Text>
          </InputContainer>
          <RightContainer>{InputRightComponent}</RightContainer>
        </Content>
        <InputBorderBottom fullWidthBorder={fullWidthBorder} borderWidthRatio={borderWidthRatio} />
        {hasFailedValidation && <InfoText color={Colors.RED}>{invalidMessage}</InfoText>}
        <InfoText>{message}</InfoText>
      </Container>
    </BoundingBox>
  );
}

/**
 * The chevron in the parameter defaults may use these styles although they stand further down,
 * because defaults are worked out when the component is called.
 */
const styles = StyleSheet.create({
  text: { fontFamily: Fonts.Euclid_Medium, fontSize: 24, lineHeight: 40, color: Colors.BLACK }, // as high as a text field
  chevron: { marginLeft: -8 }, // it has some empty space of its own
  placeholder: { color: `${Colors.BLACK}30` },
});
