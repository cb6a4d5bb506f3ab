import { H3 } from '@components';
import type { ReactNode } from 'react';
import { Image, ImageBackground, type ImageSourcePropType, View } from 'react-native';

import { useFocusOnArrival } from '@core/navigation';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { useInsets } from '@platform/safeArea';
import { Touchable } from '@ui';

import { useContent, useImages, useNavigateBack, useStyles } from '../../core/hooks';

interface ActionPlanHeaderImageProps {
  children?: ReactNode;
  headerText?: string;
  /** Without it there is the bar alone. */
  image?: ImageSourcePropType;
}

/** A picture that reaches under the status bar, with the way back on it. */
export function ActionPlanHeaderImage({ children, headerText, image }: ActionPlanHeaderImageProps) {
  const styles = useStyles().actionPlans.headerImage;
  const { backArrow } = useImages().png;
  const { back } = useContent().common;
  const navigateBack = useNavigateBack();
  const { top } = useInsets();
  const title = useFocusOnArrival(Boolean(headerText));

  const bar = (
    <View style={[styles.headerContainer, { marginTop: top }]}>
      <Touchable
        accessibilityLabel={back}
        onPress={navigateBack}
        style={styles.headerContainerSide}
        testID="app.screen.back"
      >
        <Image aria-hidden source={backArrow} style={styles.headerIcon} />
      </Touchable>
      <View style={styles.headerContainerCenter}>
        {headerText ? (
          <FocusTarget accessible ref={title} role="heading">
            <H3 accessibilityRole="none" maxFontSizeMultiplier={1.6} styleOverrides={{ h3: styles.headerText }}>
              {headerText}
            </H3>
          </FocusTarget>
        ) : null}
      </View>
      <View style={styles.headerContainerSide} />
    </View>
  );
  if (!image) return <View style={styles.rootContainer}>{bar}</View>;
  return (
    <ImageBackground
      resizeMode="cover"
      source={image}
      style={[styles.rootContainer, children ? styles.imageBackgroundImageStyle : styles.barePicture]}
    >
      <View style={children ? styles.overlay : styles.barOverlay}>
        {bar}
        {children}
      </View>
    </ImageBackground>
  );
}
