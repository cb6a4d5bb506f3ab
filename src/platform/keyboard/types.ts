import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, ViewProps } from 'react-native';

/** Ends above the keyboard. Its own bottom padding is overwritten, so padding belongs on a view inside it. */
export interface KeyboardAvoidingViewProps extends ViewProps {
  enabled?: boolean;
}

/** Scrolls until the focused field stands above the keyboard, and the end of its content can do so too. */
export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** Kept free between the field and the keyboard. The default has room for the field's error. */
  bottomOffset?: number;
  enabled?: boolean;
  ref?: Ref<ScrollViewInstance>;
}
