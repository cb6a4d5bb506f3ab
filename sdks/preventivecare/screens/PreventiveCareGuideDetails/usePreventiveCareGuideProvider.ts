/*
 * Supplies the two actions of the details screen: opening the mark-as-done drawer and a button
 * that leads to care. The button goes to the first destination that can be linked to, in the order
 * pharmacy, care landing, external care search. If none can be linked, providerButton is
 * undefined.
 */
import { AppUrl, Icon, PreventiveCareGuide } from '@core/models';

import { PreventiveCareGuideFeatures } from '../../contract';
import { useOpenMarkAsDoneDrawer } from '../../hooks/useMarkAsDoneDrawer';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';

const { ACTIONS } = PREVENTIVE_CARE_GUIDE_TAGS;

/**
 * The const assertion keeps title a literal type, so it can index content.serviceDetails.
 */
const pharmacy = { icon: Icon.PILL, tag: ACTIONS.FIND_A_PHARMACY_BUTTON, title: 'findAPharmacy' } as const;
const provider = { icon: Icon.MEDICAL_DOCTOR, tag: ACTIONS.FIND_A_PROVIDER_BUTTON, title: 'findAProvider' } as const;

export function usePreventiveCareGuideProvider(code: PreventiveCareGuide.ServiceCode) {
  const { content, features, metrics, navigationHandler } = usePreventiveCareGuideContext();
  const onMarkAsDonePress = useOpenMarkAsDoneDrawer(code, ACTIONS.MARK_AS_DONE_DETAILS_BUTTON);

  // Pharmacies give flu shots without an appointment.
  const offersPharmacy =
    code === PreventiveCareGuide.ServiceCode.FLU &&
    features.isEnabled(PreventiveCareGuideFeatures.PHARMACY) &&
    features.isEnabled(PreventiveCareGuideFeatures.FIND_A_PHARMACY);
  // For the flu code with both pharmacy features on, the pharmacy is tried first; otherwise the
  // list starts with CARE_LANDING.
  const destination = [
    ...(offersPharmacy ? [{ ...pharmacy, action: AppUrl.FIND_PHARMACY }] : []),
    { ...provider, action: AppUrl.CARE_LANDING },
    { ...provider, action: AppUrl.FIND_CARE_EXTERNAL },
  ].find(({ action }) => navigationHandler.canLinkTo(action));

  return {
    onMarkAsDonePress,
    providerButton: destination && {
      icon: destination.icon,
      onPress() {
        metrics.trackAction(destination.tag);
        navigationHandler.linkTo({ action: destination.action, backToPrevious: true });
      },
      title: content.serviceDetails[destination.title],
    },
  };
}
