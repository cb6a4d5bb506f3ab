import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { Button, Link, PageAlert, ScreenLoading, useHasLargeText } from '@ui';

import type { MessageSummary } from '../../contract';
import { GrievancesAppealsSuccess } from './GrievancesAppealsSuccess';
import { LoadNotice } from './LoadNotice';
import { Message } from './Message';
import { MessageActionsDrawer } from './MessageActionsDrawer';
import { NoMessages } from './NoMessages';
import { SummaryDrawer } from './SummaryDrawer';
import { SummaryHeader } from './SummaryHeader';
import { useSummary } from './useSummary';

export function Summary() {
  const {
    activeFolder,
    banner,
    content,
    dismissBanner,
    drawer,
    isFolderEmpty,
    loadError,
    messages,
    onComposePress,
    onGrievancePress,
    onMessagePress,
    onRetryPress,
    onSortIconPress,
    onStatusChange,
    styles,
    summaries,
    titleRef,
  } = useSummary();
  const [actionsOf, setActionsOf] = useState<MessageSummary>();
  const hasLargeText = useHasLargeText();

  if (loadError) return <LoadNotice loadError={loadError} onRetryPress={onRetryPress} />;
  if (!summaries) return <ScreenLoading />;

  const actions = onComposePress && (
    <View style={hasLargeText ? styles.summary.listedActions : styles.summary.footer}>
      <Button onPress={onComposePress} title={content.compose} />
      {onGrievancePress && (
        <View style={styles.summary.footerLink}>
          <Link label={content.fileGrievance} onPress={onGrievancePress} />
        </View>
      )}
    </View>
  );

  return (
    <View style={styles.page.container}>
      {banner && (
        <PageAlert body={banner.body} onDismiss={dismissBanner} title={banner.title} type={banner.alertType} />
      )}
      <SummaryHeader activeInbox={activeFolder} onSortIconPress={onSortIconPress} titleRef={titleRef} />
      <FlatList
        // Another folder or order starts at the top.
        key={`${activeFolder} ${drawer.selectedOption}`}
        data={messages}
        keyExtractor={({ uid }) => uid}
        ListEmptyComponent={
          isFolderEmpty ? (
            <NoMessages showCheckFolders={Object.values(summaries).some(({ count }) => count > 0)} />
          ) : undefined
        }
        // At large text they would leave little room for the messages, and so scroll with them.
        ListHeaderComponent={hasLargeText ? actions : undefined}
        renderItem={({ item }) => (
          <Message
            folder={activeFolder}
            message={item}
            onMorePress={setActionsOf}
            onPress={onMessagePress}
            onStatusChange={onStatusChange}
          />
        )}
        testID="messagecenter.messageSummary.list"
        windowSize={5}
      />
      {!hasLargeText && actions}
      <SummaryDrawer {...drawer} summaries={summaries} />
      <MessageActionsDrawer
        folder={activeFolder}
        message={actionsOf}
        onClose={() => setActionsOf(undefined)}
        onStatusChange={onStatusChange}
      />
      <GrievancesAppealsSuccess />
    </View>
  );
}
