/*
 * Loads the text about the SIM type named in the route and shows it in a modal, followed by its
 * questions if there are any. Waiting and failure are left to ContentView.
 */
import { View } from 'react-native';
import type { SIMTypeEnum } from '../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { useSIMInfoDataProvider } from '../../client/dataProviders/useSIMInfoDataProvider';
import { useSDKContext } from '../../client/SDKContext';
import { ModalLayout } from '../../ui/frames/ModalLayout';
import { parse } from '../../ui/text/parse';
import { ContentView } from './content/ContentView';
import { contentStyles } from './content/contentStyles';
import { HeadedText } from './content/HeadedText';
import { QuestionList } from './content/QuestionList';

/** What there is to know about a kind of SIM. */
export function SIMInfoPage() {
  const navigation = useAppNavigation();
  const { type = '' } = useRouteParams<'SIMInfoPage'>();
  const { clientRef } = useSDKContext('clientRef');
  // The cast only satisfies the compiler; a missing type reaches the provider as an empty string.
  const { content, ...load } = useSIMInfoDataProvider(clientRef.current, type as SIMTypeEnum);
  // The questions depend on the copy: without it neither is drawn, and ContentView shows its error
  // if loading failed.
  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()}>
      <ContentView {...load}>
        {content?.copy && (
          <HeadedText headline={content.headline?.toLowerCase()}>
            <View style={contentStyles.text}>{parse(content.copy)}</View>
            {content.FAQs && <QuestionList {...content.FAQs} />}
          </HeadedText>
        )}
      </ContentView>
    </ModalLayout>
  );
}
