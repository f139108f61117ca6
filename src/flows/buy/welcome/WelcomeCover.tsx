/*
 * Fetches the address of the welcome picture when the cover opens and hands it to the framed
 * image. Until the address is there, and also if the fetch fails, `source` stays null and the
 * welcome carries on without a message.
 */
import { useState } from 'react';
import type { Animated } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { currentClient } from '../../../client/currentClient';
import { BackgroundFramedImage } from '../../../ui/background/BackgroundFramedImage';
import { getBackgroundHeight } from '../../../ui/background/positions';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { inDrawnSize } from '../../../ui/pictures/inDrawnSize';
import { Colors } from '../../../ui/theme/Colors';

/**
 * Makes the border of the mask 100 wider than the background is high.
 */
const FRAME = getBackgroundHeight() + 100;

/** The picture above the slogan. Its address comes last, and then nothing else is drawn again. */
export function WelcomeCover({ frameAway }: { frameAway: Animated.AnimatedInterpolation<number> }) {
  const [cover, setCover] = useState<{ uri: string } | null>(null);
  useOnOpen(async () => {
    const result = await currentClient().getAsset(AppConfig.contentful.welcomeCoverAssetId);
    if (result.isOk()) setCover({ uri: inDrawnSize(result.getSuccess().url) });
  });
  return (
    <BackgroundFramedImage
      source={cover}
      duration={750}
      backgroundColor={Colors.PINK}
      imageBackgroundColor={Colors.SALMON}
      maskBorderWidth={FRAME}
      maskTransition={frameAway}
    />
  );
}
