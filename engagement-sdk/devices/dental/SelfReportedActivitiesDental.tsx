/*
 * Lets the member pick a day of the shown week, type how often they brushed and flossed, and send
 * it. The typed texts and the chosen day live in this component, while the week and the progress
 * of the saving come from the view model. A press on save turns the texts into numbers and hands
 * them over with the day; the fields are emptied only if the view model answers that the report
 * was accepted, so a failed one can be sent again without typing.
 */
import { BodyCopy, Button, ButtonType, H3, TextField } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { digitsOf } from '@core/format';
import { InlineAlert } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { type LocalDate, systemClock, toLocalDate } from '../data/localDates';
import { TrackActivityForWeek } from './TrackActivityForWeek';

const stretch = { stretchGuard: { flex: 0 } };

function useDentalSelfReportedActivity() {
  const [viewModel, { isSaving, saveState, week }] = useViewModel('dentalActivityTracking');
  // Starts on today. The choice outlives a change of week: it counts as no day while another week
  // is shown and is selected again on the way back.
  const [chosenDate, setDate] = useState<LocalDate>(() => toLocalDate(systemClock()));
  // Kept as text, so that an empty field can be told from a typed 0.
  const [counts, setCounts] = useState({ brush: '', floss: '' });
  const clear = () => setCounts({ brush: '', floss: '' });
  // A day of another week is out of sight, so nothing may be saved for it.
  const date = week.contains(chosenDate) ? chosenDate : undefined;
  // A day that was noted by mistake is corrected to 0.
  const hasCount = counts.brush !== '' || counts.floss !== '';
  const canSave = date !== undefined && hasCount && !isSaving && !viewModel.isEmulatedUser;
  return {
    canSave,
    clear,
    counts,
    date,
    async save() {
      // Number('') would be 0 and would overwrite the day's count, so an empty field is passed on
      // as left out.
      const given = (count: string) => (count === '' ? undefined : Number(count));
      if (date && (await viewModel.save(date, { brush: given(counts.brush), floss: given(counts.floss) }))) clear();
    },
    saveState,
    // Two characters at most, so "123" becomes "12" and no count exceeds 99, the limit of the
    // report. The other field is taken from the latest state and stays as it is.
    setCount: (kind: 'brush' | 'floss', text: string) =>
      setCounts((last) => ({ ...last, [kind]: digitsOf(text).slice(0, 2) })),
    setDate,
  };
}

/** The member notes how often they brushed and flossed on a day. */
export function SelfReportedActivitiesDental() {
  const { canSave, clear, counts, date, save, saveState, setCount, setDate } = useDentalSelfReportedActivity();
  const { deviceIntegration: labels, selfReported } = useContent();
  const { dentalTrackActivity: texts } = selfReported;
  const { dentalTab: styles } = useStyles().devices;

  return (
    <View style={styles.form}>
      <H3>{texts.header}</H3>
      <BodyCopy>{texts.description}</BodyCopy>
      <TrackActivityForWeek onSelect={setDate} selected={date} />
      {(['brush', 'floss'] as const).map((kind) => (
        <TextField
          contextMenuHidden
          inputType="number-pad"
          key={kind}
          onChangeText={(text) => setCount(kind, text)}
          testID={`engagement.dental.${kind}`}
          title={labels[`${kind}Caption`]}
          value={counts[kind]}
        />
      ))}
      {saveState && (
        <InlineAlert type={saveState === 'saved' ? 'success' : 'error'}>
          {saveState === 'saved' ? texts.saved : texts.saveFailed}
        </InlineAlert>
      )}
      <View style={styles.buttons}>
        <Button
          buttonText={texts.cancel}
          onPress={clear}
          styleOverrides={stretch}
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
        <Button
          buttonText={texts.save}
          onPress={() => void save()}
          styleOverrides={stretch}
          testID="engagement.dental.save"
          type={canSave ? ButtonType.SMALL_PRIMARY_ACTIVE : ButtonType.SMALL_PRIMARY_INACTIVE}
        />
      </View>
    </View>
  );
}
