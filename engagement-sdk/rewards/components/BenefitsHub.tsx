/*
 * Draws a titled card with a picture, a text on redeeming rewards and up to two controls. The
 * wording comes from the content and the two actions from the caller, so nothing is loaded or
 * navigated here.
 */
import { BodyCopy, BodyLink, Button, ButtonType, H1, H3, IconNames } from '@components';
import { Image, View } from 'react-native';

import { useContent, useImages, useStyles } from '../../core/hooks';

interface BenefitsHubProps {
  /**
   * Removes the activity button alone; the link to manage rewards stays. Leaving out
   * `onPressViewActivity` doesn't hide the button, so a caller without that action has to set
   * this.
   */
  hideActivityButton?: boolean;
  onPressManageRewards?: () => void;
  onPressViewActivity?: () => void;
}

/** The way to spend what has been earned. */
export function BenefitsHub({ hideActivityButton, onPressManageRewards, onPressViewActivity }: BenefitsHubProps) {
  const { benefitsHub: content } = useContent().rewards;
  const { benefitsHub: styles } = useStyles().earnRewards;
  // The card text is one string that is cut at its line breaks: "A\nB" becomes two paragraphs. The
  // index will do as a key, since the paragraphs hold no state and aren't reordered on their own.
  return (
    <View style={styles.rootContainer}>
      <H1
        accessibilityLabel={content.mainTitle}
        maxFontSizeMultiplier={1.3}
        styleOverrides={{ h1: styles.benefitsRewardsHubTitle }}
        testID={content.mainTitle}
      >
        {content.mainTitle}
      </H1>
      <View style={styles.benefitsRewardsHubCard}>
        <Image source={useImages().png.benefitsRewards} style={styles.benefitsRewardsHubCardImage} />
        <H3>{content.redeemTitle}</H3>
        {content.cardContent.split('\n').map((paragraph, index) => (
          <BodyCopy key={index} styleOverrides={{ bodyCopy: styles.benefitsRewardsHubCardContent }}>
            {paragraph}
          </BodyCopy>
        ))}
        <View style={styles.benefitsRewardsHubCardBottomContainer}>
          {hideActivityButton ? null : (
            <Button
              buttonText={content.viewActivityButton}
              onPress={onPressViewActivity}
              styleOverrides={{ stretchGuard: { flex: 0 } }}
              type={ButtonType.SMALL_PRIMARY_ACTIVE}
            />
          )}
          <BodyLink iconName={IconNames.EXTERNAL_LINK} onPress={onPressManageRewards}>
            {content.manageRewardsButton}
          </BodyLink>
        </View>
      </View>
    </View>
  );
}
