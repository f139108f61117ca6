export { AppDimensions } from './AppDimensions';
export { Colors } from './Colors';
export { Constants } from './Constants';
export { Fonts } from './Fonts';
export { SpringConfigs } from './SpringConfigs';
export * as Themes from './Themes';
