export type FontLoader = {
  /** Makes the faces usable under their names. Each is what `require` gives for the font's file. */
  loadFonts(faces: Record<string, any>): Promise<void>;
};
