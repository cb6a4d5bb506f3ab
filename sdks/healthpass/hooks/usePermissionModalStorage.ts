/*
 * Builds the storage keys for the first visit drawer and the permissions modal, and reads whether
 * the permissions were accepted.
 */
import { useHealthPassContext } from '../HealthPassContext';

const FIRST_VISIT_DRAWER_KEY = 'SHOW_FIRST_VISIT_MODAL_';
const PERMISSIONS_MODAL_KEY = 'SHOW_PERMISSIONS_MODAL_';

/** The keys are the account's, whichever family member is selected. */
export function usePermissionModalStorage() {
  const { secureStorage, state } = useHealthPassContext();
  const primaryId = state.memberContext.profile?.primaryId;
  // Callers must render only once the profile has a primaryId; without it, different accounts
  // would share a key.
  if (!primaryId) throw new Error('primaryId is required ');

  const permissionsModalKey = PERMISSIONS_MODAL_KEY + primaryId;
  return {
    drawerStorageKey: FIRST_VISIT_DRAWER_KEY + primaryId,
    // Despite SHOW in the key, a truthy stored value means accepted.
    hasUserAcceptedPermissionModal: async () => Boolean(await secureStorage.getSecureData(permissionsModalKey)),
    permissionsModalKey,
  };
}
