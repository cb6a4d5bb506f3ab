import type { ReactNode } from 'react';

import { Text, type TextProps } from '../components/Text/Text';

/** The children for a text in which the first occurrence of `query`, in any case, is drawn with `styles`. */
export function highlightText(text: string, query: string, styles: TextProps['styles']): ReactNode {
  const start = query ? text.toLowerCase().indexOf(query.toLowerCase()) : -1;
  if (start < 0) return text;
  const end = start + query.length;
  return (
    <>
      {text.slice(0, start)}
      <Text styles={styles}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </>
  );
}
