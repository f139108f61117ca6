import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { IconFont } from '../../../ui/icons/IconFont';
import { StyledText } from '../../../ui/text/StyledText';
import { TextStyles } from '../../../ui/theme/TextStyles';

type Props = {
  title: string;
  detail?: string;
  value: string | null;
  /** Above the value. */
  info?: string | null;
  /** Heads the list. */
  isTotal?: boolean;
  onPress?: () => void;
  /** What a press reports, since the row itself is the customer's own data. */
  ctaText?: string;
  /** More lines under the row. */
  children?: ReactNode;
};

/** An entry of a history. Memoized, since its list renders anew with each page that comes. */
export const HistoryRow = memo(({ title, detail, value, info, isTotal = false, onPress, ctaText, children }: Props) => (
  <TouchableOpacityActionWrapper accessible ctaText={ctaText} onPress={onPress} style={styles.row}>
    <View style={styles.line}>
      <View style={styles.words}>
        <StyledText style={isTotal ? styles.strong : styles.title}>{title}</StyledText>
        {detail ? <StyledText style={styles.detail}>{detail}</StyledText> : null}
      </View>
      <View style={styles.end}>
        <View>
          {info ? <StyledText style={[styles.detail, styles.atEnd]}>{info}</StyledText> : null}
          <StyledText style={[styles.strong, styles.atEnd]}>{value}</StyledText>
        </View>
        {onPress && <IconFont iconRef="forward" size={14} />}
      </View>
    </View>
    {children}
    <CardSeparator style={styles.separator} />
  </TouchableOpacityActionWrapper>
));

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 54, justifyContent: 'center' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap', // with large text the value stands under the words
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 22,
  },
  words: { flex: 1, minWidth: 90 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  title: { ...TextStyles.body },
  strong: { ...TextStyles.strong },
  detail: { ...TextStyles.small },
  atEnd: { textAlign: 'right' },
  separator: { position: 'absolute', left: 22, right: 22, bottom: 0 },
});
