/*
 * Builds trees as lists of shapes and reuses them at different places and sizes. Three leafy trees
 * share one canvas with the trunk in its middle; two more are put together from small squares.
 * `place` returns new shapes, so one list can serve both as a picture of its own and as part of a
 * scene without being changed. All of it is computed once, when the module loads.
 */
import { Colors } from '../theme/Colors';
import { type Drawing, disc, fill, line, place, type Shape } from './shapes';

const LEAF = '#7FD3AC';
const LEAF_SHADE = '#5FBF94';
const LEAF_LIGHT = '#A5E3C6';
export const TRUNK = '#FF9A84';
export const PIXEL_LIGHT = '#CBF4E2';
export const PIXEL_DARK = '#B1EAD1';

/**
 * Runs from the foot at y = 40 up to the given height, with a branch at 31. `forest` counts on
 * that foot to stand trees on the ground.
 */
const trunk = (from: number) => line(`M19.5 40V${from}M19.5 31l5-5`, 2.2, TRUNK);

const round: Shape[] = [
  fill(disc(19.5, 15, 14), LEAF),
  fill('M19.5 1a14 14 0 0 1 0 28 18 18 0 0 0 0-28z', LEAF_SHADE),
  trunk(16),
];
const pointed: Shape[] = [
  fill('M19.5 1.5 30 17H9z', LEAF_LIGHT),
  line('M19.5 1.5 30 17H9z', 2, LEAF_LIGHT),
  fill('M19.5 11 33 30H6z', LEAF),
  line('M19.5 11 33 30H6z', 2, LEAF),
  trunk(20),
];
const tall: Shape[] = [
  fill('M19.5 0C27 3 30 11 30 18S26 31 19.5 31 9 25 9 18 12 3 19.5 0z', LEAF_LIGHT),
  fill('M19.5 0C27 3 30 11 30 18S26 31 19.5 31C24 25 25 8 19.5 0z', LEAF),
  trunk(14),
];

/** A tree of squares from its rows, each "first column, number of squares". The greens take turns. */
const pixels = (rows: [number, number][]): Shape[] =>
  rows.flatMap(([first, count], row) =>
    Array.from({ length: count }, (_, i) => {
      // For [2, 3] in row 1 the columns are 2 to 4, so x is 12, 18 and 24 at y = 6. Column plus
      // row gives 3, 4, 5: dark, light, dark. The next row starts the other way round, which makes
      // a checkerboard.
      const column = first + i;
      return fill(`M${column * 6} ${row * 6}h6v6h-6z`, (column + row) % 2 ? PIXEL_DARK : PIXEL_LIGHT);
    }),
  );
export const PIXEL_TRUNK =
  'M22 42.0475L22.4541 19L23.9301 19.4541L24.2707 27.5151L27.9038 20.9301L28.2444 22.0654L24.2707 29.8993L24.6113 42.0475H22Z';

/** The emblem of data donation. */
const pixelTree = [
  ...pixels([
    [2, 2],
    [2, 3],
    [1, 5],
    [0, 7],
    [1, 5],
  ]),
  fill(PIXEL_TRUNK, TRUNK),
];
const pixelFir = [
  ...pixels([
    [3, 1],
    [2, 3],
    [2, 3],
    [1, 5],
    [0, 7],
  ]),
  line('M21 41V20', 2.5, TRUNK),
];

const single = (shapes: Shape[]) => ({ width: 39, height: 41, shapes });
/**
 * The widest row has seven squares of 6, which gives the width of 42.
 */
const singlePixel = (shapes: Shape[]) => ({ width: 42, height: 43, shapes });

/** Trees along a hill, smaller to the sides, with the middle left free for figures. */
const kinds = [round, tall, pointed];
const forest = [-1, 1].flatMap((side) =>
  [0, 1, 2, 3, 4].flatMap((i) => {
    const distance = 62 + i * 26;
    const scale = 1.15 - (i % 2) * 0.3;
    // The ground drops faster farther out: it is at 73.2 for a distance of 62 and at 129.6 for
    // 166, just within the picture's height of 130.
    const ground = 64 + (distance * distance) / 420;
    // Centres the tree, 39 wide before scaling, on its spot and puts its foot on the ground. The
    // right side starts one kind later, so opposite trees differ: the innermost are round on the
    // left and tall on the right.
    return place(kinds[(i + (side > 0 ? 1 : 0)) % 3], 170 + side * distance - 19.5 * scale, ground - 40 * scale, scale);
  }),
);

export const treePictures = {
  tree1: single(round),
  tree2: single(pointed),
  tree3: single(tall),
  pixelTree: singlePixel(pixelTree),
  pixelTree1: singlePixel(pixelTree),
  pixelTree2: singlePixel(pixelFir),
  /** The ground that trees stand on. */
  treeIntersect: {
    width: 375,
    height: 120,
    fit: 'stretch',
    shapes: [
      fill('M0 46C70 10 150 0 230 12S340 44 375 34V120H0z', Colors.GREEN),
      fill('M0 78C90 46 190 40 375 84V120H0z', Colors.GREEN_DARK, { opacity: 0.45 }),
    ],
  },
  treeArch: { width: 340, height: 130, shapes: forest },
  donateDataPlaceholder: {
    width: 390,
    height: 200,
    fit: 'cover',
    shapes: [
      fill('M0 0h390v200H0z', Colors.PINK),
      fill(disc(304, 62, 30), Colors.SALMON_LIGHT),
      fill('M0 140C80 96 170 104 240 124S350 140 390 118V200H0z', Colors.GREEN_DARK),
      ...place(tall, 36, 82, 1.2),
      ...place(round, 300, 86, 1.3),
      ...place(pointed, 346, 92, 1),
      fill('M0 172C110 132 250 138 390 176V200H0z', LEAF_LIGHT),
      ...place(pixelTree, 146, 44, 2.5),
      ...[
        [168, 8],
        [196, 24],
        [214, 2],
      ].map(([x, y], i) => fill(`M${x} ${y}h12v12h-12z`, i % 2 ? PIXEL_DARK : PIXEL_LIGHT)),
      ...place(pixelFir, 92, 102, 1.35),
    ],
  },
} satisfies Record<string, Drawing>;
