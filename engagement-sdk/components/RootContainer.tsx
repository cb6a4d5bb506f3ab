import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { InputScroll, type ScrollViewHandle } from '@ui';

import type { ScrollRef } from '../core/AbstractViewModel';
import { useStyles } from '../core/hooks';
import { ScrollToTop } from './ScrollToTop';

interface RootContainerProps {
  children?: ReactNode;
  /** Is handed the scroll view, for a view model that scrolls it. */
  refCallback?: (scrollView: ScrollRef) => void;
}

/** The page of a wellness screen. It ends with the way back up. */
export function RootContainer({ children, refCallback }: RootContainerProps) {
  const { rootContainer: styles } = useStyles();
  const scrollView = useRef<ScrollViewHandle>(null);

  useEffect(() => refCallback?.(scrollView), [refCallback]);

  return (
    <View style={styles.rootContainer}>
      <InputScroll ref={scrollView} styles={{ contentContainer: styles.contentContainer }}>
        {children}
        <ScrollToTop scrollViewRef={scrollView} />
      </InputScroll>
    </View>
  );
}
