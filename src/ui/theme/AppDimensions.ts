import { Dimensions, Platform } from 'react-native';
import { startInsets } from './startInsets';

/** In browser windows and on unfolded phones the app is drawn in a column. Android's large phones are narrower than 600. */
const COLUMN = Platform.select({ web: { from: 430, width: 430 }, default: { from: 600, width: 480 } });

const window = Dimensions.get('window');
const screen = Platform.select({ web: window, default: Dimensions.get('screen') });
const { top, bottom } = startInsets;

/** The screen's measures as they were at the start, and the sizes that pages share. */
export const AppDimensions = {
  SCREEN_HEIGHT: screen.height,
  FULL_HEIGHT: window.height + top + bottom,
  FULL_WIDTH: window.width < COLUMN.from ? window.width : COLUMN.width,
  TOP_INSET: top,
  BOTTOM_INSET: bottom,
  /** Where the content of modal pages begins. */
  MODAL_TOP: top + 6,
  /** Side margin of bars, rows and buttons. */
  HORIZONTAL_INSET: 27,
  /** Side margin of titles and text blocks. */
  HORIZONTAL_INSET_LARGE: 36,
  TOP_SAFETY_PADDING: 10,
  BOTTOM_SAFETY_PADDING: bottom ? 5 : 20,
  USABLE_HEIGHT: window.height - top - bottom,
  CONTENT_HEIGHT: window.height - (Platform.OS === 'ios' ? 127 : 46),
  NAVBAR_HEIGHT: 46,
  TABBAR_HEIGHT: 66,
  /** The system's own navigation bar on Android. */
  ANDROID_NAVBAR: screen.height - window.height,
  /** Empty space below the last element of a scrolling page. */
  BOTTOM_SPACER: 36,
};

/** Height of the buy flow's summary header while it is collapsed. */
export const HEADER_CONDENSED_HEIGHT = 70;
