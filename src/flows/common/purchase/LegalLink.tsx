/*
 * Renders words as a link that first reports the press and then opens the legal page for the given
 * text.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import type { LegalTypeEnum } from '../../../models/SDKModels';
import { reportPress } from '../../../ui/buttons/reportPress';
import { StyledText } from '../../../ui/text/StyledText';

/**
 * `children` is a plain string because it is also what a press reports when there is no `ctaText`.
 */
type Props = { children: string; ctaText?: string; legalText: LegalTypeEnum; style?: StyleProp<TextStyle> };

/** Words in a text that open a legal text. */
export function LegalLink({ children, ctaText = children, legalText, style }: Props) {
  const navigation = useAppNavigation();
  const open = () => {
    reportPress(ctaText);
    navigation.navigate('LegalPage', { key: legalText });
  };
  return (
    <StyledText role="link" onPress={open} style={style}>
      {children}
    </StyledText>
  );
}
