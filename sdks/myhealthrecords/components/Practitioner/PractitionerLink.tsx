/*
 * Renders a practitioner's name as a button-like link and keeps the open state of the drawer with
 * the contact details that belongs to it.
 */
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Link } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { Practitioner } from '../../services/types';
import { PractitionerInfo } from './PractitionerInfo';

/** The name of whoever treated the member, which opens how to reach them. */
export function PractitionerLink({ practitioner }: { practitioner?: Practitioner }) {
  const { content, getIconNode } = useMyHealthRecordsContextOnly();
  const [isOpen, setOpen] = useState(false);
  // An empty name falls back to the specialty too, the same choice the drawer makes for its title,
  // so both read alike.
  const name = practitioner?.name || practitioner?.specialty;
  // Without either text there is nothing to press, so nothing is drawn. The return comes after the
  // hooks, which must run on each render.
  if (!practitioner || !name) return null;

  return (
    <>
      <Link
        accessibilityLabel={formatLabel(content.practitionerInfo.open, { name })}
        icon={getIconNode(Icon.MEDICAL_DOCTOR)}
        label={name}
        onPress={() => setOpen(true)}
        role="button"
        small
        testID="myHealthRecords.practitioner"
      />
      <PractitionerInfo isOpen={isOpen} onRequestClose={() => setOpen(false)} practitioner={practitioner} />
    </>
  );
}
