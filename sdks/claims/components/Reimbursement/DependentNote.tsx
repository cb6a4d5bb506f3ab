/*
 * Renders one notice as a titled section, with its texts and test ID handed in, so it reads no
 * claim state itself.
 */
import { Text } from '@ui';

import { Section } from '../Submission/Section';

interface DependentNoteProps {
  content: { dependentNotice: string; directDeposit: string };
  testID: string;
}

/** Only the subscriber chooses how claims are paid. */
export function DependentReimbursementNote({ content, testID }: DependentNoteProps) {
  return (
    <Section testID={testID} title={content.directDeposit}>
      <Text bodySmall>{content.dependentNotice}</Text>
    </Section>
  );
}
