import { Platform } from 'react-native';

/** Makes a browser's scroll area rest at its snap points only. */
export const SNAPPING = { scrollSnapType: 'x mandatory' };

/** The browser takes a pull that ends on a card for a click on it. */
function ignoreClick() {
  const stop = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', stop, { capture: true });
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }));
}

/** Lets a mouse pull a browser's scroll area as a finger does. The area is stopped from snapping while it is held. */
export function useMouseDrag(itemWidth: number) {
  if (Platform.OS !== 'web') return {};
  const onMouseDown = ({ currentTarget: area, clientX: from, button }: React.MouseEvent<HTMLElement>) => {
    if (button !== 0) return;
    const start = area.scrollLeft;
    const drag = ({ clientX }: MouseEvent) => {
      area.style.scrollSnapType = 'none';
      area.scrollLeft = start + from - clientX;
    };
    const drop = () => {
      window.removeEventListener('mousemove', drag);
      window.removeEventListener('mouseup', drop);
      const pulled = area.scrollLeft - start;
      if (pulled) ignoreClick();
      const steps =
        Math.abs(pulled) > 20 ? Math.sign(pulled) * Math.max(1, Math.round(Math.abs(pulled) / itemWidth)) : 0;
      area.scroll({ left: start + steps * itemWidth, behavior: 'smooth' });
      setTimeout(() => Object.assign(area.style, SNAPPING), 400);
    };
    window.addEventListener('mousemove', drag);
    window.addEventListener('mouseup', drop);
  };
  return { onMouseDown };
}
