/*
 * Draws the assistant's banner as one large touch target with a gradient border, a tag and two
 * texts. Colors, styles and general texts come from the assistant's context, while the banner's
 * hook picks the title, handles the press and decides whether the particles move.
 */
import { View } from 'react-native';

import { BorderGradient, PopRock, Tag, Text, Touchable } from '@ui';

import { useAssistant } from '../../Assistant/useAssistant';
import { useGenAiBanner } from './useGenAiBanner';

/**
 * Also the prefix of the inner ids, as in dashboard.homeScreen.genAiBanner.title.
 */
const TEST_ID = 'dashboard.homeScreen.genAiBanner';

export function GenAiBanner() {
  const { colors, content, styles } = useAssistant('genAiBanner');
  const { onCardPress, showParticles, title } = useGenAiBanner();
  // The two blues become keys of the particles object, so they have to differ: with equal values
  // the second entry would replace the first.
  const { blueDark, blueLight, gradients } = colors;

  return (
    <Touchable onPress={onCardPress} style={styles.container} testID={TEST_ID}>
      <BorderGradient blur borderRadius={10} borderWidth={3} gradientColors={gradients.form}>
        <View style={styles.body}>
          {showParticles && (
            <PopRock bound={styles.popRockBound} particleSize={7} particles={{ [blueDark]: 5, [blueLight]: 5 }} />
          )}
          <View style={styles.texts}>
            <Tag
              color="utility2"
              label={content.genAiWelcomeDrawer.beta}
              styles={{ colors: { utility2: styles.betaTag.backgroundColor } }}
              testID={`${TEST_ID}.betaTag`}
            />
            <Text h3 style={styles.text} testID={`${TEST_ID}.title`}>
              {title}
            </Text>
            <Text bodySmall style={styles.text} testID={`${TEST_ID}.subtitle`}>
              {content.subtitle}
            </Text>
          </View>
        </View>
      </BorderGradient>
    </Touchable>
  );
}
