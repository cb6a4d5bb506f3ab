/*
 * Lets the user narrow the landing page to some members of the family. Chips come from the
 * patients kept for the active tab, and a press writes to the shared card data, from which
 * useIdCardList picks its entries.
 */
import { filterPatientsByStatus } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { toMemberChipItems } from '../data/toMemberChipItems';
import { MemberChipSelector } from './MemberChipSelector';

export function PatientChipSelector() {
  const { activeTab, idCardData, selectedChipPatientIds, setSelectedChipPatientIds } = useIdCardDataContext();
  const chips = toMemberChipItems(filterPatientsByStatus(idCardData.patient, activeTab));
  // With a single member there is nothing to choose between.
  if (chips.length < 2) return null;

  const toggle = (id: string) =>
    setSelectedChipPatientIds((current) => {
      // From 'all', a press on A gives ['A'], and then B gives ['A', 'B'].
      if (id === 'all' || current === 'all') return id === 'all' ? 'all' : [id];
      const next = current.includes(id) ? current.filter((other) => other !== id) : [...current, id];
      // Unticking the last member falls back to 'all', so this toggle never stores an empty list.
      return next.length > 0 ? next : 'all';
    });
  return (
    <MemberChipSelector
      chips={chips}
      componentKey="patientChipSelector"
      onSelect={toggle}
      role="checkbox"
      rowId="patient-chip-selector"
      selectedIds={selectedChipPatientIds}
      showAllChip
    />
  );
}
