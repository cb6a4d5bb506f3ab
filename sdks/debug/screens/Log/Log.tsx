import { useState } from 'react';
import { View } from 'react-native';

import type { LogLevel } from '@core/host';
import { Select, Tag, Text } from '@ui';

import { LogList } from '../../components/LogList';
import type { LogEntry } from '../../contract';
import { useDebugContextOnly } from '../../DebugContext';
import { useLogEntries } from '../../hooks/useLogEntries';
import { timeOf, toText } from '../../utils/logEntries';

const LEVELS: LogLevel[] = ['debug', 'info', 'warn', 'error'];
const BADGE_COLORS = { debug: 'lightGray', error: 'error', info: 'info', warn: 'pending' } as const;
const PREVIEW_LENGTH = 400;

function LogRow({ entry }: { entry: LogEntry }) {
  const styles = useDebugContextOnly().styles.logs;
  const details = entry.optionalParams.map(toText).join(' ');
  return (
    <View style={styles.logContainer}>
      <View style={styles.logHeader}>
        <Tag color={BADGE_COLORS[entry.level]} label={entry.level} />
        <Text caption style={styles.secondary}>
          {timeOf(entry)}
        </Text>
      </View>
      <Text bodySmall numberOfLines={4} selectable>
        {toText(entry.message)}
      </Text>
      {details ? (
        <Text caption numberOfLines={3} style={styles.secondary}>
          {details.slice(0, PREVIEW_LENGTH)}
        </Text>
      ) : null}
    </View>
  );
}

export function Log() {
  const content = useDebugContextOnly().content.logs;
  const { entries, onDeletePress } = useLogEntries();
  const [threshold, setThreshold] = useState<LogLevel>('debug');

  return (
    <LogList
      entries={entries.filter(({ level }) => LEVELS.indexOf(level) >= LEVELS.indexOf(threshold))}
      filter={
        <Select
          items={LEVELS.map((value) => ({ label: content.levels[value], value }))}
          onValueChange={setThreshold}
          pickerTitle={content.level}
          placeholder={null}
          value={threshold}
        />
      }
      onDeletePress={onDeletePress}
      renderEntry={(entry) => <LogRow entry={entry} />}
    />
  );
}
