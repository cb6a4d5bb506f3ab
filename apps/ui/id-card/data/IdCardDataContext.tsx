import { createRequiredContext } from '@microapps/runtime';
import { HealthIdentificationCardStatus, type IdCardData } from '@models/lib/idcard';
import { type Dispatch, type ReactNode, type SetStateAction, useCallback, useMemo, useState } from 'react';

import { filterPatientsByStatus, getAllNonTransientCardIdsFromPatients, getMemberId } from './cards';

type Setter<T> = Dispatch<SetStateAction<T>>;

interface IdCardDataState {
  activeTab: HealthIdentificationCardStatus;
  idCardData: IdCardData;
  /** Tells the readers of the phone's store that it has changed. */
  incrementRefreshTrigger: () => void;
  refreshTrigger: number;
  savingOffline: boolean;
  /** Cards that are ticked one by one. */
  selectedCardIds: readonly string[];
  /** Members who are ticked with all their cards. */
  selectedCheckboxIds: readonly string[];
  selectedChipPatientIds: readonly string[] | 'all';
  setActiveTab: Setter<HealthIdentificationCardStatus>;
  setSavingOffline: Setter<boolean>;
  setSelectedCardIds: Setter<readonly string[]>;
  setSelectedCheckboxIds: Setter<readonly string[]>;
  setSelectedChipPatientIds: Setter<readonly string[] | 'all'>;
}

const [DataContext, useIdCardDataContext] = createRequiredContext<IdCardDataState>('IdCardDataContext');
export { useIdCardDataContext };

/** A member whose cover is yet to start has no tabs to choose from. */
function getFirstTab({ patient }: IdCardData): HealthIdentificationCardStatus {
  const { Active, FutureActive } = HealthIdentificationCardStatus;
  return patient.length > 0 && filterPatientsByStatus(patient, Active).length === 0 ? FutureActive : Active;
}

/** The first card, and with it its owner, where it is the only one. */
function getFirstSelection({ patient }: IdCardData, tab: HealthIdentificationCardStatus) {
  const [first] = filterPatientsByStatus(patient, tab);
  const [card, ...others] = first?.healthIdentificationCard ?? [];
  return {
    cardIds: first && getAllNonTransientCardIdsFromPatients([first]).slice(0, 1),
    memberIds: first && card && others.length === 0 ? [getMemberId(first)] : [],
  };
}

/** What a screen's components share: its cards, and what the member has chosen among them. */
export function IdCardDataContextProvider({ children, idCardData }: { children: ReactNode; idCardData: IdCardData }) {
  const [activeTab, setActiveTab] = useState(() => getFirstTab(idCardData));
  const [firstSelection] = useState(() => getFirstSelection(idCardData, activeTab));
  const [refreshTrigger, setRefreshTrigger] = useState(0);
  const [savingOffline, setSavingOffline] = useState(false);
  const [selectedCardIds, setSelectedCardIds] = useState<readonly string[]>(firstSelection.cardIds ?? []);
  const [selectedCheckboxIds, setSelectedCheckboxIds] = useState<readonly string[]>(firstSelection.memberIds);
  const [selectedChipPatientIds, setSelectedChipPatientIds] = useState<readonly string[] | 'all'>('all');
  const incrementRefreshTrigger = useCallback(() => setRefreshTrigger((count) => count + 1), []);

  const value = useMemo(
    () => ({
      activeTab,
      idCardData,
      incrementRefreshTrigger,
      refreshTrigger,
      savingOffline,
      selectedCardIds,
      selectedCheckboxIds,
      selectedChipPatientIds,
      setActiveTab,
      setSavingOffline,
      setSelectedCardIds,
      setSelectedCheckboxIds,
      setSelectedChipPatientIds,
    }),
    [
      activeTab,
      idCardData,
      incrementRefreshTrigger,
      refreshTrigger,
      savingOffline,
      selectedCardIds,
      selectedCheckboxIds,
      selectedChipPatientIds,
    ],
  );
  return <DataContext value={value}>{children}</DataContext>;
}
