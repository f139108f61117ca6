import type { ComponentType } from 'react';
import { BackgroundSection } from './BackgroundSection';
import { ColoursSection } from './ColoursSection';
import { ElementsSection } from './ElementsSection';
import { IconsSection } from './IconsSection';
import { TypeSection } from './TypeSection';

/** One family of controls each, in all its states. */
export const sections: { title: string; Section: ComponentType }[] = [
  { title: 'Colours', Section: ColoursSection },
  { title: 'Type', Section: TypeSection },
  { title: 'Icons', Section: IconsSection },
  { title: 'Elements', Section: ElementsSection },
  { title: 'Background', Section: BackgroundSection },
];
