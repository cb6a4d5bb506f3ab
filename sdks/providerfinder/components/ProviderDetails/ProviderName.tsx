/*
 * Writes a provider's name as a heading in which the count of further titles can be pressed. The
 * press opens a drawer with the name and all titles. The heading also takes the accessibility
 * focus when the details lie over another screen.
 */
import { useState } from 'react';

import { formatLabelJsx } from '@core/format';
import { Drawer, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { getProviderNameWithAllTitles, getProviderNameWithTitleCount } from '../../utils/providerName';
import { useNameFocus } from './detailsFocus';

/** The name with two titles. A press on the count of the others shows them all. */
export function ProviderName({ provider }: { provider: Pick<Provider, 'providerName' | 'titles'> }) {
  const { content, styles, testId } = useProviderFinderContext('providerName');
  const [showTitles, setShowTitles] = useState(false);
  // With three further titles, shownCount is "+3", and a screen reader gets "+3: " followed by the
  // viewTitles text, as the bare number wouldn't tell what a press does.
  const { additionalTitlesCount, providerName } = getProviderNameWithTitleCount(provider.providerName, provider.titles);
  const shownCount = `+${additionalTitlesCount}`;
  const count = (
    <Text
      aria-label={`${shownCount}: ${content.viewTitles}`}
      onPress={() => setShowTitles(true)}
      preset="h2"
      role="button"
      style={styles.additionalTitleCount}
      testID={testId`titles`}
    >
      {shownCount}
    </Text>
  );

  // useNameFocus is called within the JSX, but on every render, so the order of hooks stays the
  // same.
  return (
    <>
      <Text ref={useNameFocus()} h2 role="heading" style={styles.providerName}>
        {formatLabelJsx(providerName, { count })}
      </Text>
      <Drawer
        onRequestClose={() => setShowTitles(false)}
        styles={{ drawerContainer: { container: styles.providerTitlesDrawer } }}
        title={content.titles}
        visible={showTitles}
      >
        <Text style={styles.providerTitlesDescription}>
          {getProviderNameWithAllTitles(provider.providerName, provider.titles)}
        </Text>
      </Drawer>
    </>
  );
}
