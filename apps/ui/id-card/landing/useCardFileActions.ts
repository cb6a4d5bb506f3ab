/*
 * Turns the selected cards into a PDF download or a print sheet. The download runs as a mutation
 * whose callbacks swap alerts on the page, and its pending state is handed back for the button.
 * Printing needs no request here: it maps card data already at hand to the shape that printIdCards
 * takes.
 */
import { FileMimeType } from '@models/lib/common';
import { type HealthIdentificationCard, type IdCardPatient } from '@models/lib/idcard';
import { useMutation } from '@tanstack/react-query';

import { getFullName } from '../data/cards';
import { getFieldGroups } from '../display/transientFields';
import { useAlertContext } from '../page/AlertContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { printIdCards } from './printIdCards';
import { useIdCardFiles } from './useIdCardFiles';

interface Selection {
  cards: readonly HealthIdentificationCard[];
  patient: IdCardPatient;
}

/** Prints and downloads the selected cards, where the app runs as a web page. */
export function useCardFileActions(selected: readonly Selection[]) {
  const { content, language, logger } = useIdCardComponentContext('idCardList');
  const { content: labels } = useIdCardComponentContext('transientIdCard');
  const { content: titles } = useIdCardComponentContext('idCardHeader');
  const { addAlert, removeAlert } = useAlertContext();
  const downloadCards = useIdCardFiles();

  const { isPending, mutate } = useMutation({
    // This rejects if even one card fails, though the files of the others have been opened by
    // then. The error alert can thus follow a download that worked in part.
    mutationFn: () =>
      downloadCards(
        selected.flatMap(({ cards }) => cards),
        FileMimeType.PDF,
      ),
    // Takes away the error of an earlier try, so that it doesn't stand beside a later success.
    onMutate: () => removeAlert('downloadIdCardError'),
    onError(error) {
      logger.error('Download failed:', { error });
      addAlert({ content: content.downloadIdCardErrorAlert, id: 'downloadIdCardError', type: 'error' });
    },
    onSuccess: () =>
      addAlert({ content: content.downloadIdCardSuccessAlert, id: 'downloadIdCardSuccess', type: 'success' }),
  });

  return {
    downloadSelectedCards: () => mutate(),
    handlePrintButtonPress() {
      const cards = selected.flatMap(({ cards: chosen, patient }) =>
        chosen.map(({ backImageUri, cardInfo, frontImageUri }) => ({
          faces: [frontImageUri, backImageUri].filter((uri) => uri !== undefined),
          fields: cardInfo
            ? getFieldGroups(cardInfo, false)
                .flat()
                .map(({ key, value }) => [labels[key], value ?? labels.notAvailable] as const)
            : [],
          patientName: getFullName(patient),
        })),
      );
      // A failed print is only logged and shows no alert. The catch also keeps the rejection from
      // going unhandled.
      printIdCards(titles.title, cards, language).catch((error: unknown) =>
        logger.warn('The print sheet could not be opened', { error }),
      );
    },
    isDownloading: isPending,
  };
}
