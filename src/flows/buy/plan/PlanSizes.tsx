/*
 * Lays the plans out as equal columns in a bar and slides a frame behind the selected one. The
 * selection belongs to the parent: a tap calls onSelect, and the changed selected prop moves the
 * index, which starts the animation.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { formatPrice } from '../../../models/formatters/money';
import type { PlanProduct } from '../../../models/SDKModels';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { useAnimatedValue } from '../../../ui/motion/useAnimatedValue';
import { useNativeDriver } from '../../../ui/motion/useNativeDriver';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { dataOf } from '../../common/purchase/planWords';

type Props = { plans: PlanProduct[]; selected: PlanProduct; onSelect(plan: PlanProduct): void; isFrozen: boolean };

/**
 * Fixed when the module loads, and shared by the bar and the column arithmetic, so the columns
 * fill the bar exactly.
 */
const WIDTH = AppDimensions.FULL_WIDTH * 0.84;

/** The plans side by side, by their data, with a frame that slides to the selected one. */
export function PlanSizes({ plans, selected, onSelect, isFrozen }: Props) {
  // The fallback to 1 avoids a division by zero for an empty list. On a screen 400 wide the bar is
  // 336, so three plans get 112 each.
  const width = WIDTH / (plans.length || 1);
  // Is -1 when the selected plan isn't among those on offer; then no frame is drawn and no column
  // is checked.
  const index = plans.findIndex(({ id }) => id === selected.id);
  // Starts the frame at the selected column, so it needn't slide in from the left at opening. The
  // clamp turns -1 into 0.
  const x = useAnimatedValue(Math.max(index, 0) * width);
  useEffect(() => {
    // With columns of 112, index 2 moves the frame to 224. The width is a dependency too, because
    // a change in the number of plans shifts the columns even if the index stays.
    if (index >= 0) Animated.timing(x, { toValue: index * width, duration: 300, useNativeDriver }).start();
  }, [x, index, width]);

  // The frame comes before the columns and is positioned absolutely, so it lies behind their text
  // and takes no room in the row.
  return (
    <View role="radiogroup" style={styles.box}>
      {index >= 0 && <Animated.View style={[styles.frame, { width, transform: [{ translateX: x }] }]} />}
      {plans.map((plan, i) => (
        <TouchableOpacityActionWrapper
          key={plan.id}
          testID={`plan-size-${plan.id}`}
          accessibilityRole="radio"
          aria-checked={i === index}
          ctaText={dataOf(plan)}
          disabled={isFrozen}
          onPress={() => onSelect(plan)}
          style={[styles.column, { width }]}
        >
          <StyledText numberOfLines={1} adjustsFontSizeToFit style={styles.size}>
            {dataOf(plan)}
          </StyledText>
          <StyledText style={styles.price}>{formatPrice(plan.price)}</StyledText>
        </TouchableOpacityActionWrapper>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: WIDTH,
    height: 60,
    borderRadius: 10,
    backgroundColor: 'rgba(29, 19, 17, 0.1)',
    flexDirection: 'row',
  },
  frame: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 60,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Colors.SALMON,
    backgroundColor: Colors.WHITE,
  },
  column: { height: 60, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  size: { ...TextStyles.body },
  price: { ...TextStyles.strong },
});
