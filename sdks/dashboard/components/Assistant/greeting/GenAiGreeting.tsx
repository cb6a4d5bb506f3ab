/*
 * Draws the greeting at the top of the assistant in one of two layouts. The redesigned one adds a
 * beta pill with an early access text, and the other adds a header and a link explaining how the
 * assistant works. Texts, handlers and drawer state come from useGenAiGreeting.
 */
import { View } from 'react-native';

import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { Text, TextGradient, Touchable } from '@ui';

import { useAssistant } from '../useAssistant';
import { BetaPill, GenAiWelcomeDrawer } from './GenAiWelcomeDrawer';
import { useGenAiGreeting } from './useGenAiGreeting';

const TEST_ID = 'dashboard.genAiGreeting';

export function GenAiGreeting() {
  const { colors, content, isRedesigned, styles } = useAssistant('genAiGreeting');
  // The greeting is both drawn and passed to useSpokenText, so the two cannot differ. The header
  // text and link handler are used only in the older layout, but the welcome drawer is mounted in
  // both, with its visibility decided by the hook.
  const { getHeaderText, greetingText, onHowDoesThisWorkPress, welcomeDrawer } = useGenAiGreeting();
  // As the banner of a home screen without the assistant.
  useSpokenText(greetingText);
  return (
    <View style={isRedesigned ? styles.containerRedesigned : styles.container} testID={TEST_ID}>
      <TextGradient
        gradientColors={colors.gradients.form}
        h1
        role="heading"
        style={isRedesigned ? styles.greetingRedesigned : styles.greeting}
        testID={`${TEST_ID}.greetingText`}
      >
        {greetingText}
      </TextGradient>
      {isRedesigned ? (
        <View style={styles.betaContainer} testID={`${TEST_ID}.betaContainer`}>
          <BetaPill />
          <Text bodySmall style={styles.earlyAccess} testID={`${TEST_ID}.earlyAccessHeader`}>
            {content.earlyAccessText}
          </Text>
        </View>
      ) : (
        <>
          <Text h2 style={styles.header} testID={`${TEST_ID}.textHeader`}>
            {getHeaderText()}
          </Text>
          <Touchable
            onPress={onHowDoesThisWorkPress}
            role="link"
            style={styles.link}
            testID={`${TEST_ID}.textSubHeader`}
          >
            <Text bodySmall style={styles.linkText}>
              {content.subHeaderText}
            </Text>
          </Touchable>
        </>
      )}
      <GenAiWelcomeDrawer {...welcomeDrawer} />
    </View>
  );
}
