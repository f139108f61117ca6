/*
 * Shows a sheet that slides up over a darkened page and offers the FAQ and the chat. The chat
 * store holds whether it is open; the bus event, the close controls and the choices all go through
 * the store's actions, and the sheet then follows the flag. One moving value drives both the slide
 * and the backdrop. Listeners for the back button, Escape and navigation live only as long as the
 * sheet is open.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { AppTexts } from '../../base/AppTexts';
import { NavigationService } from '../../base/NavigationService';
import { onBackButton } from '../../native/backButton';
import { Covered } from '../../native/covered';
import { onEscape } from '../../native/escapeKey';
import { CHAT_AVAILABLE, CHAT_ERROR, CHAT_LOADING, useFreshContext } from '../../stores/chat/FreshContext';
import { EventBus, SHOW_HELP_WIDGET } from '../../stores/EventBus';
import { reportPress } from '../buttons/reportPress';
import { leadTo } from '../fields/leadTo';
import { CLIPPED } from '../frames/frameStyles';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { IconFont } from '../icons/IconFont';
import { glide } from '../motion/glide';
import { useMovingValue } from '../motion/useMovingValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { HelpCard } from './HelpCard';

/**
 * Keyed by the store's chat status. A new status needs a text here, or the chat card stays without
 * one.
 */
const chatTexts: Record<number, string> = {
  [CHAT_LOADING]: AppTexts.HW_ChatText_loading,
  [CHAT_ERROR]: AppTexts.HW_ChatText_error,
  [CHAT_AVAILABLE]: AppTexts.HW_ChatText_available,
};

/**
 * The three transitions share this length, so that the sheet isn't hidden before its slide and
 * fade have ended.
 */
const DURATION = 200;
const fading = glide({ property: 'opacity', duration: DURATION });
const sliding = glide({ property: 'transform', duration: DURATION });
const leaving = glide({ property: 'visibility', duration: DURATION });

