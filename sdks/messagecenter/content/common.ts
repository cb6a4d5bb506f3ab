import type { Translate } from '@core/content';
import { MessageCenter } from '@core/models';

const { FolderType, FromType } = MessageCenter;

/** By the back end's sender code. A code without an entry is shown as `customerSupport`. */
const fromType = (t: Translate): Partial<Record<string, string>> & { customerSupport: string } => ({
  customerSupport: t('Customer Support', 'Atención al cliente'),
  [FromType.ADHERANCE]: t('Pharmacy Care Team', 'Equipo de farmacia'),
  [FromType.CARE_GAPS]: t('Your Care Team', 'Su equipo de atención'),
  [FromType.CHAT_TRANSCRIPT]: t('Live Chat', 'Chat en vivo'),
  [FromType.COST_OF_SAVINGS]: t('Savings Tips', 'Consejos de ahorro'),
  [FromType.RHI]: t('Wellness Team', 'Equipo de bienestar'),
  [FromType.SMART_REWARD]: t('Rewards', 'Recompensas'),
});

export const commonTexts = (t: Translate) => ({
  fromType: fromType(t),
  folders: {
    [FolderType.ARCHIVED]: t('Archived', 'Archivados'),
    [FolderType.CHAT_TRANSCRIPTS]: t('Chat transcripts', 'Historial de chats'),
    [FolderType.DELETED]: t('Deleted', 'Eliminados'),
    [FolderType.IMPORTANT]: t('Important', 'Importantes'),
    [FolderType.INBOX]: t('Inbox', 'Recibidos'),
    [FolderType.SENT]: t('Sent', 'Enviados'),
    [FolderType.UNREAD]: t('Unread', 'No leídos'),
  },
});
