import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';

/** One piece of a picture: a filled or drawn path, or a short text. */
export type Shape = {
  d?: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
  transform?: string;
  text?: string;
  x?: number;
  y?: number;
  fontSize?: number;
  fontFamily?: string;
  textAnchor?: 'start' | 'middle' | 'end';
};

export type Drawing = {
  width: number;
  height: number;
  shapes: Shape[];
  /** How the drawing fits a space of other proportions; whole and in the middle unless said otherwise. */
  fit?: 'cover' | 'stretch';
};

/** The colour that the picture is asked for; the dark navy when it is asked for none. */
export const INK = 'currentColor';

export const rect = (x: number, y: number, width: number, height: number, r = 0) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

export const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

export const fill = (d: string, color: string = INK, more?: Shape): Shape => ({ d, fill: color, ...more });

export const line = (d: string, strokeWidth = 1.8, stroke: string = INK, more?: Shape): Shape => ({
  d,
  stroke,
  strokeWidth,
  ...more,
});

export const label = (text: string, x: number, y: number, fontSize: number, more?: Shape): Shape => ({
  text,
  x,
  y,
  fontSize,
  fill: Colors.BLACK,
  fontFamily: Fonts.Euclid_Medium,
  ...more,
});

/** A group of shapes at another place, size and angle. */
export const place = (shapes: Shape[], x: number, y: number, scale = 1, angle = 0): Shape[] =>
  shapes.map((shape) => ({
    ...shape,
    transform: `translate(${x} ${y}) rotate(${angle}) scale(${scale}) ${shape.transform ?? ''}`.trim(),
  }));
