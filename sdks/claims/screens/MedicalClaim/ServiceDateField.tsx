import { useWatch } from 'react-hook-form';

import { isNotFutureDate } from '@core/validators';
import { InlineAlert, Tooltip } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { FormDate } from '../../components/Form/DateField';
import { todayIso } from '../../utils/format';
import type { MedicalClaimForm } from './useMedicalClaimForm';

interface ServiceDateFieldProps {
  buttonTestID?: string;
  form: MedicalClaimForm;
  /** Said at once of a date that was read as lying ahead. */
  futureDateError: string;
  label: string;
  name: 'serviceDate' | `procedure.${number}.fromDate`;
  onDateChange?: (date: string, previous: string) => void;
  testID?: string;
}

export function ServiceDateField({ form: { control }, futureDateError, ...props }: ServiceDateFieldProps) {
  const { content, styles } = useClaimsContext('onlineClaimsSubmissionMedicalClaimInfo');
  const date = useWatch({ control, name: props.name });
  const isFutureDate = date !== '' && !isNotFutureDate(date);

  return (
    <>
      <FormDate
        {...props}
        control={control}
        labelAccessory={<Tooltip {...content.tooltip.serviceDate} />}
        maxDate={todayIso()}
      />
      {isFutureDate && (
        <InlineAlert networkRelated={false} styles={styles.futureDateAlert} type="error">
          {futureDateError}
        </InlineAlert>
      )}
    </>
  );
}
