import { useWindowDimensions } from 'react-native';

import { KeyboardAwareScrollView } from '@platform/keyboard';

import { spacing } from '../../theming/metrics';
import { ScrollBody, type ScrollViewProps } from '../ScrollView/ScrollBody';

/** Of the screen's height. With more below it the input would leave a small phone's screen at the top. */
const MOST_BELOW_INPUT = 0.2;

export interface InputScrollProps extends ScrollViewProps {
  enableAutomaticScroll?: boolean;
  /** Kept between the focused input and the keyboard, on top of room for the input's error. */
  extraScrollHeight?: number;
}

/** The scrolling body of a form: it keeps the focused input above the keyboard. */
export function InputScroll({ enableAutomaticScroll, extraScrollHeight = 0, ...props }: InputScrollProps) {
  const { height } = useWindowDimensions();
  return (
    <ScrollBody
      {...props}
      as={KeyboardAwareScrollView}
      bottomOffset={Math.min(spacing.u40 + extraScrollHeight, height * MOST_BELOW_INPUT)}
      enabled={enableAutomaticScroll}
    />
  );
}
