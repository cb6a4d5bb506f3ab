/*
 * Renders the pharmacy section: a header, an optional subtitle and the offered cards. The header
 * is the title text if the content has one, and the logo otherwise.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { DashboardSection } from '../../DashboardSection';
import { DashboardSectionCards } from './DashboardSectionCards';
import { useKestrovaWidget } from './useKestrovaWidget';

export function KestrovaWidget() {
  const { getIllustration, styles } = useDashboardContext('dashboardSectionHeader');
  const { cards, logoLabel, subtitle, title } = useKestrovaWidget();
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (cards.length === 0) return null;

  // The wrapper presents the drawing to screen readers as one image named by logoLabel. The fill
  // takes the title's colour, so the logo matches a header made of text.
  const logotype = (
    <View accessible aria-label={logoLabel} role="img">
      {getIllustration('KESTROVA_RX_PHARMACY', { fill: styles.title.color })}
    </View>
  );

  return (
    <DashboardSection header={title || logotype} testID="kestrovarx.dashboard.header">
      {subtitle ? (
        <Text bodySmall style={styles.customKestrovaRxHeader} testID="kestrovarx.dashboard.subheader">
          {subtitle}
        </Text>
      ) : null}
      <DashboardSectionCards cards={cards} />
    </DashboardSection>
  );
}
