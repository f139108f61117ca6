/*
 * Maps the node types of a rich-text document to functions that draw them as React Native
 * elements. `parse` looks a node's type up here and hands over the node, its children already
 * drawn, and its parent, so most drawings only put a frame round finished content. Images and
 * links also read the file or address in the node's `data`. Marks stand apart: they are styles
 * that `parse` wraps round single runs of text.
 */
import type { ReactNode } from 'react';
import { Image, Platform, StyleSheet, Text, View } from 'react-native';
import { contentFileURL } from '../../models/content/contentFileURL';
import type { RichText } from '../../models/content/pageItems';
import { openLink } from '../modal/openLink';
import { inDrawnSize } from '../pictures/inDrawnSize';
import { AppDimensions } from '../theme/AppDimensions';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

/**
 * `children` are drawn before this is called; `parent` is undefined for the root that `parse`
 * starts from.
 */
type Drawing = (node: RichText, children: ReactNode, parent?: RichText) => ReactNode;

/**
 * Worked out once, at load: a window 390 wide gives 390 - 2 * 36 = 318. It only serves to find an
 * image's height, as the style's own width is 100%.
 */
const IMAGE_WIDTH = AppDimensions.FULL_WIDTH - 2 * AppDimensions.HORIZONTAL_INSET_LARGE;

const column: Drawing = (_, children) => <View style={styles.column}>{children}</View>;

const list: Drawing = (_, children) => <View style={styles.list}>{children}</View>;

const cell: Drawing = (_, children) => <View style={styles.cell}>{children}</View>;

const heading =
  (fontSize: number, lineHeight: number): Drawing =>
  (_, children) => (
    <Text role="heading" style={[styles.text, { fontFamily: Fonts.Euclid_Medium, fontSize, lineHeight }]}>
      {children}
    </Text>
  );

const image: Drawing = ({ data }) => {
  const { title, file } = data?.target?.fields ?? {};
  if (!file?.url) return null;
  const { width, height } = file.details?.image ?? {};
  // The height must be known before the picture arrives. A missing or zero measure falls back to
  // 16:9, so at a width of 318 the picture is 318 * 9 / 16, about 179 high.
  const ratio = width && height ? height / width : 9 / 16;
  return (
    <Image
      source={{ uri: inDrawnSize(contentFileURL(file.url)) }}
      alt={title}
      resizeMode="cover"
      style={[styles.image, { height: IMAGE_WIDTH * ratio }]}
    />
  );
};

const link: Drawing = ({ data }, children) => {
  const file = data?.target?.fields?.file;
  // A linked file goes before a plain address. With neither, the children are drawn as ordinary
  // text that can't be pressed.
  const uri = file?.url ? contentFileURL(file.url) : data?.uri;
  if (!uri) return children;
  const address = { href: uri }; // with an address the keyboard reaches a browser's links
  const open = (event?: { preventDefault?(): void }) => {
    // In a browser the `href` would be followed as well as `openLink`. The calls are optional
    // because an event may be absent or lack the method.
    event?.preventDefault?.();
    void openLink(uri);
  };
  return (
    <Text {...address} role="link" style={styles.link} onPress={open}>
      {children}
    </Text>
  );
};

/** How each kind of node is drawn. One that isn't here draws what it holds. */
export const richTextNodes: Record<string, Drawing> = {
  document: column,
  // Inside a list item the paragraph drops its bottom margin of 20, since the item brings its own
  // of 10.
  paragraph: (_, children, parent) => (
    <Text style={[styles.text, parent?.nodeType === 'list-item' && styles.inItem]}>{children}</Text>
  ),
  'heading-1': heading(22, 28),
  'heading-2': heading(18, 20),
  'heading-3': heading(15, 18),
  'heading-4': heading(14, 18),
  'heading-5': heading(14, 18),
  'heading-6': heading(14, 18),
  'unordered-list': list,
  'ordered-list': list,
  'list-item': (_, children) => (
    <View style={styles.item}>
      <Text style={[styles.text, styles.dash]}>{'-'}</Text>
      <View style={styles.itemContent}>{children}</View>
    </View>
  ),
  'table-row': (_, children) => <View style={styles.row}>{children}</View>,
  'table-header-cell': cell,
  'table-cell': cell,
  hr: () => <View style={styles.gap} />,
  'embedded-asset-block': image,
  hyperlink: link,
  'asset-hyperlink': link,
};

/**
 * `parse` nests the marks with the first one innermost, and the inner style wins. For bold then
 * italic, the face is bold's and the slant comes from italic. A mark with no entry here leaves the
 * text as it is.
 */
export const richTextMarks: Record<string, object> = StyleSheet.create({
  bold: { fontFamily: Fonts.Euclid_SemiBold, color: Colors.BLACK },
  italic: {
    fontStyle: 'italic',
    fontSize: 12,
    fontFamily: Platform.select({ ios: 'Arial-ItalicMT', default: 'sans-serif' }),
    color: Colors.BLACK,
  },
  underline: { textDecorationLine: 'underline', color: Colors.BLACK },
});

const styles = StyleSheet.create({
  column: { width: '100%' },
  list: { width: '100%', marginBottom: 10 },
  text: { marginBottom: 20, fontFamily: Fonts.Euclid_Regular, fontSize: 14, lineHeight: 21, color: Colors.BLACK },
  inItem: { marginBottom: 0 },
  item: { flexDirection: 'row', marginBottom: 10 },
  dash: { marginBottom: 0, marginRight: 10 },
  itemContent: { flex: 1 },
  row: { width: '100%', flexDirection: 'row', gap: 10 },
  cell: { flex: 1 },
  gap: { width: 100, height: 1 },
  image: {
    width: '100%',
    maxWidth: AppDimensions.FULL_WIDTH,
    marginBottom: 20,
    borderRadius: 10,
    backgroundColor: Colors.GREY_LIGHT,
  },
  link: { fontFamily: Fonts.Euclid_SemiBold, color: Colors.BLACK, textDecorationLine: 'underline' },
});
