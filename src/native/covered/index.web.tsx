import { useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { CoveredProps } from './types';

/** In milliseconds: as long as browsers take two clicks for a double one. */
const DOUBLE_CLICK = 500;

/**
 * Makes a covered page `inert` before the one in front takes the focus, and restores the focus afterwards, unless a field
 * of the page has taken it.
 */
export function Covered({ isCovered, name, children }: CoveredProps) {
  const box = useRef<View>(null);
  const focused = useRef<HTMLElement>(null);
  const focus = {
    onFocus(event: { target: unknown }) {
      const target = event.target as HTMLElement;
      focused.current = target.matches(':focus-visible') ? target : null; // a mouse leaves no frame around what it clicks
    },
    onBlur({ relatedTarget }: { target: unknown; relatedTarget?: unknown }) {
      if (!relatedTarget && !isCovered) focused.current = null;
    },
  };
  useLayoutEffect(() => {
    const page = box.current as unknown as HTMLElement;
    page.inert = isCovered;
    if (isCovered) return;
    // A double click: the first click closed what lay over the page, the second must press nothing beneath.
    const since = Date.now();
    const ignoreSecond = (click: MouseEvent) => {
      if (click.detail > 1 && Date.now() - since < DOUBLE_CLICK) click.stopPropagation();
    };
    page.addEventListener('click', ignoreSecond, true);
    return () => page.removeEventListener('click', ignoreSecond, true);
  }, [isCovered]);
  useEffect(() => {
    // What is hidden from screen readers, such as a header's arrow that slides away, loses the focus soon.
    const hasFocus = document.activeElement?.matches('body, [inert] *, [aria-hidden=true] *') === false;
    if (!isCovered && !hasFocus) focused.current?.focus({ preventScroll: true });
  }, [isCovered]);
  return (
    // The name tells in the browser's tools, and to journeys, which page this is.
    <View ref={box} {...{ dataSet: { page: name }, ...focus }} style={{ flex: 1, pointerEvents: 'box-none' }}>
      {children}
    </View>
  );
}
