import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isPlainObject } from '@core/utils';
import { SubsectionHeader, Text } from '@ui';

import type { LogEntry } from '../../contract';
import { useDebugContextOnly } from '../../DebugContext';
import { requestOf, toText } from '../../utils/logEntries';

interface SectionProps {
  logInfo: LogEntry;
}

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

function Section({ children, title }: { children: ReactNode; title: string }) {
  const styles = useDebugContextOnly().styles.requestLogDetail;
  return (
    <>
      <SubsectionHeader title={title} />
      <View style={styles.logDetailsMain}>{children}</View>
    </>
  );
}

function Row({ label, value }: { label: string; value?: string }) {
  return (
    <Text bodySmall selectable>
      <Text bold>{`${label} `}</Text>
      {value}
    </Text>
  );
}

export function RequestOverview({ logInfo }: SectionProps) {
  const content = useDebugContextOnly().content.requestLogDetail;
  const request = requestOf(logInfo);
  return (
    <Section title={content.overview}>
      <Row label={content.url} value={textOrNothing(request?.url)} />
      <Row label={content.method} value={content.noMethod} />
      {/* Without an answer there is no status, and the reason lies somewhere in the record. */}
      <Row label={content.status} value={toText(request?.status === 0 ? request : request?.status)} />
      <Row label={content.date} value={new Date(logInfo.timestamp).toISOString()} />
      <Row label={content.contentLength} />
    </Section>
  );
}

export function RequestLogRequest({ logInfo }: SectionProps) {
  const content = useDebugContextOnly().content.requestLogDetail;
  const headers = requestOf(logInfo)?.headers;
  return (
    <Section title={content.headers}>
      {Object.entries(isPlainObject(headers) ? headers : {}).map(([name, value]) => (
        <Row key={name} label={`${name}:`} value={JSON.stringify(value)} />
      ))}
    </Section>
  );
}

export function RequestLogResponse({ logInfo }: SectionProps) {
  const content = useDebugContextOnly().content.requestLogDetail;
  return (
    <Section title={content.response}>
      <Row label={logInfo.level} value={textOrNothing(requestOf(logInfo)?.bodyString)} />
    </Section>
  );
}
