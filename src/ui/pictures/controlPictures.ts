import { Colors } from '../theme/Colors';
import { type Drawing, disc, fill, line } from './shapes';

/** Small marks that controls and cards are made with. */
export const controlPictures = {
  plus: { width: 10, height: 10, shapes: [line('M5 .9v8.2M.9 5h8.2', 1.6)] },
  arrow: { width: 10, height: 8, shapes: [fill('M5 6.9 1.2 1.5h7.6z'), line('M5 6.9 1.2 1.5h7.6z', 1.2)] },
  remove: {
    width: 36,
    height: 36,
    shapes: [fill(disc(18, 18, 11), Colors.PINK_DARK), line('m14.4 14.4 7.2 7.2m0-7.2-7.2 7.2', 2)],
  },
  pencil: {
    width: 24,
    height: 24,
    shapes: [line('m5 19 .9-4.1L15.8 5a2 2 0 0 1 2.9 0l.3.3a2 2 0 0 1 0 2.9L9.1 18.1zM13.6 7.2l3.2 3.2')],
  },
  camera: {
    width: 28,
    height: 25,
    shapes: [
      line(
        'M4.5 6h4l1.9-3.1a2 2 0 0 1 1.7-.9h3.8a2 2 0 0 1 1.7.9L19.5 6h4A2.5 2.5 0 0 1 26 8.5v12a2.5 2.5 0 0 1-2.5 2.5h-19A2.5 2.5 0 0 1 2 20.5v-12A2.5 2.5 0 0 1 4.5 6z',
      ),
      line(disc(14, 14, 5)),
    ],
  },
  /** The top right corner of a camera's window; turn it for the others. */
  scannerCorner: { width: 31, height: 31, shapes: [line('M2.5 2.5h18a8 8 0 0 1 8 8v18', 4)] },
} satisfies Record<string, Drawing>;
