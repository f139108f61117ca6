import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AppNavigation } from '../../base/routeParams';
import { ButtonAction } from '../buttons/ButtonAction';
import { ButtonRounded } from '../buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { HelpLink } from '../help/HelpLink';
import { useSupportChat } from '../help/useSupportChat';
import { IconFont } from '../icons/IconFont';
import { ShapedIcon } from '../icons/ShapedIcon';
import { TextSubtitle } from '../text/TextSubtitle';
import { TextTitle } from '../text/TextTitle';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { DynamicModalConfig } from './DynamicModalConfig';
import { useInfoObjectHelper } from './useInfoObjectHelper';

export type ModalContent = Omit<DynamicModalConfig, 'forcePop' | 'onClose'> & {
  testID?: string;
  /** Without it only links among the actions have a row. */
  navigation?: AppNavigation | null;
  /** Shown in place of the glyph. */
  image?: ReactNode;
  bulletPoints?: string | null;
  /** More content under the texts. */
  extra?: ReactNode;
  /** Runs right after `onSecondaryAction`. */
  onDismiss?: () => void;
  isLoading?: boolean;
  isFrozen?: boolean;
};

/** A badge of less than this says nothing. */
const SMALLEST = 48;

/** The body of most modal pages. It closes nothing itself. */
export function DynamicModalContent({
  testID = 'dynamic-modal-content',
  navigation,
  theme,
  iconRef,
  image,
  title,
  subtitle,
  bulletPoints,
  extra,
  actions,
  primaryButton,
  onPrimaryAction,
  secondaryButton,
  secondaryAction,
  onSecondaryAction,
  onDismiss,
  isLoading,
  isFrozen,
  showHelp,
}: ModalContent) {
  const { isActionSupported, onAction } = useInfoObjectHelper(navigation);
  const openSupportChat = useSupportChat();
  const [room, setRoom] = useState(0);
  const size = Math.min(136, room - 8);
  const hasSecondary = (secondaryAction && isActionSupported(secondaryAction)) || onSecondaryAction;

  const pressSecondary = () => {
    if (secondaryAction) return onAction(secondaryAction);
    onSecondaryAction?.();
    onDismiss?.();
  };

  return (
    <View testID={testID} style={styles.body}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <IconFont iconRef="logo" size={38} style={styles.logo} />
        <View
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          style={[styles.picture, !image && styles.shrinking]}
        >
          {image ||
            (size >= SMALLEST && (
              // Remounted for each size, since a badge measures its room only once.
              <ShapedIcon key={size} size={size} iconRef={iconRef ?? 'sphere'} theme={theme ?? 'pink'} />
            ))}
        </View>
        <View style={styles.text}>
          {title != null && (
            <TextTitle testID={`${testID}-title`} align="center" style={styles.title}>
              {title}
            </TextTitle>
          )}
          {subtitle != null && <TextSubtitle align="center">{subtitle}</TextSubtitle>}
          {bulletPoints ? <TextSubtitle>{bulletPoints}</TextSubtitle> : null}
          <View style={{ pointerEvents: isFrozen ? 'none' : 'auto' }}>{extra}</View>
          {actions && (
            <View style={styles.actions}>
              {actions.map(
                (action, i) =>
                  isActionSupported(action) && (
                    <ButtonAction key={i} showSeparator={i < actions.length - 1} onPress={() => onAction(action)}>
                      {action.label}
                    </ButtonAction>
                  ),
              )}
            </View>
          )}
          <View style={styles.buttons}>
            {primaryButton ? (
              <ButtonRounded
                testID={`${testID}-primary`}
                theme="black"
                isLoading={isLoading}
                isFrozen={isFrozen}
                onPress={() => onPrimaryAction?.()}
              >
                {primaryButton}
              </ButtonRounded>
            ) : null}
            <View style={styles.below}>
              {hasSecondary && (
                <TouchableOpacityActionWrapper
                  testID={`${testID}-secondary`}
                  disabled={isFrozen}
                  onPress={pressSecondary}
                  style={styles.secondary}
                >
                  <Text style={styles.secondaryLabel}>{secondaryButton}</Text>
                </TouchableOpacityActionWrapper>
              )}
              {showHelp && <HelpLink opacity={1} onPress={openSupportChat} />}
            </View>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: AppDimensions.NAVBAR_HEIGHT,
  },
  content: { flexGrow: 1, alignItems: 'center' },
  logo: { marginTop: 10 },
  /** Has the room that texts and buttons leave. On a small phone the badge gives way, so that the buttons are in view. */
  picture: { flexGrow: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  shrinking: { height: 0 }, // it grows from there; phones ignore a `flexBasis` in what scrolls
  text: { maxWidth: '100%' }, // a long e-mail address breaks into lines
  title: { paddingHorizontal: 10 },
  actions: { marginTop: 10 },
  /** As high without buttons as with them, so that texts stand at the same place on all modal pages. */
  buttons: { minHeight: 170, alignItems: 'center', justifyContent: 'flex-end', paddingTop: 20 },
  below: { minHeight: 80, paddingBottom: 16, alignItems: 'center' },
  secondary: { width: '100%', padding: 10, alignItems: 'center' },
  secondaryLabel: { fontFamily: Fonts.Euclid_SemiBold, fontSize: 12, color: Colors.BLACK, textAlign: 'center' },
});
