/*
 * Draws one program card as a pressable image link, with a clinic icon when the card carries a
 * `program` and a health icon otherwise. A card's own `onPress` wins; a card without one hands its
 * `program` to the caller, which can then show that clinic.
 */
import { Icon } from '@core/models';
import { Illustration, ImageLink } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { OnsiteClinicProgram } from '../../services/types';
import type { ProgramCard } from './useProgramCards';

interface ProgramLinkProps {
  card: ProgramCard;
  onOnsiteClinicCardPress: (program: OnsiteClinicProgram | undefined) => void;
  testID: string;
}

export function ProgramLink({ card, onOnsiteClinicCardPress, testID }: ProgramLinkProps) {
  const { getIconNode, styles } = useProviderFinderContext('programs');
  const { onPress, program, subtitle, title } = card;
  return (
    <ImageLink
      image={<Illustration icon={getIconNode(program ? Icon.CLINIC : Icon.HEALTH_PLUS)} width={110} />}
      onPress={onPress ?? (() => onOnsiteClinicCardPress(program))}
      styles={styles.imageLink}
      subtitle={subtitle}
      testID={testID}
      title={title}
    />
  );
}
