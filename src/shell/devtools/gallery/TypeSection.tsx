/*
 * Shows the app's typography on one screen as a series of labelled specimens. The first two walk
 * through the entries of Fonts and TextStyles, so a new entry there turns up here without a change
 * to this code. The rest render the title components with fixed sample text, with and without
 * centring.
 */
import { Text } from 'react-native';
import { PageTitle } from '../../../ui/text/PageTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { TextSubtitle } from '../../../ui/text/TextSubtitle';
import { TextTitle } from '../../../ui/text/TextTitle';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { Specimen } from './Specimen';

/**
 * Size, line height and colour are the same for each face, so the font family is the one thing
 * that differs between the lines.
 */
const sample = { fontSize: 17, lineHeight: 26, color: Colors.BLACK, paddingHorizontal: 27 };

/**
 * Entry names serve as React keys and as visible labels, where underscores become spaces:
 * Euclid_Regular reads "Euclid Regular". In the TextStyles specimen the margin and padding come
 * last in the style array, so they win over those of the style on show.
 */
export function TypeSection() {
  return (
    <>
      <Specimen label="The faces">
        {Object.entries(Fonts).map(([name, fontFamily]) => (
          <Text key={name} style={[sample, { fontFamily }]}>
            {name.replaceAll('_', ' ')}: $25 a month, 0412 345 678
          </Text>
        ))}
      </Specimen>
      <Specimen label="TextStyles">
        {Object.entries(TextStyles).map(([name, style]) => (
          <StyledText key={name} style={[style, { marginBottom: 8, paddingHorizontal: 27 }]}>
            {`${name}: <b>$25</b> a month, 0412 345 678`}
          </StyledText>
        ))}
      </Specimen>
      <Specimen label="TextTitle and TextSubtitle">
        <TextTitle>Your new SIM is on its way</TextTitle>
        <TextSubtitle>{'We sent a message to <b>alex@example.com</b> with all you need to know.'}</TextSubtitle>
      </Specimen>
      <Specimen label="Centred">
        <TextTitle align="center">All done!</TextTitle>
        <TextSubtitle align="center">Your payment went through.</TextSubtitle>
      </Specimen>
      <Specimen label="PageTitle">
        <PageTitle title="What's your name?" subtitle="As it stands on your <b>identity document</b>." />
      </Specimen>
    </>
  );
}
