import { type ComponentRef, Fragment, useEffect, useRef } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { useComponentsTheme } from '../../theme';
import { Divider } from '../Divider/Divider';
import { Text } from '../Text/Text';
import { Dialog } from './Dialog';

export interface TermsDialogProps {
  content: { closeButton: string; title: string };
  /** The term that is marked, and scrolled to. */
  highlightTermName?: string;
  onDismiss: () => void;
  styles?: {
    description?: StyleProp<TextStyle>;
    divider?: StyleProp<ViewStyle>;
    highlight?: { backgroundColor?: string };
    title?: StyleProp<TextStyle>;
  };
  terms: readonly { description: string; name: string }[];
  testID?: string;
  visible: boolean;
}

// Until then the dialog is still being laid out.
const HIGHLIGHT_DELAY_MS = 300;

/** Explains terms, one under the other. */
export function TermsDialog({
  content,
  highlightTermName,
  onDismiss,
  styles: overrides,
  terms,
  testID,
  visible,
}: TermsDialogProps) {
  const { colors, dimensions } = useComponentsTheme();
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const highlightTop = useRef<number>(undefined);
  const margin = dimensions['Paddings/Paddings/Cards/16'];

  useEffect(() => {
    if (!visible || !highlightTermName) return undefined;
    const timer = setTimeout(() => {
      if (highlightTop.current === undefined) return;
      scrollRef.current?.scrollTo({ animated: true, y: Math.max(0, highlightTop.current - margin) });
    }, HIGHLIGHT_DELAY_MS);
    return () => {
      clearTimeout(timer);
      highlightTop.current = undefined;
    };
  }, [highlightTermName, margin, visible]);

  const highlight = { backgroundColor: colors['Schemes/Primary Container'], ...overrides?.highlight };
  const padding = {
    paddingHorizontal: margin,
    paddingVertical: dimensions['Paddings/Paddings/Cards/8'],
  };
  return (
    <Dialog
      actions={[{ label: content.closeButton, onPress: onDismiss }]}
      onDismiss={onDismiss}
      scrollRef={scrollRef}
      testID={testID && `${testID}-dialog`}
      title={content.title}
      visible={visible}
    >
      <View>
        {terms.map(({ description, name }, index) => {
          const isHighlighted = name === highlightTermName;
          return (
            <Fragment key={`term-${name}`}>
              <View
                onLayout={
                  isHighlighted
                    ? ({ nativeEvent }) => {
                        highlightTop.current = nativeEvent.layout.y;
                      }
                    : undefined
                }
                style={isHighlighted && highlight}
                testID={isHighlighted && testID ? `${testID}-highlighted-term` : undefined}
              >
                <View style={[styles.term, padding]} testID={testID && `${testID}-termContainer`}>
                  <Text color="Schemes/On Surface" style={overrides?.title} variant="bodyLarge">
                    {name}
                  </Text>
                  <Text color="Schemes/On Surface Variant" style={overrides?.description}>
                    {description}
                  </Text>
                </View>
              </View>
              {index < terms.length - 1 && (
                <Divider style={overrides?.divider} testID={testID && `${testID}-divider`} />
              )}
            </Fragment>
          );
        })}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ term: { alignSelf: 'stretch', gap: 4 } });
