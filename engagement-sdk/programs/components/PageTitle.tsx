import { H1 } from '@components';
import type { TextStyle } from 'react-native';

/** The title of a program's page. It grows with the member's text only as far as long words still fit. */
export function PageTitle({ children, look }: { children: string; look?: TextStyle }) {
  return (
    <H1
      accessibilityLabel={children}
      maxFontSizeMultiplier={1.4}
      styleOverrides={look && { h1: look }}
      testID={children}
    >
      {children}
    </H1>
  );
}
