import { type RouteProp, useRoute } from '@react-navigation/native';

import type { MessageCenterParamList, Screen } from '../../contract';
import { ComposeForm } from './ComposeForm';

export function ComposeMessage() {
  const { categoryId, messageId, subcategoryId } =
    useRoute<RouteProp<MessageCenterParamList, Screen.COMPOSE_MESSAGE>>().params ?? {};
  // A link to another subject can arrive while the screen is open.
  return (
    <ComposeForm
      key={[categoryId, subcategoryId, messageId].join()}
      categoryId={categoryId}
      messageId={messageId}
      subcategoryId={subcategoryId}
    />
  );
}
