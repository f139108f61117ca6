import { Platform } from 'react-native';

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
      const steps =
        Math.abs(pulled) > 20 ? Math.sign(pulled) * Math.max(1, Math.round(Math.abs(pulled) / itemWidth)) : 0;
      area.scrollTo({ left: start + steps * itemWidth, behavior: 'smooth' });
      setTimeout(() => area.style.removeProperty('scroll-snap-type'), 400);
    };
    window.addEventListener('mousemove', drag);
    window.addEventListener('mouseup', drop);
  };
  return { onMouseDown };
}
