/*
 * Lays out the impact tab from top to bottom: the tree figures, the card for donating data, the
 * stories, a way to the FAQs and a feedback row that opens the help website. The stories come from
 * the dashboard store and ImpactItems keeps their order; the rest is fixed here. The tree figures
 * read the stores themselves, so nothing is passed to them.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { CardDonateData } from '../../../ui/cards/impact/CardDonateData';
import { TabLayout } from '../../../ui/frames/TabLayout';
import { IconFont } from '../../../ui/icons/IconFont';
import { openLink } from '../../../ui/modal/openLink';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { CardGlobalImpactStats } from './CardGlobalImpactStats';
import { ImpactItems } from './ImpactItems';

/** What has become of the customers' trees. */
export function TabImpactPage() {
  const navigation = useAppNavigation();
  // ImpactItems maps over `items` straight away, so the store has to hold a page with an array, if
  // only an empty one, before any content has loaded.
  const page = useDashboardContext((dashboard) => dashboard.impactPage);
  // Handed to the donation card inverted, so the card is disabled whenever the service isn't
  // active.
  const isActive = useServiceContext((store) => store.service.isActive);
  return (
    <TabLayout testID="impact" title="Your Impact">
      <CardGlobalImpactStats />
      <CardDonateData navigation={navigation} disabled={!isActive} />
      <ImpactItems items={page.items} />
      <CardSeparator style={styles.line} />
      <CardLineItem isBold label="Read more FAQs" onPress={() => navigation.navigate('FAQPage')} style={styles.faq} />
      <TouchableOpacityActionWrapper
        activeOpacity={0.8}
        onPress={() => void openLink(AppConfig.constants.helpWebsite)}
        style={styles.feedback}
      >
        <StyledText style={styles.words}>{AppTexts.TIP_Feedback}</StyledText>
        <IconFont iconRef="forward" size={20} />
      </TouchableOpacityActionWrapper>
      <View style={styles.end} />
    </TabLayout>
  );
}

/**
 * `words` takes the width that the icon leaves, which keeps the arrow at the right edge however
 * short the text is.
 */
const styles = StyleSheet.create({
  line: { alignSelf: 'center', width: '70%', marginVertical: 16 },
  faq: { paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
  feedback: {
    marginTop: 16,
    marginHorizontal: AppDimensions.HORIZONTAL_INSET,
    paddingHorizontal: 22,
    paddingVertical: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 20,
    backgroundColor: Colors.PINK,
  },
  words: { ...TextStyles.body, flex: 1 },
  end: { height: 10 },
});
