/*
 * Draws the provider and procedure shortcuts as two rows under a notice. The hook supplies both
 * lists and the flags, and each link is tagged here with its QuickLinkType, so that the tile press
 * further down can tell the two shapes apart.
 */
import { View } from 'react-native';

import { QuickLinkType } from './quickLink';
import { QuickLinksAlert } from './QuickLinksAlert';
import { QuickLinksCategory } from './QuickLinksCategory';
import { useQuickLinks } from './useQuickLinks';

interface QuickLinksProps {
  /** Lets the member choose a place, without which a link finds nothing. */
  onLocationSelectionToggle: () => void;
}

export function QuickLinks({ onLocationSelectionToggle }: QuickLinksProps) {
  const { content, hasEyc, hasMoreProceduresToShow, personalizedIndicator, procedures, providers, styles, testId } =
    useQuickLinks();
  const shared = { onLocationSelectionToggle, personalizedIndicator };
  // Procedures need the plan feature as well as a link. With no providers, five procedures and
  // hasEyc false, nothing at all is drawn, the notice included.
  const hasProcedures = hasEyc && procedures.length > 0;
  if (providers.length === 0 && !hasProcedures) return null;

  return (
    <>
      <QuickLinksAlert />
      <View style={styles.container}>
        {providers.length > 0 && (
          <QuickLinksCategory
            {...shared}
            items={providers.map((link) => ({ link, type: QuickLinkType.PROVIDER }))}
            testID={testId`providers`}
            title={content.searchByCareProvider}
            tooltip={content.providerTooltip}
          />
        )}
        {hasProcedures && (
          <QuickLinksCategory
            {...shared}
            enableViewMore={hasMoreProceduresToShow}
            items={procedures.map((link) => ({ link, type: QuickLinkType.PROCEDURE }))}
            testID={testId`procedures`}
            title={content.searchByProcedure}
            tooltip={content.procedureTooltip}
          />
        )}
      </View>
    </>
  );
}
