import { KeyboardAwareScrollView } from '@platform/keyboard';

import { spacing } from '../../theming/metrics';
import { ScrollBody, type ScrollViewProps } from '../ScrollView/ScrollBody';

export interface InputScrollProps extends ScrollViewProps {
  enableAutomaticScroll?: boolean;
  /** Kept between the focused input and the keyboard, on top of room for the input's error. */
  extraScrollHeight?: number;
}

/** The scrolling body of a form: it keeps the focused input above the keyboard. */
export const InputScroll = ({ enableAutomaticScroll, extraScrollHeight = 0, ...props }: InputScrollProps) => (
  <ScrollBody
    {...props}
    as={KeyboardAwareScrollView}
    bottomOffset={spacing.u40 + extraScrollHeight}
    enabled={enableAutomaticScroll}
  />
);
