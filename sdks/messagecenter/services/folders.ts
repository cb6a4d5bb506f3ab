/*
 * Lists the message folders that the member's feature flags allow, in one fixed order.
 */
import type { Features } from '@core/features';
import { MessageCenter } from '@core/models';

import { MessageCenterFeatures } from '../contract';

const { FolderType } = MessageCenter;

/** The flag that offers each folder, in the order in which the folders are listed. */
const folderToFeatureMap = new Map([
  [FolderType.INBOX, MessageCenterFeatures.INBOX],
  [FolderType.IMPORTANT, MessageCenterFeatures.MESSAGE_CENTER_IMPORTANT],
  [FolderType.SENT, MessageCenterFeatures.SENT],
  [FolderType.ARCHIVED, MessageCenterFeatures.ARCHIVED],
  [FolderType.CHAT_TRANSCRIPTS, MessageCenterFeatures.CHAT_TRANSCRIPT],
  [FolderType.DELETED, MessageCenterFeatures.DELETED],
]);

export function getEnabledFolders(features: Features<MessageCenterFeatures>): MessageCenter.FolderType[] {
  // A Map yields its entries in the order of insertion and the filter keeps that order: with only
  // SENT and INBOX on, the result is INBOX, SENT. With no flag on it is empty.
  return [...folderToFeatureMap].filter(([, flag]) => features.isEnabled(flag)).map(([folder]) => folder);
}
