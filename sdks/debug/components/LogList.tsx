/*
 * Draws a list of log entries with a toolbar for filtering, sharing and deleting. It keeps no
 * state: the caller passes entries that are already filtered, renders each one and carries out the
 * deletion.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, View } from 'react-native';

import { Icon } from '@core/models';
import { consoleLog } from '@core/utils';
import { shareText } from '@platform/share';
import { EmptyState, Touchable } from '@ui';

import type { LogEntry } from '../contract';
import { useDebugContextOnly } from '../DebugContext';
import { toSharedText } from '../utils/logEntries';

// Android ends the app when a shared text outgrows the system's transfer buffer.
const MAX_SHARED_LENGTH = 200_000;

interface LogListProps {
  entries: LogEntry[];
  filter: ReactNode;
  onDeletePress: () => void;
  renderEntry: (entry: LogEntry) => ReactElement;
  search?: ReactNode;
}

/** Log entries under their filters. The share button sends the entries that are listed. */
export function LogList({ entries, filter, onDeletePress, renderEntry, search }: LogListProps) {
  const { content, getIcon, styles: sheets } = useDebugContextOnly();
  const styles = sheets.logs;
  // The limit cuts the end of the text, so of 250,000 characters the first 200,000 are sent. A
  // rejected share ends as a warning in the console, which lets the button ignore the promise.
  const share = () => shareText({ message: toSharedText(entries).slice(0, MAX_SHARED_LENGTH) }).catch(consoleLog.warn);

  // An element, not a component function, so a new render updates the search field instead of
  // mounting it again and losing the keyboard. As the list's header it also stays when no entry
  // matches, and the filter can be changed back.
  const toolbar = (
    <View style={styles.toolbar}>
      {search}
      <View style={styles.toolbarRow}>
        <View style={styles.filter}>{filter}</View>
        <Touchable
          aria-label={content.logs.share}
          disabled={entries.length === 0}
          onPress={() => void share()}
          style={styles.headerButton}
        >
          {getIcon(Icon.SHARE, { style: styles.shareIcon })}
        </Touchable>
        <Touchable aria-label={content.logs.delete} onPress={onDeletePress} style={styles.headerButton}>
          {getIcon(Icon.CANCEL, { style: styles.deleteIcon })}
        </Touchable>
      </View>
    </View>
  );

  return (
    <FlatList
      ListEmptyComponent={<EmptyState body={content.logs.emptyBody} title={content.logs.empty} />}
      ListHeaderComponent={toolbar}
      data={entries}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => renderEntry(item)}
    />
  );
}
