/*
 * Passes the form's changes to `useSaveDraftOnChange`, and shows the time of the last draft that
 * this component saved. It draws nothing before the first such save, but has to be mounted all the
 * same, because the automatic saving hangs on it.
 */
import { DateTime } from 'luxon';
import { useCallback, useState } from 'react';
import type { UseFormSubscribe } from 'react-hook-form';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { localeOf, LuxonDateFormat } from '@core/models';
import { Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { FormValues } from '../../utils/questionnaireForm';
import { useSaveDraftOnChange } from './useSaveDraftOnChange';

interface QuestionnaireHeaderProps {
  autoSaveEnabled: boolean;
  /**
   * Must reject when the draft wasn't saved, as the time shown relies on that.
   */
  onSaveDraft: () => Promise<unknown>;
  showDateTime?: boolean;
  subscribe: UseFormSubscribe<FormValues>;
  unsavedChangesRef: { current: boolean };
}

/** Saves the answers by itself, and tells when it last did. */
export function QuestionnaireHeader({
  autoSaveEnabled,
  onSaveDraft,
  showDateTime = false,
  subscribe,
  unsavedChangesRef,
}: QuestionnaireHeaderProps) {
  const { content, language, styles } = useMyHealthDashboardContext('questionnaireHeader');
  const [lastSaved, setLastSaved] = useState<DateTime>();
  const saveDraft = useCallback(async () => {
    // The time is taken after the save has succeeded. If it rejects, the next line is not reached,
    // the old time stays, and the error goes on to the caller.
    await onSaveDraft();
    setLastSaved(DateTime.now());
  }, [onSaveDraft]);
  // Has to come before the early return: hooks must run at every draw, and saving must work while
  // there is no time to show yet.
  useSaveDraftOnChange({ enabled: autoSaveEnabled, onSaveDraft: saveDraft, subscribe, unsavedChangesRef });
  if (!lastSaved) return null;

  // The long label gets date and time, with the time in capitals. The short label has one
  // placeholder, `date`, and gets the time in it.
  const time = lastSaved.setLocale(localeOf(language)).toFormat(LuxonDateFormat.H_MM_A);
  const date = lastSaved.toFormat(LuxonDateFormat.MM_DD_YYYY);
  return (
    <View style={[styles.container, showDateTime && styles.dateTimeContainer]}>
      <Text aria-live="polite" caption role="status" style={styles.lastSaved}>
        {showDateTime
          ? formatLabel(content.lastSavedWithDateTime, { date, time: time.toUpperCase() })
          : formatLabel(content.lastSaved, { date: time })}
      </Text>
    </View>
  );
}
