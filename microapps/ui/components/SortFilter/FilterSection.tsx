/*
 * Sets a header above a set of choices and ties the two together, so that assistive technology
 * announces the header as the name of the group.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';

export interface FilterSectionProps {
  children?: ReactNode;
  header: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Choices that belong together, named by their header. */
export function FilterSection({ children, header, labelStyle, style, testID }: FilterSectionProps) {
  const { dimensions } = useComponentsTheme();
  // A fresh id for each section keeps the label link right when several sections are on one
  // screen.
  const headerId = useId();
  return (
    <View aria-labelledby={headerId} role="group" style={[{ gap: dimensions['Spacings/half'] }, style]}>
      <Text color="Schemes/On Surface Variant" id={headerId} style={labelStyle} testID={testID}>
        {header}
      </Text>
      {children}
    </View>
  );
}
