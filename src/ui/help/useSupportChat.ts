import { useEffect, useRef } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { NavigationService } from '../../base/NavigationService';
import { useFreshContext } from '../../stores/chat/FreshContext';

const PAUSE = 3000;

/** What a "Need help?" link does: it opens the chat with support, at most once in three seconds. */
export function useSupportChat() {
  const showConversations = useFreshContext((chat) => chat.showConversations);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  return () => {
    if (pause.current) return;
    pause.current = setTimeout(() => {
      pause.current = undefined;
    }, PAUSE);
    Actioner.trigger(keyDefs.CONTACT_US, {
      method: 'Chat',
      section: NavigationService.getActiveRoute()?.routeName,
    });
    void showConversations();
  };
}
