import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { State } from '@core/models';
import type { Prescriber, PrescriberSearchQuery } from '@sdks/pharmacy/contract';
import { Drawer, InlineAlert, Text } from '@ui';

import { FormSelect, FormText } from '../../../components/Input/FormFields';
import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { PrescriberList } from './PrescriberList';
import { prescriberSearchValidationSchema } from './prescriberSearchValidationSchema';
import { useLookup } from './useLookup';

const STATES = Object.values(State).map((value) => ({ label: value, value }));

interface PrescriberSearchDrawerProps {
  onRequestClose: () => void;
  onSelect: (prescriber: Prescriber) => void;
  visible: boolean;
}

export function PrescriberSearchDrawer({ onSelect, ...drawer }: PrescriberSearchDrawerProps) {
  const {
    content: { prescriberSearch: texts },
    pharmacyService,
    styles,
  } = useMessageCenterContextOnly();
  const { control, handleSubmit } = useForm({
    defaultValues: { city: '', firstName: '', lastName: '', state: '', zipCode: '' },
    mode: 'all',
    resolver: zodResolver(prescriberSearchValidationSchema(texts.errors)),
  });
  const [query, setQuery] = useState<PrescriberSearchQuery>();
  const { data: result, error, isLoading } = useLookup(query, pharmacyService().searchPrescribers);

  const search = handleSubmit(({ city, state, zipCode, ...name }) =>
    setQuery(zipCode.trim() ? { ...name, zipCode } : { ...name, city: city.trim(), state }),
  );
  const button = result
    ? { inverted: true, onPress: () => setQuery(undefined), title: texts.newSearch }
    : { loading: isLoading, onPress: () => void search(), title: texts.search };

  const { labels } = texts;
  return (
    <Drawer {...drawer} buttons={[button]} showFullScreen title={texts.title}>
      {error ? <InlineAlert type="error">{texts.failed}</InlineAlert> : null}
      {result ? (
        <PrescriberList onSelect={onSelect} result={result} />
      ) : (
        <>
          <Text style={styles.page.section}>{texts.hint}</Text>
          <FormText control={control} label={labels.firstName} name="firstName" required />
          <FormText control={control} label={labels.lastName} name="lastName" required />
          <FormText
            control={control}
            deps={['city', 'state']}
            keyboardType="number-pad"
            label={labels.zipCode}
            maxLength={5}
            name="zipCode"
          />
          <FormText control={control} deps={['state', 'zipCode']} label={labels.city} name="city" />
          <FormSelect control={control} deps={['zipCode']} items={STATES} label={labels.state} name="state" />
        </>
      )}
    </Drawer>
  );
}
