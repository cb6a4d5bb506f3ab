import { Link } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { GeneralInfoModal } from '../../services/types';
import { generateNodeID } from '../../utils/nodes';

interface GeneralInfoLinkProps {
  /** What they explain, for those who can't see where the link stands. */
  about?: string;
  info?: GeneralInfoModal;
}

/** Opens the explanations that belong to a card. */
export function GeneralInfoLink({ about, info }: GeneralInfoLinkProps) {
  const { setState } = useChatbotContextOnly();
  if (!info) return null;
  const label = info.title ?? info.subTitle;
  return (
    <Link
      accessibilityLabel={[label, about].filter(Boolean).join(', ')}
      label={label}
      onPress={() => setState({ modal: { id: generateNodeID(), uiBlock: info } })}
      role="button"
    />
  );
}
