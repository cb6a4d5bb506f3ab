/*
 * Narrows the finder context for the 'memberAvatar' key to its styles.
 */
import { useProviderFinderContext } from '../../ProviderFinderContext';

export const useMemberAvatar = () => ({ styles: useProviderFinderContext('memberAvatar').styles });
