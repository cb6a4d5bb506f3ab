/*
 * Shows the note on supporting documents above the file picker. The files are not form values:
 * they come in as `attachments` from the owner, which also submits them.
 */
import { Text } from '@ui';

import { useClaimsContext } from '../../../ClaimsContext';
import { AttachFile } from '../../../components/Attachments/AttachFile';
import type { Attachments } from '../../../components/Attachments/useAttachments';

export function SupportingDocuments({ attachments }: { attachments: Attachments }) {
  const { content, styles } = useClaimsContext('onlineSupplementalClaim');
  return (
    <>
      <Text bodySmall style={styles.note}>
        {content.supportingDocuments}
      </Text>
      <AttachFile attachments={attachments} />
    </>
  );
}
