/*
 * Lays out the question area: the input, the suggestions, the recent conversations, and the
 * drawers for history and answers. It holds no state of its own; useGenAiQuery supplies the values
 * and handlers, and the children report back through them.
 */
import { View } from 'react-native';

import { useAssistant } from '../useAssistant';
import { GenAiQueryResultDrawer } from '../web/GenAiQueryResultDrawer';
import { GenAiHistoryDrawer } from './GenAiHistoryDrawer';
import { GenAiMostRecent } from './GenAiMostRecent';
import { GenAiSuggestions } from './GenAiSuggestions';
import { GenAiTextInput } from './GenAiTextInput';
import { useGenAiQuery } from './useGenAiQuery';

export function GenAiQuery() {
  const { isRedesigned, styles } = useAssistant('genAiQuery');
  // Called once here and shared through props, so that the input, both drawers and the lists work
  // on the same state.
  const area = useGenAiQuery();
  // A recent pill and a history entry share one handler. It also closes the history drawer, which
  // changes nothing when the press came from a pill.
  return (
    <View style={isRedesigned ? styles.containerRedesigned : styles.container} testID="dashboard.genAiQueryWidget">
      <GenAiTextInput onSearchButtonPress={area.onSearchButtonPress} onTextChange={area.setQuery} value={area.query} />
      <GenAiSuggestions
        actionItems={area.actionItems}
        onPrePromptPress={area.onGenAiPrePromptPress}
        staticPrePrompts={area.staticPrePrompts}
      />
      {area.mostRecents.length > 0 && (
        <GenAiMostRecent
          mostRecents={area.mostRecents}
          onRecentItemPress={area.onMostRecentItemPress}
          onViewAllHistoryPress={area.onViewAllHistoryPress}
        />
      )}
      <GenAiHistoryDrawer
        isVisible={area.isHistoryVisible}
        onItemPress={area.onMostRecentItemPress}
        onRequestClose={area.onHistoryClose}
      />
      <GenAiQueryResultDrawer
        isVisible={area.isResultDrawerVisible}
        onHide={area.onDrawerHide}
        query={area.drawerSearchQuery}
      />
    </View>
  );
}
