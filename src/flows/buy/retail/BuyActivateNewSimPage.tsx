/*
 * Asks whether the SIM was ordered online or bought in a shop and passes the answer to
 * BuyHowToActivatePage as its instruction. One animated value, contentIn, drives the layout's
 * content: it springs to 1 at opening and back to 0 before the login flow starts. The back button
 * restarts from the welcome page.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { loginFlow } from '../../../start/startFlows';
import { restartFromWelcome } from '../../../ui/bars/buyFlow/restartFromWelcome';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { ShapedIcon } from '../../../ui/icons/ShapedIcon';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { StyledText } from '../../../ui/text/StyledText';
import { TextTitle } from '../../../ui/text/TextTitle';
import { SpringConfigs } from '../../../ui/theme/SpringConfigs';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { TextLink } from '../common/TextLink';
import { RetailLayout } from './RetailLayout';

/**
 * The instruction serves as key, as part of the test id and as the route parameter; as const keeps
 * the literal types that the route expects.
 */
const origins = [
  { instruction: 'online', label: AppTexts.BANSP_PrimaryButton },
  { instruction: 'inStore', label: AppTexts.BANSP_SecondaryButton },
] as const;

/** Asks where the SIM comes from that the customer holds. */
export function BuyActivateNewSimPage() {
  const navigation = useAppNavigation();
  const { transitionContentIn = false } = useRouteParams<'BuyActivateNewSimPage'>();
  // Starts at 0 only when the opener asks for the transition. Otherwise it is 1 already, and the
  // spring below has no distance to cover.
  const contentIn = useAnimatedValue(transitionContentIn ? 0 : 1);

  useEffect(() => {
    Animated.spring(contentIn, { toValue: 1, ...SpringConfigs.CONTENT_IN, useNativeDriver }).start();
  }, [contentIn]);
  useBackButton(() => restartFromWelcome(navigation));

  // Login waits until the content has gone out, and is then told to bring its own content in.
  const logIn = () =>
    Animated.spring(contentIn, { toValue: 0, ...SpringConfigs.CONTENT_OUT, useNativeDriver }).start(({ finished }) => {
      // An interrupted animation reports finished as false. A second tap starts a new spring on
      // the same value and so stops the first, which means login is opened by the last one only.
      if (finished) void loginFlow({ transitionContentIn: true });
    });

  const footer = (
    <>
      <StyledText style={styles.question}>{AppTexts.BANSP_FooterText}</StyledText>
      <TextLink isStrong onPress={logIn}>
        {AppTexts.BANSP_FooterButton}
      </TextLink>
    </>
  );

  return (
    <RetailLayout testID="buy-activate-new-sim" contentIn={contentIn} footer={footer}>
      <ShapedIcon iconRef="sim" theme="white" />
      <TextTitle align="center" paddingVertical={24}>
        {AppTexts.BANSP_Title}
      </TextTitle>
      {origins.map(({ instruction, label }) => (
        <Card key={instruction} testID={`sim-${instruction}`}>
          <CardLineItem
            label={label}
            isBold
            onPress={() => navigation.navigate('BuyHowToActivatePage', { instruction })}
          />
        </Card>
      ))}
    </RetailLayout>
  );
}

const styles = StyleSheet.create({
  question: { ...TextStyles.body },
});
