import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';

import type { InternalHeaderOptions } from '@core/host';
import { useInsets } from '@platform/safeArea';
import { MIN_TOUCH_TARGET } from '@ui';

import { HeaderTitleNode } from './HeaderTitleNode';
import { useBackToPrevious } from './hooks';
import type { HeaderContext } from './types';

interface InternalHeaderProps extends Pick<NativeStackHeaderProps, 'back'> {
  context: HeaderContext;
  options: InternalHeaderOptions;
}

export function InternalHeader({ back, context, options }: InternalHeaderProps) {
  const { background, colorScheme, scale } = context;
  const { adjustsFontSizeToFit = true, headerLeft, headerRight, headerTitle, headerTransparent } = options;
  const insets = useInsets();
  useBackToPrevious();

  const tintColor = options.headerTintColor ?? colorScheme.white;
  const title = typeof headerTitle === 'string' ? headerTitle : (options.title ?? '');
  const backgroundColor = background ? colorScheme.primary : colorScheme.secondary;
  const itemProps = { canGoBack: back !== undefined, tintColor };

  return (
    <View
      style={[
        { paddingLeft: insets.left, paddingRight: insets.right, paddingTop: insets.top },
        !headerTransparent && { backgroundColor },
      ]}
    >
      {background && !headerTransparent ? (
        <Image aria-hidden resizeMode="cover" source={background} style={styles.background} />
      ) : null}
      <View style={[styles.bar, { minHeight: 56 * scale, paddingHorizontal: 6 * scale }]}>
        <View style={styles.side}>{options.headerBackVisible === false ? null : headerLeft?.(itemProps)}</View>
        {typeof headerTitle === 'function' ? (
          <View style={styles.title}>{headerTitle({ children: title, tintColor })}</View>
        ) : (
          <HeaderTitleNode
            adjustsFontSizeToFit={adjustsFontSizeToFit}
            containerStyle={styles.title}
            h3
            style={[styles.titleText, { color: tintColor }]}
          >
            {title}
          </HeaderTitleNode>
        )}
        <View style={styles.side}>{headerRight?.(itemProps)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { height: '100%', left: 0, position: 'absolute', top: 0, width: '100%' },
  bar: { alignItems: 'center', flexDirection: 'row' },
  side: { minWidth: MIN_TOUCH_TARGET },
  title: { alignItems: 'center', flex: 1, paddingVertical: 6 },
  titleText: { textAlign: 'center' },
});
