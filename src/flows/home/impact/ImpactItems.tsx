/*
 * Turns the items of a content page into views. `draw` picks a component by the item's type: a
 * titled text, a carousel of stories, a green panel or a list of questions. A panel makes a
 * smaller choice of its own among its inner items. Pressing a story opens ArticlePage with that
 * story's image and content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import type { Block, FAQList, PageItem, SectionTitle, Stack } from '../../../models/content/pageItems';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { Carousel } from '../../../ui/cards/Carousel';
import { CardCommitment } from '../../../ui/cards/impact/CardCommitment';
import { AccordionItem } from '../../../ui/text/AccordionItem';
import { parse } from '../../../ui/text/parse';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { Fonts } from '../../../ui/theme/Fonts';

/**
 * Read once when the module loads, so the widths derived from them don't follow a later change of
 * the window.
 */
const { FULL_WIDTH, HORIZONTAL_INSET, HORIZONTAL_INSET_LARGE } = AppDimensions;

const Heading = ({ children }: { children?: string }) =>
  children ? (
    <StyledText role="heading" style={styles.heading}>
      {children}
    </StyledText>
  ) : null;

/**
 * A missing title or content simply draws nothing, so an item may have just one of them.
 */
const Section = ({ title, content }: SectionTitle) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {content && parse(content)}
  </View>
);

/**
 * One flag sets both the stack mode and the looping, so a stacked carousel goes round and a plain
 * one ends. On a screen 390 wide an item measures 316.
 */
function Stories({ cards, isStacked }: Stack) {
  const navigation = useAppNavigation();
  return (
    <Carousel disableBoundingBox itemWidth={FULL_WIDTH - 74} stackMode={isStacked} loop={isStacked}>
      {cards.map(({ id, imageURL, title, content }) => (
        <CardCommitment
          key={id}
          imageURL={imageURL}
          title={title}
          onPress={() => navigation.navigate('ArticlePage', { imageURL, content })}
        />
      ))}
    </Carousel>
  );
}

/**
 * Only the heading sits within the section's inset; the accordion rows are outside it and get the
 * full width.
 */
const Questions = ({ title, items }: FAQList) => (
  <View style={styles.questions}>
    <View style={styles.section}>
      <Heading>{title}</Heading>
    </View>
    {items.map((item) => (
      <AccordionItem key={item.id} label={item.title} content={item.content} />
    ))}
  </View>
);

/**
 * The panel's counterpart to Section: the title goes with its icon into a line item, and the text
 * gets its padding from panelText.
 */
const InnerSection = ({ title, iconRef, content }: SectionTitle) => (
  <>
    <CardLineItem iconRef={iconRef} label={title} />
    {content && <View style={styles.panelText}>{parse(content)}</View>}
  </>
);

/** Its stories go on to the edges of the screen. */
const InnerStories = (stack: Stack) => (
  <View style={styles.wide}>
    <Stories {...stack} />
  </View>
);

function Panel({ items }: Block) {
  return (
    <View style={styles.panel}>
      {items.map((item, i) => {
        // Checking the type first narrows the item, so that the spread matches the component's
        // props.
        if (item.type === 'sectionTitle') return <InnerSection key={item.id} {...item} />;
        // A stack without an id is keyed by its position. Blocks and question lists are left out
        // here, so panels don't nest.
        return item.type === 'stack' ? <InnerStories key={item.id ?? i} {...item} /> : null;
      })}
    </View>
  );
}

/** The app may be older than the page: what it doesn't know shows nothing. */
function draw(item: PageItem): ReactNode {
  // The keys are the items' ids, so these have to differ within a page.
  switch (item.type) {
    case 'sectionTitle':
      return <Section key={item.id} {...item} />;
    case 'stack':
      return <Stories key={item.id} {...item} />;
    case 'block':
      return <Panel key={item.id} {...item} />;
    case 'faqList':
      return <Questions key={item.id} {...item} />;
    default:
      return null;
  }
}

/** The stories of the content service's page, in its order. */
export const ImpactItems = ({ items }: { items: PageItem[] }) => items.map(draw);

/**
 * The panel's width and margins belong together: on a screen 390 wide it takes 336, with 27 left
 * on either side. Change one and the other has to follow. `wide` undoes the inset on the left by a
 * negative margin.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24, paddingHorizontal: HORIZONTAL_INSET_LARGE },
  heading: {
    marginBottom: 12,
    fontFamily: Fonts.Taviraj_Regular,
    fontSize: 28,
    lineHeight: 36,
    color: Colors.BLACK,
  },
  questions: { width: '100%' },
  panel: {
    width: FULL_WIDTH - 54,
    marginVertical: 10,
    marginHorizontal: 27,
    paddingVertical: 12,
    borderRadius: 20,
    backgroundColor: Colors.GREEN,
  },
  /** Its last paragraph keeps a distance that the panel has already. */
  panelText: { marginBottom: -12, paddingHorizontal: 22 },
  wide: { width: FULL_WIDTH, marginLeft: -HORIZONTAL_INSET },
});
