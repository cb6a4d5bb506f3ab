/*
 * Holds the prescriber search in a full-screen drawer that shows either the form or the results,
 * never both. `usePrescriberSearch` owns the form, the query and the one button, whose role
 * changes with the result. An error appears above the form, which stays filled in for another try.
 */
import { State } from '@core/models';
import type { Prescriber } from '@sdks/pharmacy/contract';
import { Drawer, InlineAlert, Text } from '@ui';
import { FormSelect } from '@ui/form';

import { ShortInput } from '../../../components/Input/ShortInput';
import { PrescriberList } from './PrescriberList';
import { usePrescriberSearch } from './usePrescriberSearch';

const STATES = Object.values(State).map((value) => ({ label: value, value }));

interface PrescriberSearchDrawerProps {
  onRequestClose: () => void;
  onSelect: (prescriber: Prescriber) => void;
  visible: boolean;
}

export function PrescriberSearchDrawer({ onSelect, ...drawer }: PrescriberSearchDrawerProps) {
  // The hook lives outside the drawer's content, so hiding the drawer keeps the form and the
  // results while this component stays mounted.
  const { button, control, error, result, styles, texts } = usePrescriberSearch();

  const { labels } = texts;
  // `deps` has related fields validated again on a change, since the schema ties them together:
  // entering a zip code makes an empty city acceptable, so its error must go.
  return (
    <Drawer {...drawer} buttons={[button]} showFullScreen title={texts.title}>
      {error ? <InlineAlert type="error">{texts.failed}</InlineAlert> : null}
      {result ? (
        <PrescriberList onSelect={onSelect} result={result} />
      ) : (
        <>
          <Text style={styles.page.section}>{texts.hint}</Text>
          <ShortInput control={control} label={labels.firstName} name="firstName" required />
          <ShortInput control={control} label={labels.lastName} name="lastName" required />
          <ShortInput
            control={control}
            deps={['city', 'state']}
            keyboardType="number-pad"
            label={labels.zipCode}
            maxLength={5}
            name="zipCode"
          />
          <ShortInput control={control} deps={['state', 'zipCode']} label={labels.city} name="city" />
          <FormSelect control={control} deps={['zipCode']} items={STATES} label={labels.state} name="state" />
        </>
      )}
    </Drawer>
  );
}
