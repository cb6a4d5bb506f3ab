import { Icon, MessageCenter } from '@core/models';

import { useMessageCenterContextOnly } from '../MessageCenterContext';

const { FolderType, MessageStatus } = MessageCenter;

const ACTIONS = {
  archive: { iconName: Icon.ARCHIVED, status: MessageStatus.ARCHIVED },
  delete: { iconName: Icon.TRASH, status: MessageStatus.DELETED },
  flag: { iconName: Icon.STAR, status: MessageStatus.FLAG },
  inbox: { iconName: Icon.MESSAGE, status: MessageStatus.INBOX },
  unflag: { iconName: Icon.FILLED_STAR, status: MessageStatus.UNFLAG },
};

type ActionName = keyof typeof ACTIONS;

export interface MessageAction {
  iconName: Icon;
  name: ActionName;
  status: MessageCenter.MessageStatus;
  title: string;
}

const actionsOfFolder: Record<MessageCenter.FolderType, ActionName[]> = {
  [FolderType.ARCHIVED]: ['inbox', 'flag', 'delete'],
  [FolderType.CHAT_TRANSCRIPTS]: ['delete'],
  [FolderType.DELETED]: ['inbox'],
  [FolderType.IMPORTANT]: ['flag', 'delete'],
  [FolderType.INBOX]: ['archive', 'flag', 'delete'],
  [FolderType.SENT]: ['delete'],
  [FolderType.UNREAD]: ['archive', 'flag', 'delete'],
};

/** An action is offered only where the member has the folder that it leads to. */
const folderOfAction: Partial<Record<ActionName, MessageCenter.FolderType>> = {
  archive: FolderType.ARCHIVED,
  flag: FolderType.IMPORTANT,
};

/** What can be done with a message of a folder. A representative can change nothing. */
export function useMessageActions(folder: MessageCenter.FolderType, isFlagged: boolean): MessageAction[] {
  const { content, messageCenterService, state } = useMessageCenterContextOnly();
  if (state.memberContext.emulation) return [];

  const folders = messageCenterService.getFolders();
  return actionsOfFolder[folder]
    .filter((name) => !folderOfAction[name] || folders.includes(folderOfAction[name]))
    .map((name) => (name === 'flag' && isFlagged ? 'unflag' : name))
    .map((name) => ({ ...ACTIONS[name], name, title: content.actions[name] }));
}
