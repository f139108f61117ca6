import { useEffect, useRef } from 'react';
import { Animated, Modal, Pressable, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Actioner, keyDefs } from '../../base/Actioner';
import { AppTexts } from '../../base/AppTexts';
import { NavigationService } from '../../base/NavigationService';
import { onBackButton } from '../../native/backButton';
import { platform } from '../../native/device';
import { CHAT_AVAILABLE, CHAT_ERROR, CHAT_LOADING, useFreshContext } from '../../stores/chat/FreshContext';
import { EventBus, SHOW_HELP_WIDGET } from '../../stores/EventBus';
import { reportPress } from '../buttons/reportPress';
import { useOnChange } from '../hooks/useOnChange';
import { IconFont } from '../icons/IconFont';
import { glide } from '../motion/glide';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { useNativeDriver } from '../motion/useNativeDriver';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { HelpCard } from './HelpCard';

const chatTexts: Record<number, string> = {
  [CHAT_LOADING]: AppTexts.HW_ChatText_loading,
  [CHAT_ERROR]: AppTexts.HW_ChatText_error,
  [CHAT_AVAILABLE]: AppTexts.HW_ChatText_available,
};

const fading = glide({ property: 'opacity', duration: 200 });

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
  const { chatStatus, showChatModal: isOpen, openChatModal, hideChatModal } = chat;
  const shown = useAnimatedValue(0);

  useEffect(() => {
    const open = () => openChatModal();
    EventBus.getInstance().addListener(SHOW_HELP_WIDGET, open);
    return () => EventBus.getInstance().removeListener(open);
  }, [openChatModal]);

  // Phones tell the sheet itself of their back button, browsers don't.
  useEffect(() => {
    if (!isOpen) return;
    const handle = onBackButton(() => {
      hideChatModal();
      return true;
    });
    return () => handle.remove();
  }, [isOpen, hideChatModal]);

  useOnChange(isOpen, () => {
    Animated.timing(shown, { toValue: isOpen ? 1 : 0, duration: fading.duration, useNativeDriver }).start();
    if (isOpen) void chat.setUserWithIdToken();
  });

  const next = useRef<(() => void) | null>(null);
  const goOn = () => {
    next.current?.();
    next.current = null;
  };
  /** iPhones open no screen while the sheet still slides away, and they alone tell when it is gone. */
  function leaveFor(open: () => void) {
    next.current = open;
    hideChatModal();
    if (platform !== 'ios') goOn();
  }

  const openFaq = () => {
    leaveFor(() => chat.showFaq(false));
    Actioner.trigger(keyDefs.FAQ_OPEN, {});
  };
  const openChat = () => {
    leaveFor(() => chat.showConversations(false));
    reportPress(AppTexts.HW_ChatTitle);
    const section = NavigationService.getActiveRoute()?.routeName;
    Actioner.trigger(keyDefs.CONTACT_US, { method: 'FAQChatChoice', section });
  };

  return (
    <>
      <Animated.View style={[styles.backdrop, fading.style, { opacity: Animated.multiply(shown, 0.4) }]} />
      <Modal
        aria-label="Help"
        transparent
        animationType="slide"
        visible={isOpen}
        onRequestClose={hideChatModal}
        onDismiss={goOn}
      >
        <Pressable aria-label="Close" style={styles.outside} onPress={hideChatModal} />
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
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.ACTUAL_BLACK, pointerEvents: 'none' },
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
