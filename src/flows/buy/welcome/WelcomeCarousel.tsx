/*
 * Draws an icon, a title and the numbered steps as one still column.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { ShapedIcon } from '../../../ui/icons/ShapedIcon';
import { TextTitle } from '../../../ui/text/TextTitle';
import { LineTextItem } from '../common/LineTextItem';

/**
 * Each text also serves as the React key, so no two may be equal. The number comes from the
 * position: the first step has index 0 and shows 1.
 */
const steps = [AppTexts.WCP_Instruction1, AppTexts.WCP_Instruction2, AppTexts.WCP_Instruction3];

/** How switching works, in three steps. */
export const WelcomeCarousel = () => (
  <View style={styles.block}>
    <ShapedIcon iconRef="rocket" theme="white" size={136} />
    <TextTitle align="center">{AppTexts.WCP_Title}</TextTitle>
    {steps.map((step, i) => (
      <LineTextItem key={step} testID={`welcome-step-${i + 1}`}>
        {i + 1}
        {step}
      </LineTextItem>
    ))}
  </View>
);

const styles = StyleSheet.create({ block: { width: '100%', alignItems: 'center', gap: 18 } });
