/*
 * Keeps the person chosen in the completions drawer and downloads certificates for them. The
 * chosen member supplies the dates, and a date together with that member and the questionnaire
 * identifies one certificate.
 */
import { useState } from 'react';

import { usePdfDownload } from '@core/files';
import { useAsyncResource } from '@core/sdk';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { EligibleMember } from '../../services/questionnaires/wire';

/** When each person of the plan finished a questionnaire, and the certificate of each time. */
export function useQuestionnaireCompletions(questionnaireId: string, onDrawerClose: () => void) {
  const { content, questionnaireService } = useMyHealthDashboardContext('questionnaireCompletionsDrawer');
  const [readMembers] = useAsyncResource(questionnaireService.getEligibleMembers, questionnaireId);
  const [selected, selectMember] = useState<EligibleMember>();
  const { download, downloadingName, hasFailed } = usePdfDownload();
  // Worked out on each render, not stored: the first of the list stands in until someone is
  // chosen, and an empty list leaves it undefined.
  const member = selected ?? readMembers()[0];

  return {
    download(completedDate: string) {
      // With nobody on the list there is no certificate to ask for.
      if (!member) return;
      const { memberUid } = member;
      void download({
        beforeOpen: onDrawerClose,
        fileName: `${content.certificateFile} ${completedDate}`,
        // The certificate is requested only when the download calls this. The file name ends in a
        // space and the date, which is how downloadingDate finds the date again.
        load: async () =>
          (await questionnaireService.getQuestionnaireCertificate({ completedDate, memberUid, questionnaireId }))
            .content,
        successMessage: content.downloadSuccess,
      });
    },
    downloadingDate: downloadingName?.split(' ').at(-1),
    hasFailed,
    member,
    selectMember,
  };
}
