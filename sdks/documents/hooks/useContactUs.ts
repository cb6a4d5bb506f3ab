import { AppUrl } from '@core/models';

import { useDocumentsContextOnly } from '../DocumentsContext';

export function useContactUs(): () => void {
  const { navigationHandler } = useDocumentsContextOnly();
  return () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
}
