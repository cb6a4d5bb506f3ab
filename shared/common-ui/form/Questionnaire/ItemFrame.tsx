import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import type { QuestionnaireItemProps } from './questionnaireProps';

type ItemFrameProps = Pick<QuestionnaireItemProps<FieldValues>, 'getItemRef' | 'onItemLayout' | 'styles'> & {
  children: ReactNode;
  linkId: string;
};

export const ItemFrame = ({ children, getItemRef, linkId, onItemLayout, styles }: ItemFrameProps) => (
  <View
    // A screen reader is sent here, so the phone must not leave the view out.
    collapsable={false}
    onLayout={({ nativeEvent }) => onItemLayout?.(linkId, nativeEvent.layout)}
    ref={getItemRef?.(linkId)}
    style={styles?.container}
  >
    {children}
  </View>
);
