/*
 * Lays out sections of radio choices on a form page, with an optional footer below them. The page
 * keeps no selection: the caller says which choice is chosen, and a press only runs that choice's
 * `onPress`. `periodSection` builds such a section from usage periods.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import type { UsagePeriod } from '../../../models/makeUsagePeriods';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { ChoiceRow } from '../ChoiceRow';
import { FormPage } from '../FormPage';

export type ChoiceSection = {
  /**
   * Also the React key and the spoken name of the group, so it must differ from the other titles
   * on the page. The labels within a section must differ for the same reason.
   */
  title: string;
  isDisabled?: boolean;
  /** Absent while they are not known. */
  choices?: { label: string; isChosen: boolean; onPress: () => void }[];
};

type Props = {
  testID?: string;
  title?: string;
  /** Closes the page by a cross rather than an arrow. */
  isModal?: boolean;
  /** Runs when the page was left. */
  onBack?: () => void;
  /** The page is about to close by itself. */
  isFrozen?: boolean;
  /**
   * A section without `choices` shows its title alone; one with an empty list adds the text for
   * "nothing here".
   */
  sections: ChoiceSection[];
  footer?: string;
};

/**
 * Unknown periods stay undefined instead of becoming an empty list, so the page doesn't claim that
 * there are none. Periods are compared by `value`, so the chosen one is still found in a freshly
 * built list.
 */
export const periodSection = (
  periods: UsagePeriod[] | undefined,
  chosen: UsagePeriod,
  choose: (period: UsagePeriod) => void,
): ChoiceSection => ({
  title: AppTexts.UHFP_PeriodsTitle,
  choices: periods?.map((period) => ({
    label: period.label,
    isChosen: period.value === chosen.value,
    onPress: () => choose(period),
  })),
});

/** One choice in each section. */
export const ChoicePage = ({ testID, title, isModal = false, sections, footer, ...frame }: Props) => (
  <FormPage title={title} showBackButton={!isModal} showCloseButton={isModal} {...frame}>
    <ScrollView testID={testID} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {sections.map(({ title: name, isDisabled, choices }) => (
        <View key={name} role="radiogroup" aria-label={name}>
          <SectionTitle showSeparator isDisabled={isDisabled}>
            {name}
          </SectionTitle>
          <View style={styles.choices}>
            {choices?.map((choice) => (
              <ChoiceRow key={choice.label} {...choice} isDisabled={isDisabled} />
            ))}
          </View>
          {choices?.length === 0 && <StyledText style={styles.empty}>{AppTexts.UHRP_EmptyLabel}</StyledText>}
        </View>
      ))}
      {footer && <StyledText style={styles.footer}>{footer}</StyledText>}
    </ScrollView>
  </FormPage>
);

/** Where the titles of the sections begin. */
const inset = 49;

/**
 * The rows get only what `inset` exceeds the large inset by: if that were 24, they would get 25.
 * The empty text and the footer take the full 49.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: AppDimensions.BOTTOM_SPACER },
  choices: { paddingHorizontal: inset - AppDimensions.HORIZONTAL_INSET_LARGE },
  empty: { ...TextStyles.lead, marginVertical: 14, marginHorizontal: inset, opacity: 0.5 },
  footer: { ...TextStyles.fine, marginTop: 24, marginHorizontal: inset },
});
