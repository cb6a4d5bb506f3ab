import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { BorderGradient, PopRock, Tag, Text, Touchable, useHasLargeText } from '@ui';

import { DASHBOARD_TAGS, Screen } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { useExploreGenAI } from './useExploreGenAI';

const TEST_ID = 'dashboard.homeScreen.genAiBanner';

export function GenAiBanner() {
  const context = useDashboardContext();
  const { hasExploredGenAI, markExplored } = useExploreGenAI();
  const { genAiWelcomeDrawer, subtitle, title, virtualAssistant } = context.content.genAiContent;
  const { blueDark, blueLight, gradients } = context.theme.colorScheme.dashboard.genAi;
  const styles = context.styles.genAiBanner;
  const hasLargeText = useHasLargeText();
  // Home stays mounted behind other screens, whose loading its animation frames would hold up.
  const isFocused = useIsFocused();

  function onCardPress() {
    markExplored();
    context.metrics.trackAction(DASHBOARD_TAGS.ACTIONS.GEN_AI.DASHBOARD_BANNER);
    context.navigation.navigate(Screen.GENERATIVE_AI);
  }

  return (
    <Touchable onPress={onCardPress} style={styles.container} testID={TEST_ID}>
      <BorderGradient blur borderRadius={10} borderWidth={3} gradientColors={gradients.form}>
        <View style={styles.body}>
          {isFocused && !hasLargeText && (
            <PopRock bound={styles.popRockBound} particleSize={7} particles={{ [blueDark]: 5, [blueLight]: 5 }} />
          )}
          <View style={styles.texts}>
            <Tag
              color="utility2"
              label={genAiWelcomeDrawer.beta}
              styles={{ colors: { utility2: styles.betaTag.backgroundColor } }}
              testID={`${TEST_ID}.betaTag`}
            />
            <Text h3 style={styles.text} testID={`${TEST_ID}.title`}>
              {hasExploredGenAI ? virtualAssistant : title}
            </Text>
            <Text bodySmall style={styles.text} testID={`${TEST_ID}.subtitle`}>
              {subtitle}
            </Text>
          </View>
        </View>
      </BorderGradient>
    </Touchable>
  );
}
