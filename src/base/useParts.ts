/** Lets a store's selector take several values: the screen is drawn again only when one of them changes. */
export { useShallow as useParts } from 'zustand/react/shallow';
