import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';

import { useAnalyticsOnFocus, useFocus } from '@core/hooks';
import { MessageCenter } from '@core/models';
import { useFocusAfterRemoval } from '@ui';

import { useUpdateStatus } from '../../components/UpdateStatusWrapper';
import { type MessageCenterParamList, type MessageSummary, Screen } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';
import { MESSAGE_CENTER_TAGS } from '../../tags';
import { MessageSortOption, sortMessages } from './sortMessages';
import { useSummaries } from './useSummaries';

export function useSummary() {
  const { content, messageCenterService, navigation, setState, state, styles } = useMessageCenterContext();
  const { params } = useRoute<RouteProp<MessageCenterParamList, Screen.SUMMARY>>();
  const { loadError, loadSummary, summaries } = useSummaries();
  const updateStatus = useUpdateStatus();
  const [activeFolder, setActiveFolder] = useState(
    () => messageCenterService.getFolders()[0] ?? MessageCenter.FolderType.INBOX,
  );
  const [sortOption, setSortOption] = useState(MessageSortOption.NEWEST_FIRST);
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  useAnalyticsOnFocus({ tag: MESSAGE_CENTER_TAGS.STATES.MESSAGE_SUMMARY });

  const dismissBanner = () => navigation.setParams({ banner: undefined });
  useFocus(() => undefined, dismissBanner);

  const { lateOutcome } = state;
  useFocus(
    () => {
      if (!lateOutcome) return;
      setState({ lateOutcome: undefined });
      navigation.setParams({ banner: lateOutcome });
      void loadSummary();
    },
    undefined,
    [lateOutcome],
  );

  const listed = summaries?.[activeFolder]?.messages;
  const messages = useMemo(() => sortMessages(sortOption, listed ?? []), [listed, sortOption]);

  const { emptyRef, listRef } = useFocusAfterRemoval(messages.length, !params?.banner);

  const onMessagePress = useCallback(
    ({ flagged, isChatTranscript, origin, uid }: MessageSummary) =>
      navigation.navigate(Screen.MESSAGE_DETAIL, {
        folderType: activeFolder,
        messageSummary: { flagged, isChatTranscript, origin, uid },
      }),
    [activeFolder, navigation],
  );
  const onStatusChange = useCallback(
    (message: MessageSummary, status: MessageCenter.MessageStatus) =>
      void updateStatus(message, status).then((outcome) => (outcome === 'UPDATED' ? loadSummary() : undefined)),
    [loadSummary, updateStatus],
  );

  const canWrite = !state.memberContext.emulation;
  return {
    activeFolder,
    banner: params?.banner?.title ? params.banner : undefined,
    content: content.summary,
    dismissBanner,
    drawer: {
      activeFolder,
      onFolderSelect(folder: MessageCenter.FolderType) {
        setActiveFolder(folder);
        setIsDrawerVisible(false);
        dismissBanner();
      },
      onOptionSelect(option: MessageSortOption) {
        setSortOption(option);
        setIsDrawerVisible(false);
      },
      onRequestClose: () => setIsDrawerVisible(false),
      selectedOption: sortOption,
      visible: isDrawerVisible,
    },
    isFolderEmpty: listed?.length === 0,
    loadError,
    messages,
    onComposePress: canWrite ? () => navigation.navigate(Screen.COMPOSE_MESSAGE) : undefined,
    onGrievancePress: messageCenterService.supports.grievances
      ? () => navigation.navigate(Screen.GRIEVANCE_APPEAL_OVERVIEW)
      : undefined,
    onMessagePress,
    onRetryPress: () => void loadSummary(),
    onSortIconPress: () => setIsDrawerVisible(true),
    onStatusChange,
    styles,
    summaries,
    titleRef: messages.length > 0 ? listRef : emptyRef,
  };
}
