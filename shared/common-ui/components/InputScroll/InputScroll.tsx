import { useImperativeHandle, useRef, type ComponentRef } from 'react';

import { KeyboardAwareScrollView } from '@platform/keyboard';

import { spacing } from '../../theming/metrics';
import { ScrollContext, ScrollHandleContext, useScrollBody } from '../ScrollView/ScrollContext';
import type { ScrollViewHandle, ScrollViewProps } from '../ScrollView/ScrollView';

export interface InputScrollProps extends ScrollViewProps {
  enableAutomaticScroll?: boolean;
  /** Kept between the focused input and the keyboard, on top of room for the input's error. */
  extraScrollHeight?: number;
}

/** The scrolling body of a form: it keeps the focused input above the keyboard. */
export function InputScroll({
  contentContainerStyle,
  enableAutomaticScroll = true,
  extraScrollHeight = 0,
  ref,
  style,
  styles,
  ...props
}: InputScrollProps) {
  const { container, contentContainer, padding } = useScrollBody(styles, contentContainerStyle);
  const scrollView = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  useImperativeHandle<ScrollViewHandle | null, ScrollViewHandle | null>(ref, () => scrollView.current, []);

  return (
    <ScrollContext value={padding}>
      <ScrollHandleContext value={scrollView}>
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          {...props}
          ref={scrollView}
          bottomOffset={spacing.u40 + extraScrollHeight}
          contentContainerStyle={contentContainer}
          enabled={enableAutomaticScroll}
          style={[container, style]}
        />
      </ScrollHandleContext>
    </ScrollContext>
  );
}
