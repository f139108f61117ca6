/*
 * Offers a button for each kind of document that the identity check has sources for, and opens the
 * stack of the one pressed. The page's useCheck hook loads the sources and then the status from
 * the store, and a spinner stands in for the buttons until both answers are in. The sources reach
 * the page through the store, while the hook hands back just the loading flag and the lock-out. A
 * failure to load the sources goes to the error page through useErrorPage; a failed status request
 * is not reported.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GreenIdVerificationStatusEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation } from '../../../base/routeParams';
import { useAccountContext } from '../../../stores/account/AccountContext';
import { GreenIdContext, useGreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { Background } from '../../../ui/background/Background';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { NavBarPage } from '../../../ui/bars/NavBarPage';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { CardManualUpload } from '../../../ui/cards/sim/CardManualUpload';
import { frameStyles } from '../../../ui/frames/frameStyles';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useSupportChat } from '../../../ui/help/useSupportChat';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { Spinner } from '../../../ui/icons/Spinner';
import { DividerWithText } from '../../../ui/text/DividerWithText';
import { PageTitle } from '../../../ui/text/PageTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { BubbleButton } from '../form/BubbleButton';
import { useErrorPage } from './useErrorPage';

/**
 * The buttons appear in this order. A group is a key into the store's sources and a stack is a
 * route name, and "as const" keeps both as literal types, so a misspelt one fails to compile where
 * it is used.
 */
const documents = [
  { group: 'licence', stack: 'DriversLicenceStack' },
  { group: 'medicare', stack: 'MedicareStack' },
  { group: 'passport', stack: 'PassportStack' },
  { group: 'visa', stack: 'ForeignPassportStack' },
] as const;

/** The documents that the check accepts, as far as attempts are left, and the ways out when they are not. */
export function ChooseIdTypePage() {
  const navigation = useAppNavigation();
  const sources = useGreenIdContext((check) => check.sources);
  const { isLoading, isLockedOut } = useCheck();
  const openSupportChat = useSupportChat();

  return (
    <>
      <Background position={BackgroundPositionEnum.DEEP_FIELD} />
      <NavBarLayout testID="verify-id-choose" insetForFixedNavBar>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={frameStyles.fill}
          contentContainerStyle={styles.content}
        >
          <PageTitle title={AppTexts.CIDT_Title} subtitle={AppTexts.CIDT_Subtitle} enforceMinimumHeight={false} />
          {isLoading ? (
            <Spinner color={Colors.BLACK} style={styles.spinner} />
          ) : (
            <>
              {sources.aSourceHasBeenExhausted && (
                <>
                  <CardManualUpload onPress={() => navigation.navigate('ChooseDocumentTypePage')} />
                  <View style={styles.divider}>
                    <DividerWithText>{AppTexts.CIDT_UploadOr}</DividerWithText>
                  </View>
                </>
              )}
              {documents.map(({ group, stack }) => {
                // A group without sources gets no button at all, while one that has sources but is
                // no longer valid keeps its button, marked as exhausted. A lock-out marks every
                // button shown: with hasSources and isValid both true, isLockedOut still makes
                // isExhausted true.
                const { title, hasSources, isValid } = sources[group];
                return (
                  hasSources && (
                    <BubbleButton
                      key={group}
                      isExhausted={!isValid || isLockedOut}
                      onPress={() => navigation.navigate(stack)}
                    >
                      {title}
                    </BubbleButton>
                  )
                );
              })}
              {sources.anAttemptWasMade && (
                <View style={styles.help}>
                  <StyledText style={styles.helpText}>{AppTexts.CIDT_HelpText}</StyledText>
                  <ButtonRounded onPress={openSupportChat}>{AppTexts.CIDT_HelpButton}</ButtonRounded>
                </View>
              )}
            </>
          )}
        </ScrollView>
      </NavBarLayout>
      <NavBarPage navigation={navigation} />
    </>
  );
}

/** Asks for the documents and then for the status, again whenever the check or its owner is another one. */
function useCheck() {
  // This is the state setter of the error hook, so calling it with undefined takes back an earlier
  // failure that still waits to be shown.
  const showFailure = useErrorPage();
  // The id and the e-mail are read here just to form the key that sets off a new load further
  // down.
  const verificationId = useGreenIdContext((check) => check.status.verificationId);
  const email = useAccountContext(({ account }) => account.email);
  // The function itself is handed to useState, which calls it once on the first render. All loads
  // of this page thus share one object and can tell which of them began last.
  const [loads] = useState(newestOnly);
  // Starts as true so that the first render shows the spinner and not buttons made from whatever
  // the store held before.
  const [isLoading, setIsLoading] = useState(true);
  // Undefined until a status request has succeeded, which counts as not locked out.
  const [status, setStatus] = useState<GreenIdVerificationStatusEnum>();

  async function load() {
    // Taken before the first await, so that a load begun while this one waits makes this one out
    // of date.
    const isNewest = loads.start();
    setIsLoading(true);
    // Reads the store at the time of the call, not as it was when the page last rendered.
    const { getSources, getStatus } = GreenIdContext.getState();
    // The status is asked for after the sources have answered, even when they answered with a
    // failure, since the result is not looked at until both are there.
    const sources = await getSources();
    const known = await getStatus();
    // An outdated load must leave before it sets anything. If the e-mail changes during a load,
    // the second load has set isLoading to true again, and the first must not hide that spinner or
    // report its own failure.
    if (!isNewest()) return;
    setIsLoading(false);
    // After a failed status request the last known status stays in place.
    if (known.isOk()) setStatus(known.getSuccess().status);
    // Success passes undefined, so a failure from an earlier load doesn't open the error page
    // later on.
    showFailure(sources.isOk() ? undefined : { error: sources.getFailure() });
  }
  // Both values are joined into one string, so a change in either of them changes the key and
  // loads again.
  useOnOpenOrChange(`${verificationId} ${email}`, load);

  return { isLoading, isLockedOut: status === GreenIdVerificationStatusEnum.LOCKED_OUT };
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: AppDimensions.BOTTOM_SPACER },
  spinner: { marginTop: 60 },
  divider: { marginHorizontal: AppDimensions.HORIZONTAL_INSET },
  help: { marginTop: 24, alignItems: 'center', gap: 10 },
  helpText: TextStyles.body,
});
