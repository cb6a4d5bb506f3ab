/*
 * Holds whether the download drawer is open, sends the analytics that go with opening and closing
 * it, and reads from the feature flags whether the member switch is rendered.
 */
import { useState } from 'react';

import { MyHealthRecordsFeatures } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

const { ACTIONS, STATES } = MY_HEALTH_RECORDS_TAGS;

export function useSubCategoryTemplate() {
  const { features, metrics } = useMyHealthRecordsContextOnly();
  const [showDownloadRecords, setShowDownloadRecords] = useState(false);

  return {
    // Passed to the floating button, whose unfolded entry calls it.
    onDownloadRecordsPress() {
      metrics.trackState(STATES.DOWNLOAD_RECORDS_MODAL);
      setShowDownloadRecords(true);
    },
    onDrawerClose() {
      metrics.trackAction(ACTIONS.DOWNLOAD_RECORD_MODAL_CLOSE_ICON);
      setShowDownloadRecords(false);
    },
    renderUserToggle: features.isEnabled(MyHealthRecordsFeatures.MULTIPLE_USERS),
    showDownloadRecords,
  };
}
