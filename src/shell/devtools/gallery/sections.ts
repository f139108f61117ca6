import type { ComponentType } from 'react';
import { ColoursSection } from './ColoursSection';
import { IconsSection } from './IconsSection';
import { TypeSection } from './TypeSection';

/** One family of controls each, in all its states. */
export const sections: { title: string; Section: ComponentType }[] = [
  { title: 'Colours', Section: ColoursSection },
  { title: 'Type', Section: TypeSection },
  { title: 'Icons', Section: IconsSection },
];
