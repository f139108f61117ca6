/** The colour "#rrggbb" at an opacity from 0 to 1. */
export function opacifyColor(color: string, opacity = 0.8) {
  const [red, green, blue] = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`;
}
