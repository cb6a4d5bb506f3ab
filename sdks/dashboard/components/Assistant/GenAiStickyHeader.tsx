/*
 * Draws the two parts of the header that appear once the assistant has been scrolled away: the
 * regular header in a styled container, and a compact question field with an expand button. Both
 * read isMinimized from the shared provider and draw nothing while it is false.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { HeaderContainer } from '../Header/HeaderContainer';
import { GenAiErrorBoundary } from './GenAiErrorBoundary';
import { useGenAiStickyHeader } from './GenAiStickyHeaderProvider';
import { hasAssistantSection } from './layouts';
import { GenAiTextInput } from './query/GenAiTextInput';
import { useAssistant } from './useAssistant';

export function StickyHeaderContainer() {
  const { styles } = useAssistant('headerContainer');
  // Depends on isMinimized alone, whereas GenAiStickyHeader also requires an assistant section.
  if (!useGenAiStickyHeader().isMinimized) return null;
  return (
    <View style={styles.stickyHeaderContainer}>
      <HeaderContainer />
    </View>
  );
}

export function GenAiStickyHeader() {
  const { content, features, getIcon, styles } = useAssistant('genAiStickyHeader');
  // The field edits the shared query, so text typed before minimising is still here. This hook
  // must stay above the early return to keep the hook order stable.
  const { isMinimized, onExpandPress, onSearchButtonPress, query, setQuery } = useGenAiStickyHeader();
  if (!isMinimized || !hasAssistantSection(features)) return null;

  return (
    <View style={styles.container} testID="dashboard.genAiStickyHeader">
      <GenAiErrorBoundary expectedHeight={400}>
        <GenAiTextInput onSearchButtonPress={onSearchButtonPress} onTextChange={setQuery} value={query} />
        <Touchable
          accessibilityHint={content.expandHint}
          aria-expanded={false}
          aria-label={content.expand}
          onPress={onExpandPress}
          style={styles.expandButton}
        >
          <Text bold style={styles.expandLabel}>
            {content.expand}
          </Text>
          {getIcon(Icon.CHEVRON_DOWN_ROUND, { style: styles.chevron })}
        </Touchable>
      </GenAiErrorBoundary>
    </View>
  );
}
