/** The names under which `loadAppFonts` registers the faces. Each weight is a face: never set `fontWeight` beside them. */
export const Fonts = {
  /** The "Euclid" faces are Figtree. */
  Euclid_Light: 'EuclidCircularA-Light',
  Euclid_Light_Italic: 'EuclidCircularA-Light-Italic',
  Euclid_Regular: 'EuclidCircularA-Regular',
  Euclid_Medium: 'EuclidCircularA-Medium',
  Euclid_SemiBold: 'EuclidCircularA-Semibold',
  Euclid_Bold: 'EuclidCircularA-Bold',
  /** The serif face of page titles. */
  Taviraj_Regular: 'Taviraj-Regular',
} as const;
