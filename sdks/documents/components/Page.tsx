import type { ReactNode } from 'react';
import { View } from 'react-native';

import { InputScroll } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';
import type { DownloadError } from '../hooks/useDownloadError';
import { DownloadFileError } from './DownloadFileError';

interface PageProps {
  children: ReactNode;
  downloadError?: DownloadError;
  /** Stays in view while the rest scrolls. */
  header?: ReactNode;
}

/** The body of a screen. A failed download is shown above it, so that it is seen from any scroll position. */
export function Page({ children, downloadError, header }: PageProps) {
  const { styles } = useDocumentsContext('page');
  return (
    <View style={styles.container}>
      <InputScroll
        contentContainerStyle={styles.content}
        pinned={[downloadError?.isShown && <DownloadFileError key="error" onDismiss={downloadError.dismiss} />, header]}
      >
        {children}
      </InputScroll>
    </View>
  );
}
