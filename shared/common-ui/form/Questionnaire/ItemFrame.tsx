/*
 * Wraps an item in a FocusTarget and reports its layout under its linkId. The ref, the layout
 * callback and the styles are optional, so a screen that doesn't scroll to items can omit them.
 */
import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';

import { FocusTarget } from '@platform/accessibility/FocusTarget';

import type { QuestionnaireItemProps } from './questionnaireProps';

type ItemFrameProps = Pick<QuestionnaireItemProps<FieldValues>, 'getItemRef' | 'onItemLayout' | 'styles'> & {
  children: ReactNode;
  linkId: string;
};

export const ItemFrame = ({ children, getItemRef, linkId, onItemLayout, styles }: ItemFrameProps) => (
  <FocusTarget
    onLayout={({ nativeEvent }) => onItemLayout?.(linkId, nativeEvent.layout)}
    ref={getItemRef?.(linkId)}
    style={styles?.container}
  >
    {children}
  </FocusTarget>
);
