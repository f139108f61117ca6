/*
 * Shows a fixed picture above a text that is loaded for the current client. A spinner stands in
 * for the text while it loads; afterwards come the title and the parsed content.
 */
import { StyleSheet, Text, View } from 'react-native';
import { currentClient } from '../../../client/currentClient';
import { Spinner } from '../../../ui/icons/Spinner';
import { Picture } from '../../pictures/Picture';
import { parse } from '../../text/parse';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/Fonts';
import { Card } from '../Card';
import { useDonateDataContentDataProvider } from './useDonateDataContentDataProvider';

/** Explains what donated data does. */
export function CardDonateInfo({ testID = 'card-donate-info' }: { testID?: string }) {
  // If loading ends without a page, neither branch below draws anything and the picture stands
  // above an empty body.
  const { page, isLoading } = useDonateDataContentDataProvider(currentClient());
  return (
    <Card testID={testID} style={styles.card}>
      <Picture name="donateDataPlaceholder" style={styles.picture} />
      <View style={styles.body}>
        {isLoading && <Spinner />}
        {!isLoading && page && (
          <>
            <Text role="heading" style={styles.title}>
              {page.title}
            </Text>
            {page.content && parse(page.content)}
          </>
        )}
      </View>
    </Card>
  );
}

/**
 * The picture repeats the frame's corner radius of 20, since the card itself doesn't clip what it
 * holds.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  picture: { height: 200, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  body: { width: '100%', paddingTop: 20, paddingHorizontal: 24, paddingBottom: 40 },
  title: { marginBottom: 10, fontFamily: Fonts.Taviraj_Regular, fontSize: 24, color: Colors.BLACK },
});
