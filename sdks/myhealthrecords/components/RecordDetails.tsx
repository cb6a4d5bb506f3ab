import type { ReactNode } from 'react';

import { Accordion } from '@ui';

import type { Screen } from '../contract';
import { useMyHealthRecordsContextOnly } from '../MyHealthRecordsContext';
import { trackOnExpandPress } from '../tags';

interface RecordDetailsProps {
  children: ReactNode;
  /** Tells records of the same name apart. */
  date: string;
  expanded?: boolean;
  label: string;
  name: string;
  /** Whose analytics it sends. */
  screen: Screen;
}

/** What else is known of a record of a list, once it is asked for. */
export function RecordDetails({ children, date, expanded, label, name, screen }: RecordDetailsProps) {
  const { metrics } = useMyHealthRecordsContextOnly();
  return (
    <Accordion
      accessibilityLabel={[`${name} ${label}`, date].filter(Boolean).join(', ')}
      expanded={expanded}
      label={label}
      onVisibilityToggle={(isExpanded) => trackOnExpandPress(isExpanded, metrics, screen)}
      singleLine
    >
      {children}
    </Accordion>
  );
}
