import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

import type { LandingHeaderOptions } from '@core/host';
import { useInsets } from '@platform/safeArea';
import { ScalableImage } from '@ui';

import { HeaderTitleNode } from './HeaderTitleNode';
import { useBackToPrevious } from './hooks';
import type { HeaderContext } from './types';

/** The part of a status bar for which the row above the title band has room. */
const DESIGN_STATUS_BAR = 31;

export function LandingHeader({ context, options }: { context: HeaderContext; options: LandingHeaderOptions }) {
  const { colorScheme, layout, logo, scale } = context;
  const { top } = useInsets();
  const frame = useSafeAreaFrame();
  const extraHeight = top > frame.y ? top - DESIGN_STATUS_BAR : 0;
  useBackToPrevious();

  const { paddingHorizontal } = layout;
  const title = typeof options.headerTitle === 'string' ? options.headerTitle : options.title;

  return (
    <View style={{ backgroundColor: colorScheme.white }}>
      <View style={[styles.logoRow, { height: 75 * scale + extraHeight, padding: paddingHorizontal }]}>
        {logo ? (
          <ScalableImage
            aria-hidden
            resizeMode="contain"
            height={20 * scale}
            source={logo}
            testID="app.screen.brandLogo"
          />
        ) : null}
      </View>
      {options.hideTitle ? null : (
        <View style={[styles.band, { backgroundColor: colorScheme.primary, minHeight: 52 * scale, paddingHorizontal }]}>
          <HeaderTitleNode containerStyle={styles.title} h2 style={[styles.titleText, { color: colorScheme.white }]}>
            {title}
          </HeaderTitleNode>
          {options.headerRight?.({ canGoBack: false, tintColor: colorScheme.white })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', flexDirection: 'row' },
  logoRow: { alignItems: 'flex-start', justifyContent: 'flex-end' },
  title: { flex: 1, paddingVertical: 6 },
  titleText: { marginBottom: 0, marginTop: 0 },
});
