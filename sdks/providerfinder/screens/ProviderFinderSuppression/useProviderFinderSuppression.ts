/*
 * Chooses the text and icon of the suppression screen from a feature flag and the member's plan,
 * and hands them over with the styles.
 */
import { Icon } from '@core/models';

import { ProviderFinderFeatures } from '../../contract';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/**
 * The values are keys into content, so a value without an entry of the same name there leaves
 * contentInfo undefined.
 */
enum SuppressionKind {
  DEFAULT = 'default',
  MED_SUPPRESSION = 'medSuppression',
  OSTREL_MEDICAL = 'ostrelMedical',
}

export function useProviderFinderSuppression() {
  const { content, features, getIcon, styles } = useProviderFinderContext('providerFinderSuppression');
  const { hasMedicareSupplementPlan } = useValidatePlanEligibility();
  const isOstrelOnly = features.isEnabled(ProviderFinderFeatures.OSTREL_HEALTH_ONLY_PRODUCT);
  const ownPlan = hasMedicareSupplementPlan ? SuppressionKind.MED_SUPPRESSION : SuppressionKind.DEFAULT;
  // The flag outranks the member's own plan: with both true the kind is ostrelMedical, not
  // medSuppression.
  const kind = isOstrelOnly ? SuppressionKind.OSTREL_MEDICAL : ownPlan;

  return {
    content,
    contentInfo: content[kind],
    displayIcon: isOstrelOnly ? Icon.HEART_WITH_PULSE : undefined,
    getIcon,
    styles,
  };
}
