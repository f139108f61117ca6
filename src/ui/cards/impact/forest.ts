import type { PictureName } from '../../pictures/drawings';

type Place = { x: number; y: number; z: number; plain: PictureName; donated: PictureName };

const place = (x: number, y: number, z: number, plain: PictureName, donated: PictureName): Place => ({
  x,
  y,
  z,
  plain,
  donated,
});

/** Where the first trees stand, counted from the middle; trees with a lower `z` stand further back. */
const places = [
  place(5, -20, -1, 'tree1', 'pixelTree1'),
  place(-40, -30, -2, 'tree2', 'pixelTree1'),
  place(-20, -45, -3, 'tree3', 'pixelTree2'),
  place(30, -40, -3, 'tree3', 'pixelTree1'),
  place(-70, -20, -1, 'tree1', 'pixelTree2'),
  place(-85, -40, -3, 'tree3', 'pixelTree1'),
  place(50, -15, -2, 'tree2', 'pixelTree1'),
  place(-110, -22, -2, 'tree2', 'pixelTree1'),
  place(85, -10, -1, 'tree1', 'pixelTree2'),
  place(-135, -5, -1, 'tree1', 'pixelTree1'),
  place(-145, -30, -3, 'tree3', 'pixelTree2'),
  place(110, -28, -3, 'tree3', 'pixelTree1'),
  place(130, -5, -2, 'tree2', 'pixelTree1'),
  place(-170, -10, -2, 'tree2', 'pixelTree1'),
];

/** The customer's first trees, donated ones before the others, in the order in which they are drawn. */
export function forest(points: number | null, donatedPoints: number | null) {
  const donated = Math.max(0, donatedPoints ?? 0);
  const plain = Math.max(0, (points ?? 0) - donated);
  return places
    .slice(0, donated + plain)
    .map(({ x, y, z, ...kinds }, i) => ({ x, y, z, name: i < donated ? kinds.donated : kinds.plain }))
    .sort((a, b) => a.z - b.z);
}
