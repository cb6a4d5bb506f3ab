import { Link } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { GeneralInfoModal } from '../../services/types';
import { generateNodeID } from '../../utils/nodes';

/** Opens the explanations that belong to a card. */
export function GeneralInfoLink({ info }: { info?: GeneralInfoModal }) {
  const { setState } = useChatbotContextOnly();
  if (!info) return null;
  return (
    <Link
      label={info.title ?? info.subTitle}
      onPress={() => setState({ modal: { id: generateNodeID(), uiBlock: info } })}
      role="button"
    />
  );
}
