import { filterPatientsByStatus } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { toMemberChips } from '../data/toMemberChips';
import { ChipRow } from './ChipRow';

export function PatientChipSelector() {
  const { activeTab, idCardData, selectedChipPatientIds, setSelectedChipPatientIds } = useIdCardDataContext();
  const chips = toMemberChips(filterPatientsByStatus(idCardData.patient, activeTab));
  if (chips.length < 2) return null;

  const toggle = (id: string) =>
    setSelectedChipPatientIds((current) => {
      if (id === 'all' || current === 'all') return id === 'all' ? 'all' : [id];
      const next = current.includes(id) ? current.filter((other) => other !== id) : [...current, id];
      return next.length > 0 ? next : 'all';
    });
  return (
    <ChipRow
      chips={chips}
      componentKey="patientChipSelector"
      onSelect={toggle}
      role="checkbox"
      selectedIds={selectedChipPatientIds}
      showAllChip
    />
  );
}
