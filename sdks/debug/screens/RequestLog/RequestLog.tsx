import { useState } from 'react';
import { View } from 'react-native';

import { SearchInput, Select, Tag, Text, Touchable } from '@ui';

import { LogList } from '../../components/LogList';
import { type LogEntry, Screen } from '../../contract';
import { useDebugContext, useDebugContextOnly } from '../../DebugContext';
import { useLogEntries } from '../../hooks/useLogEntries';
import { requestOf, timeOf, toText } from '../../utils/logEntries';

const STATUSES = [200, 201, 500, 401, 400, 404].map((value) => ({ label: String(value), value }));

function RequestRow({ entry }: { entry: LogEntry }) {
  const { navigation, styles: sheets } = useDebugContext();
  const styles = sheets.logs;
  const { status, url } = requestOf(entry) ?? {};
  const succeeded = typeof status === 'number' && status >= 200 && status < 400;

  return (
    <Touchable
      onPress={() => navigation.navigate(Screen.REQUEST_LOG_DETAILS, { logInfo: entry })}
      style={styles.logContainer}
      testID="debug.requestLog.row"
    >
      <View style={styles.logHeader}>
        <Text bodySmall bold numberOfLines={2} style={styles.logTitle}>
          {toText(url).replace(/^https?:\/\/[^/]+/, '')}
        </Text>
        <Tag color={succeeded ? 'success' : 'error'} label={toText(status)} />
      </View>
      <Text caption numberOfLines={1} style={styles.secondary}>
        {`${timeOf(entry)}  ${toText(entry.message)}`}
      </Text>
    </Touchable>
  );
}

export function RequestLog() {
  const content = useDebugContextOnly().content.requestLog;
  const { entries, onDeletePress } = useLogEntries();
  const [search, setSearch] = useState('');
  const [status, setStatus] = useState<number>();

  function isListed(entry: LogEntry): boolean {
    const request = requestOf(entry);
    if (!request || (status !== undefined && Number(request.status) !== status)) return false;
    return `${toText(entry.message)} ${toText(request.url)}`.toLowerCase().includes(search.trim().toLowerCase());
  }

  return (
    <LogList
      entries={entries.filter(isListed)}
      filter={
        <Select
          items={STATUSES}
          onClear={() => setStatus(undefined)}
          onValueChange={setStatus}
          pickerTitle={content.status}
          placeholder={content.anyStatus}
          value={status}
        />
      }
      onDeletePress={onDeletePress}
      renderEntry={(entry) => <RequestRow entry={entry} />}
      search={
        <SearchInput
          accessibilityLabel={content.search}
          onChangeText={setSearch}
          placeholder={content.search}
          value={search}
        />
      }
    />
  );
}
