/*
 * Connects the details step to the shared request, with no form in between.
 */
import { formatLabel } from '@core/format';

import { Screen } from '../../contract';
import { useGrievanceRequest } from './useGrievanceRequest';

export function useGrievancesAppealsMoreDetails() {
  const { navigation, request, styles, texts, typeName, update } = useGrievanceRequest();
  const { header, messageTitle, note } = texts.moreDetails;

  return {
    details: request.details ?? '',
    labels: { header, messageTitle: formatLabel(messageTitle, { requestType: typeName }), note },
    // Each change is written to the shared request at once, so going on needs no saving and the
    // preview reads the same text.
    onMessageChange: (details: string) => update({ details }),
    onPreviewPress: () => navigation.navigate(Screen.GRIEVANCE_APPEAL_PREVIEW),
    styles,
  };
}
