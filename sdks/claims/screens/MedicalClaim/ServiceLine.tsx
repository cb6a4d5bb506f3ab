import type { Ref } from 'react';
import { useWatch } from 'react-hook-form';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { InlineAlert, Tooltip } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { FormRadio } from '../../components/Form/FormChoices';
import { FormAmount, FormText } from '../../components/Form/FormText';
import { IconButton } from '../../components/Form/IconButton';
import { Section } from '../../components/Submission/Section';
import { AMOUNT_RANGE } from '../../content/submission/medicalClaim';
import { CodeField } from './CodeField';
import { ServiceDateField } from './ServiceDateField';
import { ServiceLocationField } from './ServiceLocationField';
import { testId } from './testId';
import type { MedicalClaimForm } from './useMedicalClaimForm';

interface ServiceLineProps {
  form: MedicalClaimForm;
  index: number;
  titleRef?: Ref<HostInstance>;
}

export function ServiceLine({ form, index, titleRef }: ServiceLineProps) {
  const { content, styles } = useClaimsContext('onlineClaimsSubmissionMedicalClaimInfo');
  const { control, kind } = form;
  const { labels, purchaseOrRental, tooltip } = content;
  const line = `procedure.${index}` as const;
  const [amount, place, chosen] = useWatch({
    control,
    name: [`${line}.billAmount`, `${line}.placeOfServiceCode`, `${line}.purchaseOrRental`],
  });
  const number = index + 1;
  const count = { control, keyboardType: 'number-pad' } as const;

  const deleteButton = form.lines.length > 1 && (
    <IconButton
      icon={Icon.DELETE}
      label={formatLabel(labels.deleteButton, { number })}
      onPress={() => form.onDeletePress(index)}
      testID={testId('deleteButton')}
    />
  );

  return (
    <View style={styles.claimLineContainer}>
      <Section action={deleteButton} title={formatLabel(labels.serviceLine, { number })} titleRef={titleRef}>
        <View>
          <CodeField form={form} line={index} />
          <FormText
            autoCapitalize="characters"
            control={control}
            label={labels.modifier}
            maxLength={kind.isDurableMedicalEquipment ? 8 : 11}
            name={`${line}.modifierCode`}
            testID={testId('modifierCode')}
          />
          {kind.isSpecialtyRx && (
            <>
              <FormText
                {...count}
                label={labels.nationalDrugCode}
                labelAccessory={<Tooltip {...tooltip.nationalDrugCode} />}
                maxLength={15}
                name={`${line}.nationalDrugCode`}
                placeholder={labels.nationalDrugCode}
                testID={testId('nationalDrugCode')}
              />
              <FormText
                {...count}
                label={labels.supplyUnit}
                maxLength={13}
                name={`${line}.unitOfOccurance`}
                placeholder={labels.supplyUnit}
                testID={testId('unitOfOccurance')}
              />
            </>
          )}
          <ServiceDateField
            form={form}
            futureDateError={content.serviceDateError}
            label={kind.isDurableMedicalEquipment ? labels.dateOfPurchase : labels.dateService}
            name={`${line}.fromDate`}
          />
          <FormAmount
            control={control}
            label={labels.amount}
            labelAccessory={<Tooltip {...tooltip.billAmount} />}
            name={`${line}.billAmount`}
            onChangeText={form.updateTotal}
            placeholder={labels.amount}
            testID={testId('amountInput')}
          />
          {Number(amount) > AMOUNT_RANGE && (
            <InlineAlert styles={{ container: styles.inlineAlert }}>{content.totalAmountInfo}</InlineAlert>
          )}
          <ServiceLocationField code={place} onChange={(code) => form.setPlaceOfService(index, code)} />
          {!kind.isSpecialtyRx && (
            <FormText
              {...count}
              label={labels.numberOfSession}
              labelAccessory={<Tooltip {...tooltip.numberOfSession} />}
              maxLength={2}
              name={`${line}.unitOfOccurance`}
              placeholder={labels.numberOfSession}
              testID={testId('numberOfSessionInput')}
            />
          )}
          {kind.isDurableMedicalEquipment && (
            <FormRadio
              caption={
                !purchaseOrRental.options.some(({ value }) => value === chosen) && (
                  <InlineAlert networkRelated={false} styles={{ container: styles.choiceAlert }} type="error">
                    {content.validationErrors.purchaseOrRental}
                  </InlineAlert>
                )
              }
              control={control}
              items={purchaseOrRental.options}
              label={purchaseOrRental.name}
              name={`${line}.purchaseOrRental`}
            />
          )}
        </View>
      </Section>
    </View>
  );
}
