/*
 * Draws a story from the picture and the text in the route's parameters, so the page loads nothing
 * itself. Without content, the padded block under the picture has nothing in it.
 */
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '../../base/routeParams';
import { parse } from '../../ui/text/parse';
import { contentStyles } from './content/contentStyles';
import { ParallaxLayout } from './content/ParallaxLayout';

/** A story of what the customers' trees and donations bring about. */
export function ArticlePage() {
  const { imageURL, content } = useRouteParams<'ArticlePage'>();
  return (
    <ParallaxLayout imageURL={imageURL}>
      <View style={[contentStyles.text, styles.story]}>{content && parse(content)}</View>
    </ParallaxLayout>
  );
}

const styles = StyleSheet.create({ story: { paddingVertical: 20 } });
