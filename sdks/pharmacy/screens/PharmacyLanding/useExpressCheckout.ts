/*
 * Loads the prescriptions, flattens them into rows for display and tracks which rows are ticked.
 * The review handler is rebuilt on each render from the current selection.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import type { AllPrescriptions } from '../../services/types';

/**
 * Each prescription detail becomes one row and copies the values of its parents, so two details in
 * one group share `fulfilledBy`.
 */
function toRows(allPrescriptions: AllPrescriptions) {
  return allPrescriptions.flatMap(({ memberPrescriptions: [{ dateOfBirth, patientName, prescriptions }] }) =>
    prescriptions.flatMap(({ fulfilledBy, prescriptionDetails }) =>
      prescriptionDetails.map(({ drug: { detail } }) => ({
        drugName: detail.name,
        fulfilledBy,
        patient: `${patientName} ${dateOfBirth}`.trim(),
        refillsLeft: detail.refillInformation.refillsLeft,
      })),
    ),
  );
}

/**
 * Inferred from `toRows`, so a field added there reaches `PrescriptionData` without a second
 * declaration.
 */
export type PrescriptionRow = ReturnType<typeof toRows>[number];

export function useExpressCheckout() {
  const { pharmacyService } = usePharmacyContext();
  const linkTo = usePharmacyLinks();
  const [readPrescriptions] = useAsyncResource(pharmacyService.getPharmacyPrescriptions);
  const [selected, setSelected] = useState<number[]>([]);
  const rows = toRows(readPrescriptions());
  // Filters the rows, not the selection, so names keep list order: ticking row 2 and then row 0
  // sends row 0's drug first.
  const drugs = rows.filter((_row, index) => selected.includes(index)).map(({ drugName }) => drugName);

  return {
    onReviewOrder: linkTo(AppUrl.REVIEW_ORDER, { drugs: drugs.join(',') }),
    onToggle: (index: number) =>
      setSelected(selected.includes(index) ? selected.filter((other) => other !== index) : [...selected, index]),
    rows,
    selected,
  };
}
