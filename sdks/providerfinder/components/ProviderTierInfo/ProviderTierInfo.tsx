/*
 * Shows a provider's tier beside a layers icon, as plain text, a tooltip or a link to the
 * affiliations. The number of tiers, the presence of a handler and `showTooltip` together select
 * the form.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Link, Text, Tooltip } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderTier } from '../../services/wire';

interface ProviderTierInfoProps {
  /** The tier is that of the place where the provider works. */
  isAffiliation?: boolean;
  onViewAffiliationPress?: () => void;
  providerTiers?: ProviderTier[];
  /** Explains the tier on a press. */
  showTooltip?: boolean;
}

/** How the plan ranks a provider. With several tiers it depends on the place. */
export function ProviderTierInfo({
  isAffiliation = false,
  onViewAffiliationPress,
  providerTiers = [],
  showTooltip = false,
}: ProviderTierInfoProps) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('providerTierInfo');
  const { description, title } = content.multipleTiersTooltip;
  const [first, ...others] = providerTiers;
  // No tiers, no row, not even the icon.
  if (!first) return null;

  const caption = (text: string) => (
    <Text caption2 style={styles.tierInfoText} testID={testId(first.code)}>
      {text}
    </Text>
  );
  const link = onViewAffiliationPress && (
    <Link
      label={content.viewAffiliations}
      onPress={onViewAffiliationPress}
      small
      styles={{ container: styles.linkContainer }}
    />
  );

  function renderTier(tier: ProviderTier) {
    // Several tiers with a handler: the link replaces the tier name, since no single name would
    // hold for all places.
    if (others.length > 0 && link) {
      return (
        <>
          {link}
          {showTooltip && <Tooltip body={description} title={title} />}
        </>
      );
    }
    // Also reached with several tiers but no handler, in which case the first tier's name stands
    // for them.
    if (!showTooltip) return caption(tier.name);
    if (others.length > 0) return <Tooltip body={description} title={title} />;
    // Just one tier is left here. For an affiliation its name moves into the caption, followed by
    // the location text, and the tooltip takes the general title.
    return (
      <Tooltip body={tier.description ?? ''} title={isAffiliation ? title : tier.name}>
        {caption(isAffiliation ? `${tier.name} ${content.careProviderLocation}` : tier.name)}
      </Tooltip>
    );
  }

  return (
    <View style={styles.container}>
      {getIcon(Icon.LAYERS, { style: styles.layersIcon })}
      {renderTier(first)}
    </View>
  );
}
