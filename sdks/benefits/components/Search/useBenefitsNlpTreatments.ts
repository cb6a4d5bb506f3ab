/*
 * Manages the confirmation step between picking a treatment and leaving for care search. The
 * chosen treatment is the single piece of state, and the popup shows exactly while one is set.
 * From the popup the member either returns to the benefit search or carries on to care search with
 * that treatment's id.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { AppUrl } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type NlpTreatment } from '../../contract';

const { ACTIONS } = BENEFITS_TAGS;

export function useBenefitsNlpTreatments(onTreatmentListDrawerClose: () => void) {
  const {
    content: { benefitNlpSearch: content },
    metrics,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  const [chosen, setChosen] = useState<NlpTreatment>();
  const closeReroRaroConfirmationPopup = () => setChosen(undefined);

  function openReroRaroConfirmationPopup(treatment: NlpTreatment) {
    metrics.trackAction(
      formatLabel(ACTIONS.BENEFITS_COVERAGE_SEARCH_PROCEDURE_LIST, { treatmentName: treatment.name }),
    );
    setChosen(treatment);
  }

  function returnToBenefitSearch() {
    metrics.trackAction(ACTIONS.FIND_CARE_AND_COSTS_RETURN_TO_BENEFITS_SEARCH);
    closeReroRaroConfirmationPopup();
    onTreatmentListDrawerClose();
  }

  function navigateToReroRaro() {
    metrics.trackAction(ACTIONS.FIND_CARE_AND_COSTS_CONTINUE);
    // Clearing the state does not change `chosen` in this call, which still holds the value from
    // its render, so the id can be used below.
    closeReroRaroConfirmationPopup();
    // With no treatment there is no procedure code to pass, so the list stays open and nothing is
    // linked.
    if (!chosen) return;
    onTreatmentListDrawerClose();
    navigationHandler.linkTo({ action: AppUrl.FIND_CARE_SEARCH, params: { procedureCode: chosen.id } });
  }

  return {
    closeReroRaroConfirmationPopup,
    content,
    navigateToReroRaro,
    openReroRaroConfirmationPopup,
    returnToBenefitSearch,
    showReroRaroConfirmationPopup: chosen !== undefined,
    styles,
  };
}
