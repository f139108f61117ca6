/*
 * Shows a web page between a title bar and a row of controls. The web view reports each change to
 * follow, which keeps the state that the title and the controls are drawn from. In the other
 * direction, the back and forward buttons act on the web view through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { LoadAgain } from '../../flows/common/history/LoadAgain';
import { WebPage } from '../../native/webView';
import type { WebPageHandle, WebPageState } from '../../native/webView/types';
import { TouchableIcon } from '../../ui/buttons/TouchableIcon';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { openLink } from '../../ui/modal/openLink';
import { StyledText } from '../../ui/text/StyledText';
import { AppDimensions } from '../../ui/theme/AppDimensions';
import { Colors } from '../../ui/theme/Colors';
import { TextStyles } from '../../ui/theme/TextStyles';

/** A page of the web, inside the app. */
export function DynamicWebViewPage() {
  const navigation = useAppNavigation();
  const { url, initialTitle } = useRouteParams<'DynamicWebViewPage'>();
  // Null until the web view is mounted, which is why the buttons call it with a question mark.
  const page = useRef<WebPageHandle>(null);
  const [title, setTitle] = useState(initialTitle);
  // Begins with the requested url and no history, so both arrows are disabled until the first
  // report. Later, address is where the reader has got to, and that is what opens in the browser.
  const [{ address, canGoBack, canGoForward }, setState] = useState({
    address: url,
    canGoBack: false,
    canGoForward: false,
  });

  const follow = (state: WebPageState) => {
    setState(state);
    // A title is taken over only once loading has ended and only if there is one; until then the
    // former title stays, at first initialTitle.
    if (!state.isLoading && state.title) setTitle(state.title);
  };

  // WebPage gets the url of the route and not the tracked address, so following a link does not
  // change its address prop.
  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()}>
      <View style={styles.titleBar}>
        <StyledText role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </StyledText>
      </View>
      <View style={styles.page}>
        <WebPage
          ref={page}
          address={url}
          onChange={follow}
          renderFailure={(reload) => <LoadAgain onPress={reload} />}
        />
      </View>
      <View style={styles.controls}>
        <TouchableIcon
          iconRef="back"
          size={24}
          accessibilityLabel="Back"
          disabled={!canGoBack}
          onPress={() => page.current?.goBack()}
        />
        <TouchableIcon
          iconRef="forward"
          size={24}
          accessibilityLabel="Forward"
          disabled={!canGoForward}
          onPress={() => page.current?.goForward()}
        />
        <View style={styles.spacer} />
        <TouchableIcon
          iconRef="external_link"
          size={36}
          accessibilityLabel="Open in the browser"
          onPress={() => void openLink(address)}
        />
      </View>
    </ModalLayout>
  );
}

/**
 * The page takes the height that the two bars leave.
 */
const styles = StyleSheet.create({
  titleBar: { width: '100%', height: AppDimensions.NAVBAR_HEIGHT, justifyContent: 'center', paddingHorizontal: 64 },
  title: { ...TextStyles.small, textAlign: 'center', color: Colors.BLACK },
  page: { flex: 1, width: '100%' },
  controls: {
    width: '100%',
    height: AppDimensions.NAVBAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET,
  },
  spacer: { width: 27 },
});
