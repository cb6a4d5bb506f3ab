/*
 * Shows the download drawer as two levels of one modal: the form with its submit button, and a
 * date picker beneath it. The form state lives in useDownloadRecords and is handed down to the
 * first level, while the second only sends a picked date back through onDateChange. The order of
 * the levels matters, because LevelChange addresses them by index.
 */
import { LevelTwoModal } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { DatePickerContainer } from './DatePickerContainer';
import { DownloadRecordsContainer } from './DownloadRecordsContainer';
import { type DownloadDrawerProps, useDownloadRecords } from './useDownloadRecords';

/** Asks which records of which period to download, with the choice of a date on a level of its own. */
export function DownloadRecords({ onDrawerClose, visible }: DownloadDrawerProps & { visible: boolean }) {
  const { downloadRecords: texts, shared } = useMyHealthRecordsContextOnly().content;
  // The hook gets onDrawerClose too, as a download closes the drawer itself besides the modal's
  // own close request.
  const { canDownload, form, isDownloading, onDateChange, onDownloadRecordsPress } = useDownloadRecords({
    onDrawerClose,
  });

  return (
    <LevelTwoModal
      levels={[
        {
          buttons: [
            {
              disabled: !canDownload,
              loading: isDownloading,
              onPress: onDownloadRecordsPress,
              testID: 'myHealthRecords.download.submit',
              title: texts.download,
            },
          ],
          render: () => <DownloadRecordsContainer {...form} />,
          title: texts.downloadRecords,
        },
        {
          render: () => <DatePickerContainer onDateSelectionSubmit={onDateChange} />,
          title: shared.datePicker.pickDate,
        },
      ]}
      onRequestClose={onDrawerClose}
      visible={visible}
    />
  );
}
