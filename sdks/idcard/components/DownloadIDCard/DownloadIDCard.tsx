/*
 * Renders the control that saves or removes the active card, as a button or a link, together with
 * the dialogs it may open. useDownloadIDCard decides what a press leads to and holds the state of
 * the removal question; this component holds only whether the save drawer is open. A choice made
 * in that drawer runs through useSaveOffline.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { Button, Drawer, Link, Popup, Text, usePageAlert } from '@ui';

import { useRequestedAction } from '../../hooks/useRequestedAction';
import { useSaveOffline } from '../../hooks/useSaveOffline';
import { useIDCardContext } from '../../IDCardContext';
import { handleDownloadAllIdcards, handleDownloadIDCard } from '../../services/offline/download';
import { OfflineIdCardConfirmation } from './OfflineIdCardConfirmation';
import { useDownloadIDCard } from './useDownloadIDCard';

/** Saves the card shown to the device, or removes it from there. */
export function DownloadIDCard({ variant }: { variant?: 'button' }) {
  const { content, getIcon } = useIDCardContext();
  const { canSave, handleConfirmRemoveCard, handleDownloadAction, isConfirming, isSaved, onKeepCard, usesDrawers } =
    useDownloadIDCard();
  const { isSaving, save } = useSaveOffline();
  const { addAlert } = usePageAlert();
  const [isOffering, setOffering] = useState(false);

  const saveWith = async (download: typeof handleDownloadIDCard) => {
    // The drawer closes before saving starts, which leaves the control's loading state in view;
    // the success alert waits for a truthy result.
    setOffering(false);
    if (await save(download)) addAlert({ title: content.savedCard.saved, type: 'success' });
  };

  const { cancel, confirm, message, title } = content.savedCard.confirmRemove;
  const remove = { onPress: () => void handleConfirmRemoveCard(), testID: 'idCard.download.confirmRemove' };
  const control = {
    label: isSaved ? content.savedCard.remove : content.savedCard.save,
    loading: isSaving,
    // The callback runs only for an unsaved card when drawers are in use; otherwise the hook
    // alerts, asks about removal or navigates.
    onPress: () => handleDownloadAction(() => setOffering(true)),
    testID: 'idCard.download',
  };

  // Left undefined unless the card can be saved, because the same handler would ask to remove a
  // card that is already saved.
  useRequestedAction({ download: canSave ? control.onPress : undefined });

  // Both forms of the removal question treat closing like cancelling, through onKeepCard, so only
  // the confirm button deletes.
  return (
    <>
      {variant === 'button' ? (
        <Button {...control} inverted small styles={{ small: { container: { marginBottom: 0 } } }} />
      ) : (
        <Link {...control} icon={getIcon(isSaved ? Icon.TRASH : Icon.DOWNLOAD)} />
      )}
      <Drawer
        onRequestClose={() => setOffering(false)}
        title={content.idCard.viewOfflineIdCardConfirmationDrawer.title}
        visible={isOffering}
      >
        <OfflineIdCardConfirmation
          onCancel={() => setOffering(false)}
          onDownloadAllCards={() => void saveWith(handleDownloadAllIdcards)}
          onDownloadSingleCard={() => void saveWith(handleDownloadIDCard)}
        />
      </Drawer>
      {usesDrawers ? (
        <Drawer
          buttons={[
            { ...remove, title: confirm },
            { inverted: true, onPress: onKeepCard, title: cancel },
          ]}
          onRequestClose={onKeepCard}
          title={title}
          visible={isConfirming}
        >
          <Text>{message}</Text>
        </Drawer>
      ) : (
        <Popup
          buttons={[
            { onPress: onKeepCard, style: 'cancel', text: cancel },
            { ...remove, text: confirm },
          ]}
          message={message}
          onRequestClose={onKeepCard}
          title={title}
          visible={isConfirming}
        />
      )}
    </>
  );
}
