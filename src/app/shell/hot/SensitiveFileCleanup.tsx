/*
 * Ties the life of a member's files to touches and to member changes. The view sees touches in the
 * capture phase, before its children do, and the effects set the download rule and subscribe to
 * the lifecycle.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { cleanupDocumentsDirectory, keepDownloads, removeMemberFiles } from '@core/files';
import { onMemberChange } from '@core/lifecycle';
import { giveUpWaitingScreens, noteTouch } from '@platform/windows';

import { useTavrinContext } from '../../state';

function onTouch(): boolean {
  // Not awaited, so a touch does not wait for the deletion.
  void cleanupDocumentsDirectory();
  return noteTouch();
}

/** A previewed document is deleted at the first touch back in the app, and every file of a member with them. */
export function SensitiveFileCleanup({ children }: { children: ReactNode }) {
  const { emulation } = useTavrinContext().appState.memberContext;
  useEffect(() => keepDownloads(!emulation), [emulation]);
  useEffect(
    () =>
      onMemberChange(() => {
        // Waiting screens are given up before the files go, and the removal is returned so that
        // its outcome reaches the caller.
        giveUpWaitingScreens();
        return removeMemberFiles();
      }),
    [],
  );
  return (
    <View
      collapsable={false}
      onMoveShouldSetResponderCapture={onTouch}
      onStartShouldSetResponderCapture={onTouch}
      style={styles.container}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
