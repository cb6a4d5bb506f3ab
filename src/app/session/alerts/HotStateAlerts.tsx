import { useInterventionsInitialScreen } from '../../interventions/useInterventionsInitialScreen';
import { SwitcherMessagePopup } from './SwitcherMessagePopup';
import { useFullyIntegratedDualExperienceAlert } from './useFullyIntegratedDualExperienceAlert';

/** What the insurer has to tell a member right after login. */
export function HotStateAlerts() {
  useFullyIntegratedDualExperienceAlert();
  useInterventionsInitialScreen();
  return <SwitcherMessagePopup />;
}
