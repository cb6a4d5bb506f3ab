import { EmptyState, ScrollView } from '@ui';

import { OnsiteClinicsProgramDrawer } from '../../components/Programs/OnsiteClinicsProgramDrawer';
import { ProgramLink } from '../../components/Programs/ProgramLink';
import { useProgramCards } from '../../components/Programs/useProgramCards';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function ViewAllPrograms() {
  const { content } = useProviderFinderContext('viewAllPrograms');
  const { onOnsiteClinicCardPress, onOnsiteClinicDrawerClose, onsiteClinicProgram, programCards } = useProgramCards();
  return (
    <>
      <ScrollView>
        {programCards.length === 0 && <EmptyState title={content.noPrograms} />}
        {programCards.map((card, index) => (
          <ProgramLink
            key={card.title}
            card={card}
            onOnsiteClinicCardPress={onOnsiteClinicCardPress}
            testID={`programCard-${index}`}
          />
        ))}
      </ScrollView>
      <OnsiteClinicsProgramDrawer onRequestClose={onOnsiteClinicDrawerClose} program={onsiteClinicProgram} />
    </>
  );
}