/** The help sheet. The root screen draws one above all pages; it opens by the event bus or by the chat store. */
export function HelpWidget({ testID = 'help-widget' }: { testID?: string }) {
  const chat = useFreshContext(
    'chatStatus',
    'hideChatModal',
    'openChatModal',
    'setUserWithIdToken',
    'showChatModal',
    'showConversations',
    'showFaq',
  );
  // In the store showChatModal is a flag and not an action, hence the other name here;
  // openChatModal and hideChatModal change it.
  const { chatStatus, showChatModal: isOpen, openChatModal, hideChatModal } = chat;
  // 0 is closed and 1 is open. Both the sheet's position and the backdrop's opacity are worked out
  // from it.
  const shown = useMovingValue(isOpen ? 1 : 0, { duration: fading.duration, useNativeDriver });
  const sheet = useRef<View>(null);
  // Most customers never see what the sheet holds. Once there, it stays, so that it is still seen sliding away.
  const [wasOpened, setWasOpened] = useState(isOpen);
  // Setting state while rendering makes React render again at once, so the content is already
  // there when the effects of the first opening run. The check on wasOpened keeps this from
  // looping.
  if (isOpen && !wasOpened) setWasOpened(true);

  // The wrapper keeps whatever the event carries away from openChatModal. The cleanup must pass
  // the same function to take it off again.
  useEffect(() => {
    const open = () => openChatModal();
    EventBus.getInstance().addListener(SHOW_HELP_WIDGET, open);
    return () => EventBus.getInstance().removeListener(open);
  }, [openChatModal]);

  useEffect(() => {
    if (!isOpen) return;
    Keyboard.dismiss(); // it would cover the sheet
    leadTo(sheet.current);
    const close = () => {
      hideChatModal();
      // Marks the press as dealt with, so that it doesn't also take the page below back.
      return true;
    };
    const handles = [onBackButton(close), onEscape(close)];
    // The help belongs to the page in front. Over another one, "back" would act on what nobody has seen.
    const page = NavigationService.getActiveRoute()?.key;
    // The state also changes when a page merely gets new params. Its key stays the same then, and
    // the sheet remains open.
    const stopFollowing = NavigationService.getNavigator()?.addListener('state', () => {
      if (NavigationService.getActiveRoute()?.key !== page) hideChatModal();
    });
    // Runs on closing as well as on unmounting. A handler left behind would go on swallowing the
    // back button with no sheet to close.
    return () => {
      for (const handle of handles) handle.remove();
      stopFollowing?.();
    };
  }, [isOpen, hideChatModal]);

  useOnOpenOrChange(isOpen, () => {
    // The hook also runs at mount, when the sheet is normally closed; the check limits the call to
    // openings. Each opening makes it again, and nothing waits for the result.
    if (isOpen) void chat.setUserWithIdToken();
  });

  // The sheet is told to close first, and the report doesn't wait for the FAQ to load.
  const openFaq = () => {
    hideChatModal();
    void chat.showFaq(false);
    Actioner.trigger(keyDefs.FAQ_OPEN, {});
  };
  const openChat = () => {
    hideChatModal();
    void chat.showConversations(false);
    reportPress(AppTexts.HW_ChatTitle);
    // Read during the press itself, without waiting for the conversations to show.
    const section = NavigationService.getActiveRoute()?.routeName;
    Actioner.trigger(keyDefs.CONTACT_US, { method: 'FAQChatChoice', section });
  };

  // On a screen 800 high, a value of 0 puts the sheet 800 down and out of sight, 0.5 puts it 400
  // down with the backdrop at 0.2, and 1 brings it to rest with the backdrop at 0.4.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [AppDimensions.SCREEN_HEIGHT, 0] });
  return (
    // Not a `Modal`: iOS fails to dismiss one while another is animating.
    <View
      aria-hidden={!isOpen}
      accessibilityViewIsModal={isOpen}
      onAccessibilityEscape={hideChatModal}
      style={[styles.window, !isOpen && [styles.closed, leaving.style]]}
    >
      <Animated.View style={[styles.backdrop, fading.style, { opacity: Animated.multiply(shown, 0.4) }]} />
      <Covered isCovered={!isOpen}>
        <Animated.View
          ref={sheet}
          role="dialog"
          aria-label="Help"
          tabIndex={-1}
          style={[styles.moving, sliding.style, { transform: [{ translateY }] }]}
        >
          {wasOpened && (
            <>
              <Pressable role="button" aria-label="Close" style={styles.outside} onPress={hideChatModal} />
              <ScrollView testID={testID} bounces={false} style={styles.sheet} contentContainerStyle={styles.content}>
                <HelpCard
                  testID={`${testID}-faq-button`}
                  iconRef="FAQ"
                  title={AppTexts.HW_FAQTitle}
                  text={AppTexts.HW_FAQText}
                  onPress={openFaq}
                />
                <HelpCard
                  testID={`${testID}-chat-button`}
                  iconRef="help"
                  title={AppTexts.HW_ChatTitle}
                  text={chatTexts[chatStatus]}
                  isLoading={chatStatus === CHAT_LOADING}
                  isDisabled={chatStatus !== CHAT_AVAILABLE}
                  onPress={openChat}
                />
                <TouchableOpacity
                  accessibilityRole="button"
                  aria-label="Close"
                  testID={`${testID}-close-button`}
                  activeOpacity={0.7}
                  onPress={hideChatModal}
                  style={styles.close}
                >
                  <IconFont iconRef="close" size={27} />
                </TouchableOpacity>
              </ScrollView>
            </>
          )}
        </Animated.View>
      </Covered>
    </View>
  );
}

/**
 * The closed window still covers the whole screen, so it must let touches through to the page.
 * While open, the backdrop takes no presses: the area above the sheet does, and it keeps at least
 * a tenth of the height because the sheet stops at 90%. The close button's margin of -20 cancels
 * its own top padding, which gives a larger target without a wider gap.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.ACTUAL_BLACK, pointerEvents: 'none' },
  window: { ...StyleSheet.absoluteFill, overflow: CLIPPED },
  closed: { pointerEvents: 'none', ...({ visibility: 'hidden' } as object) }, // in browsers, once it has slid away
  moving: { flex: 1, outlineWidth: 0 },
  outside: { flex: 1, cursor: 'auto' },
  sheet: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: '90%',
    width: '100%',
    maxWidth: AppDimensions.FULL_WIDTH,
    alignSelf: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.PINK,
  },
  content: { gap: 20, padding: 27, paddingBottom: AppDimensions.BOTTOM_INSET, alignItems: 'center' },
  close: { paddingVertical: 20, paddingHorizontal: 30, marginTop: -20 },
});
