import type { ComponentType } from 'react';
import { AnswersSection } from './AnswersSection';
import { BackgroundSection } from './BackgroundSection';
import { ButtonsSection } from './ButtonsSection';
import { CardRowsSection } from './CardRowsSection';
import { CarouselSection } from './CarouselSection';
import { ChoicesSection } from './ChoicesSection';
import { ColoursSection } from './ColoursSection';
import { ElementsSection } from './ElementsSection';
import { FieldsSection } from './FieldsSection';
import { FootersSection } from './FootersSection';
import { FramesSection } from './FramesSection';
import { HelpSection } from './HelpSection';
import { IconsSection } from './IconsSection';
import { ImpactCardsSection } from './ImpactCardsSection';
import { OptionCardsSection } from './OptionCardsSection';
import { PaymentCardsSection } from './PaymentCardsSection';
import { PicturesSection } from './PicturesSection';
import { PlanCardsSection } from './PlanCardsSection';
import { SIMCardsSection } from './SIMCardsSection';
import { SummariesSection } from './SummariesSection';
import { TypeSection } from './TypeSection';

/** One family of controls each, in all its states. */
export const sections: { title: string; Section: ComponentType }[] = [
  { title: 'Colours', Section: ColoursSection },
  { title: 'Type', Section: TypeSection },
  { title: 'Icons', Section: IconsSection },
  { title: 'Pictures', Section: PicturesSection },
  { title: 'Elements', Section: ElementsSection },
  { title: 'Background', Section: BackgroundSection },
  { title: 'Frames', Section: FramesSection },
  { title: 'Card rows', Section: CardRowsSection },
  { title: 'Option cards', Section: OptionCardsSection },
  { title: 'Summaries', Section: SummariesSection },
  { title: 'Plan cards', Section: PlanCardsSection },
  { title: 'Payment cards', Section: PaymentCardsSection },
  { title: 'Impact cards', Section: ImpactCardsSection },
  { title: 'SIM cards', Section: SIMCardsSection },
  { title: 'Carousel', Section: CarouselSection },
  { title: 'Answers', Section: AnswersSection },
  { title: 'Buttons', Section: ButtonsSection },
  { title: 'Fields', Section: FieldsSection },
  { title: 'Choices', Section: ChoicesSection },
  { title: 'Footers', Section: FootersSection },
  { title: 'Help', Section: HelpSection },
];
