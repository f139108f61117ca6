/**
 * Draws simple landscapes as SVG text. A scene pairs a palette of five colours with a number of
 * trees and, if need be, a size. `drawPicture` looks the scene up by name, turns shares of the
 * width and height into whole pixels and strings the shapes together. There is no state and no
 * chance in it, so a name gives the same text on each call.
 */
type Palette = [sky: string, sun: string, far: string, near: string, tree: string];
type Scene = { palette: Palette; trees: number; width?: number; height?: number };

const dawn: Palette = ['#FFD3C7', '#FFF4EF', '#FFAA98', '#EA5D48', '#2E446B'];
const day: Palette = ['#DDF3FF', '#FFF2B8', '#B7E8D2', '#00A152', '#0B5D3B'];
const dusk: Palette = ['#C9D4F2', '#FFE3DA', '#8EA3CF', '#465F8C', '#121252'];

/** Landscapes that stand for the photographs of the content service. */
const scenes: Record<string, Scene> = {
  welcome: { palette: dawn, trees: 9, width: 780, height: 900 },
  impact: { palette: day, trees: 12, width: 780, height: 560 },
  wallet: { palette: dusk, trees: 5, width: 780, height: 560 },
  seedling: { palette: dawn, trees: 2 },
  grove: { palette: day, trees: 6 },
  forest: { palette: dusk, trees: 14 },
};

/** Always the same numbers for the same picture. */
const scatter = (i: number, salt: number) => ((i * 73 + salt * 31) % 97) / 97;

export function drawPicture(name: string): string | undefined {
  const scene = scenes[name];
  if (!scene) return undefined;
  const { palette, trees, width = 600, height = 440 } = scene;
  const [sky, sun, far, near, tree] = palette;
  const y = (share: number) => Math.round(height * share);
  const x = (share: number) => Math.round(width * share);
  const stand = Array.from({ length: trees }, (_, i) => {
    const size = 0.07 + scatter(i, 3) * 0.08;
    // Trees stand in equal columns, and `scatter` varies foot and height. The first of 2 trees on
    // a 600 by 440 picture gets left 150, foot 342 and tall 110, so its trunk begins at 232.
    const [left, foot, tall] = [x((i + 0.5) / trees), y(0.74 + scatter(i, 7) * 0.16), y(size * 1.7)];
    const crown = `<ellipse cx="${left}" cy="${foot - tall}" rx="${x(size / 2.2)}" ry="${tall * 0.62}" fill="${tree}"/>`;
    return `<rect x="${left - 3}" y="${foot - tall}" width="6" height="${tall}" fill="${tree}"/>${crown}`;
  }).join('');
  // Later shapes cover earlier ones, so the order runs from the sky to the trees.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect width="${width}" height="${height}" fill="${sky}"/>
<circle cx="${x(0.72)}" cy="${y(0.3)}" r="${y(0.13)}" fill="${sun}"/>
<path d="M0 ${y(0.62)}Q${x(0.25)} ${y(0.42)} ${x(0.55)} ${y(0.6)}T${width} ${y(0.5)}V${height}H0Z" fill="${far}"/>
<path d="M0 ${y(0.78)}Q${x(0.35)} ${y(0.6)} ${x(0.7)} ${y(0.76)}T${width} ${y(0.72)}V${height}H0Z" fill="${near}"/>
${stand}</svg>`;
}
