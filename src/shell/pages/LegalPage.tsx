/*
 * Loads the legal text named by the route's key and draws it under a headline, with links to
 * related texts at its end. ContentView stands in while the text loads or when it fails. A link
 * replaces this page by the same page with another key.
 */
import { View } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { useLegalContentDataProvider } from '../../client/dataProviders/useLegalContentDataProvider';
import { useSDKContext } from '../../client/SDKContext';
import { LegalTypeEnum } from '../../models/SDKModels';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { parse } from '../../ui/text/parse';
import { ContentView } from './content/ContentView';
import { contentStyles } from './content/contentStyles';
import { HeadedText } from './content/HeadedText';

const { TERMSCONDITIONS, CRITICALINFO, ABOUTTARVEL } = LegalTypeEnum;

/** The texts that each text refers to. */
const references: Partial<Record<string, (typeof TERMSCONDITIONS | typeof CRITICALINFO)[]>> = {
  [CRITICALINFO]: [TERMSCONDITIONS],
  [TERMSCONDITIONS]: [CRITICALINFO],
  [ABOUTTARVEL]: [TERMSCONDITIONS, CRITICALINFO],
};

/** A legal text. */
export function LegalPage() {
  const navigation = useAppNavigation();
  // A missing key becomes an empty string. The route's type is wider than LegalTypeEnum, and the
  // cast below checks nothing at run time.
  const { key = '' } = useRouteParams<'LegalPage'>();
  const { clientRef } = useSDKContext('clientRef');
  const { legalContent, ...load } = useLegalContentDataProvider(clientRef.current, key as LegalTypeEnum);
  // A key without an entry in references gets no links.
  const links = references[key] ?? [];

  // By name alone, this page would be shown again.
  const replaceBy = (other: LegalTypeEnum) => {
    // Going back first keeps the stack as deep as before, so closing the second text leads to
    // where the first was opened.
    navigation.goBack();
    navigation.navigate('LegalPage', { key: other });
  };

  // Separators stand only between links: of two, the first has one and the last has none; a single
  // link has none.
  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()}>
      <ContentView {...load}>
        {legalContent?.copy && (
          <HeadedText headline={legalContent.headline?.toLowerCase()}>
            <View style={contentStyles.text}>
              {parse(legalContent.copy)}
              {links.map((other, i) => (
                <ButtonAction
                  key={other}
                  disableBoundingBox
                  showSeparator={i < links.length - 1}
                  onPress={() => replaceBy(other)}
                >
                  {AppTexts[`LP_${other}`]}
                </ButtonAction>
              ))}
            </View>
          </HeadedText>
        )}
      </ContentView>
    </ModalLayout>
  );
}
