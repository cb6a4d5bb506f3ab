import { Text } from '@ui';

import { useScopedClaimsContext } from '../../../ClaimsContext';
import { AttachFile } from '../../../components/Attachments/AttachFile';
import type { Attachments } from '../../../components/Attachments/useAttachments';

export function SupportingDocuments({ attachments }: { attachments: Attachments }) {
  const { content, styles } = useScopedClaimsContext('onlineSupplementalClaim');
  return (
    <>
      <Text bodySmall style={styles.note}>
        {content.supportingDocuments}
      </Text>
      <AttachFile attachments={attachments} />
    </>
  );
}
