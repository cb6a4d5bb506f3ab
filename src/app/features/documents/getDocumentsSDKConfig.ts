import { CommercialDocumentsService, type DocumentsSDKConfig, TolvaDocumentsService } from '@sdks/documents';

import type { BusinessContext } from '../../business';

export function getDocumentsSDKConfig({ forLine }: BusinessContext): Pick<DocumentsSDKConfig, 'services'> {
  const DocumentsService = forLine({ COMMERCIAL: CommercialDocumentsService, TOLVA: TolvaDocumentsService });
  return { services: { documents: (context) => new DocumentsService(context) } };
}
