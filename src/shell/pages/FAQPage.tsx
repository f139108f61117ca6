/*
 * Loads the questions through FAQDataProvider and lists them under a parallax picture, while
 * ContentView covers waiting and failure.
 */
import { StyleSheet, View } from 'react-native';
import { useSDKContext } from '../../client/SDKContext';
import { ContentView } from './content/ContentView';
import { FAQDataProvider } from './content/FAQDataProvider';
import { ParallaxLayout } from './content/ParallaxLayout';
import { QuestionList } from './content/QuestionList';

/** Frequent questions about the good that the customers do. */
export function FAQPage() {
  const { clientRef } = useSDKContext('clientRef');
  const { page, ...load } = FAQDataProvider(clientRef.current);
  // Until the page is there, ContentView gets no children and the picture is null. Items without a
  // type are skipped, and an empty imageURL also becomes null.
  return (
    <ParallaxLayout imageURL={page?.imageURL || null}>
      <View style={styles.questions}>
        <ContentView {...load}>
          {page?.items.map((item, i) => item.type && <QuestionList key={i} title={item.title} items={item.items} />)}
        </ContentView>
      </View>
    </ParallaxLayout>
  );
}

const styles = StyleSheet.create({ questions: { marginTop: 20, minHeight: 250, width: '100%' } });
