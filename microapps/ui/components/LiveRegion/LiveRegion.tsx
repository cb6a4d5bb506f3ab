import { isWebPage } from '@microapps/runtime/device';
import { createContext, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '../Text/Text';
import { extractTextFromChildren } from './extractTextFromChildren';
import { useAccessibilityAnnounce } from './useAccessibilityAnnounce';

/** Whether what is drawn here is spoken already. */
export const LiveRegionContext = createContext(false);

export interface LiveRegionProps {
  children?: ReactNode;
  enabled?: boolean;
  /** The text of the children, unless it is given. */
  message?: string;
  politeness?: 'assertive' | 'polite';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A screen reader says its text when it appears, and again when it changes. */
export function LiveRegion({ children, enabled = true, message, politeness, style, testID }: LiveRegionProps) {
  const text = message ?? extractTextFromChildren(children);
  const regionProps = useAccessibilityAnnounce(text, { enabled, politeness });
  return (
    <View {...(enabled ? regionProps : undefined)} style={style} testID={testID}>
      {enabled && text && isWebPage() ? <Text style={styles.unseen}>{text}</Text> : null}
      <LiveRegionContext value={enabled}>{children}</LiveRegionContext>
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { height: 1, overflow: 'hidden', position: 'absolute', width: 1 },
});
