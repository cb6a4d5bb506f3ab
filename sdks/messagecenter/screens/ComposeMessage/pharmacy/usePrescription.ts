import { useState } from 'react';

import type { DrugSuggestion } from '@sdks/pharmacy/contract';

/** The drug that a question is about. It counts as chosen only from a suggestion, and until the member types again. */
export function usePrescription() {
  const [{ prescription, prescriptionDetails }, setChoice] = useState<{
    prescription: string;
    prescriptionDetails?: DrugSuggestion;
  }>({ prescription: '' });
  return {
    handlePrescriptionChange: (text: string) => setChoice({ prescription: text }),
    onSuggestionPress: (suggestion: DrugSuggestion) =>
      setChoice({ prescription: suggestion.text, prescriptionDetails: suggestion }),
    prescription,
    prescriptionDetails,
  };
}

export type Prescription = ReturnType<typeof usePrescription>;
