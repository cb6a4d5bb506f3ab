/*
 * Shows a PDF by first copying it to a randomly named file in the cache directory and then handing
 * that path to PdfPages. Each new uri gets its own copy, made in an effect whose cleanup deletes
 * it again. The state records which uri a result belongs to, so that a render can tell a fresh
 * result from one left by the previous uri.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { randomId } from '../crypto';
import { files } from '../files';
import { PdfPages } from './PdfPages';
import type { PdfViewProps } from './types';

export type { PdfViewProps };

function copyToFile({ uri, headers }: PdfViewProps['source'], path: string): Promise<void> {
  // Of `data:application/pdf;base64,AAAA` only `AAAA`, the part after the first comma, is written.
  if (uri.startsWith('data:')) return files.write(path, uri.slice(uri.indexOf(',') + 1), 'base64');
  return /^https?:/i.test(uri) ? files.download(uri, path, headers) : files.copy(uri, path);
}

export function PdfView({
  source,
  maxScale = 5,
  renderLoading,
  onLoad,
  onError,
  style,
  testID,
  ...props
}: PdfViewProps) {
  const { uri } = source;
  const [result, setResult] = useState<{ uri: string; path?: string }>();
  // An effect event sees the latest source without being a dependency, so new headers with the
  // same uri start no second copy.
  const load = useEffectEvent((path: string) => copyToFile(source, path));
  const reportLoad = useEffectEvent(() => onLoad?.());
  const reportError = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    let isCurrent = true;
    const path = `${files.cacheDir}/${randomId()}.pdf`;
    const copied = load(path);
    copied.then(
      () => {
        if (!isCurrent) return;
        setResult({ uri, path });
        reportLoad();
      },
      (error: unknown) => {
        if (!isCurrent) return;
        setResult({ uri });
        reportError(error);
      },
    );
    return () => {
      isCurrent = false;
      // A member's document must not stay behind in the cache. After a failed copy there is nothing to remove.
      copied.then(() => files.remove(path)).catch(() => {});
    };
  }, [uri]);

  // A result for an earlier uri counts as still loading. After a failed copy the result has no
  // path, so neither the loading view nor the pages appear.
  const current = result?.uri === uri ? result : undefined;
  return (
    <View style={[styles.container, style]} testID={testID}>
      {!current && renderLoading?.()}
      {current?.path && (
        <PdfPages
          path={current.path}
          label={props['aria-label']}
          maxScale={maxScale}
          onError={() => onError?.(new Error('The document is not a readable PDF'))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1, justifyContent: 'center' } });
