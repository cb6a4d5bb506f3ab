/*
 * Draws the drawer that introduces the assistant: a hero with animated particles and a two-part
 * title, then a list of items taken from content. The parent controls visibility and handles both
 * the explore button and close requests. The beta pill is exported because the greeting shows it
 * too.
 */
import { View } from 'react-native';

import { Drawer, PopRock, Text, TextGradient } from '@ui';

import { useAssistant } from '../useAssistant';

/**
 * Reads its text and styles from the welcome drawer's entries wherever it is drawn, so changing
 * those also changes the greeting.
 */
export function BetaPill() {
  const { content, styles } = useAssistant('genAiWelcomeDrawer');
  return (
    <View style={styles.betaPill}>
      <Text caption2 style={styles.betaText}>
        {content.genAiWelcomeDrawer.beta}
      </Text>
    </View>
  );
}

interface GenAiWelcomeDrawerProps {
  isVisible: boolean;
  onExploreNowPress: () => void;
  onRequestClose: () => void;
}

export function GenAiWelcomeDrawer({ isVisible, onExploreNowPress, onRequestClose }: GenAiWelcomeDrawerProps) {
  // The two title texts sit in one accessible view, so a screen reader meets a single heading.
  // Their font scaling stops at 1.2, so a system setting of 2 still draws them at 1.2 times.
  const { colors, content, getIcon, styles } = useAssistant('genAiWelcomeDrawer');
  // Each item's title is also its React key, so titles must be unique within the list.
  const { exploreNow, items, journeysText, virtualText } = content.genAiWelcomeDrawer;
  return (
    <Drawer
      accessibilityLabel={content.virtualAssistant}
      buttons={[{ onPress: onExploreNowPress, title: exploreNow, transparent: true }]}
      inverted
      onRequestClose={onRequestClose}
      scrollViewProps={{ tabIndex: 0 }}
      styles={styles.drawer}
      testID="dashboard.genAiWelcomeDrawer"
      visible={isVisible}
    >
      <View style={styles.hero}>
        <PopRock
          bound={styles.popRockBound}
          particles={{ [colors.blueDark]: 5, [colors.blueLight]: 4 }}
          particleSize={15}
          styles={styles.popRock}
        />
        <View accessible role="heading">
          <Text dataHuge maxFontSizeMultiplier={1.2} style={styles.virtualText}>
            {virtualText}
          </Text>
          <TextGradient
            dataHuge
            gradientColors={colors.gradients.form}
            maxFontSizeMultiplier={1.2}
            style={styles.journeysText}
          >
            {journeysText}
          </TextGradient>
        </View>
        <BetaPill />
      </View>
      {items.map(({ body, icon, title }) => (
        <View key={title} style={styles.item}>
          <View style={styles.iconHolder}>{getIcon(icon, { style: styles.icon })}</View>
          <View style={styles.itemTexts}>
            <Text h5 style={styles.itemText}>
              {title}
            </Text>
            <Text bodySmall style={styles.itemText}>
              {body}
            </Text>
          </View>
        </View>
      ))}
    </Drawer>
  );
}
