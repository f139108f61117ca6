import { createContext, type ReactNode, useContext } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { FormFieldContext, useFirstField } from '../fields/formField';
import { BuyFlowFooter } from '../footers/BuyFlowFooter';
import { TextFooter } from '../footers/TextFooter';
import { PageTitle } from '../text/PageTitle';
import { AppDimensions, HEADER_CONDENSED_HEIGHT } from '../theme/AppDimensions';
import { frameStyles } from './frameStyles';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';

export const ComponentLayoutVariant = {
  REGULAR: 'regular',
  BUY_FLOW: 'buyFlow',
  VERIFY_ID_FLOW: 'verifyIdFlow',
  CHANGE_FLOW: 'changeFlow',
} as const;

type Variant = (typeof ComponentLayoutVariant)[keyof typeof ComponentLayoutVariant];

/** Which variant the pages of a stack take. The stack says it once for all of them. */
export const LayoutVariantContext = createContext<Variant>(ComponentLayoutVariant.REGULAR);

export type ComponentLayoutProps = {
  title?: string;
  subtitle?: string | null;
  enforceTitleMinimumHeight?: boolean;
  /** The form. */
  children?: ReactNode;
  /** Small print under the form. */
  footer?: string | null;
  /** That of the stack, unless told otherwise. */
  variant?: Variant;
  showButton?: boolean;
  buttonLabel?: string;
  /** In place of submitting the first field. */
  onPress?: () => void;
  isLoading?: boolean;
  /** Stands under the next button. */
  customButton?: ReactNode;
  marginTop?: number;
  paddingBottom?: number;
  offset?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const { TOP_INSET, NAVBAR_HEIGHT, TOP_SAFETY_PADDING, HORIZONTAL_INSET_LARGE, BOTTOM_SPACER } = AppDimensions;

/** How far the flow's own header reaches below an ordinary one. */
const OVERHANG = HEADER_CONDENSED_HEIGHT - NAVBAR_HEIGHT;

const paddingTops = {
  regular: TOP_SAFETY_PADDING,
  buyFlow: OVERHANG + 30,
  verifyIdFlow: OVERHANG + 30,
  changeFlow: OVERHANG + 10,
};

/**
 * A form page: title, form, small print, and the button or the footer that leads on.
 * Its first field has the focus whenever the page comes to the front, and the button submits it.
 */
export function ComponentLayout({
  title = '',
  subtitle = '',
  enforceTitleMinimumHeight = true,
  children,
  footer,
  variant: ownVariant,
  showButton = true,
  buttonLabel,
  onPress,
  isLoading = false,
  customButton,
  marginTop = 50,
  paddingBottom = BOTTOM_SPACER,
  offset = TOP_INSET + NAVBAR_HEIGHT,
  style,
  testID = 'componentLayout',
}: ComponentLayoutProps) {
  const stackVariant = useContext(LayoutVariantContext);
  const variant = ownVariant ?? stackVariant;
  const field = useFirstField();
  const pressNext = onPress ?? field.submit;
  const isBuyFlow = variant === ComponentLayoutVariant.BUY_FLOW;
  const hasOwnButtons = variant === ComponentLayoutVariant.REGULAR || variant === ComponentLayoutVariant.VERIFY_ID_FLOW;
  const button = { buttonLabel, onPress: pressNext, isLoading, showButton };
  return (
    <KeyboardAvoidingView offset={offset}>
      <ScrollView
        testID={`${testID}-scrollView`}
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        removeClippedSubviews={false}
        style={frameStyles.openScrollArea}
        contentContainerStyle={[{ paddingTop: paddingTops[variant], paddingBottom }, style]}
      >
        <PageTitle title={title} subtitle={subtitle} enforceMinimumHeight={enforceTitleMinimumHeight} />
        <View style={{ marginTop: isBuyFlow ? 0 : marginTop }}>
          <FormFieldContext.Provider value={field.add}>{children}</FormFieldContext.Provider>
          {Boolean(footer) && <TextFooter>{footer}</TextFooter>}
        </View>
        {(!hasOwnButtons || showButton) && (
          <View style={styles.buttons}>
            {isBuyFlow && <BuyFlowFooter {...button} />}
            {hasOwnButtons && (
              <ButtonRounded
                testID={`${testID}-nextButton`}
                onPress={pressNext}
                isLoading={isLoading}
                autoWidth
                useMinWidth
                disableBoundingBox
              >
                {buttonLabel}
              </ButtonRounded>
            )}
          </View>
        )}
        {hasOwnButtons && customButton && <View style={styles.buttons}>{customButton}</View>}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  buttons: {
    width: '100%',
    maxWidth: AppDimensions.FULL_WIDTH,
    paddingHorizontal: HORIZONTAL_INSET_LARGE,
    paddingTop: 20,
    alignItems: 'flex-end',
  },
});
