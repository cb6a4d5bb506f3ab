/*
 * Lets the member enter one or more test brands, each from a list or as free text. The rows are a
 * field array named `testBrands` in the receipt form: `fields` gives their number and keys, and
 * the watched values tell which brand each row now holds. A row set to the other brand gets a text
 * field as well. Adding and removing rows goes through the field array, so the form is changed
 * directly.
 */
import { type Control, useFieldArray, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { Link, Tooltip, useLastRow } from '@ui';
import { FormSelect } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormText } from '../../components/Form/FormText';
import { IconButton } from '../../components/Form/IconButton';
import { NO_BRAND, OTHER_BRAND, type ReceiptValues, TEST_BRANDS } from './receiptForm';

export function TestBrands({ control }: { control: Control<ReceiptValues, unknown> }) {
  const { content, getIconNode, styles } = useClaimsContextOnly();
  const { labels, placeholder, tooltip } = content.onlineClaimsSubmissionCovidReceipt;
  const { append, fields, remove } = useFieldArray({ control, name: 'testBrands' });
  const lastBrand = useLastRow(fields.length);
  // `fields` does not follow what is chosen inside a row, so the current brand has to be watched
  // for the text field to appear.
  const brands = useWatch({ control, name: 'testBrands' });
  // The label of the last item is translated but its value is not, because validation and
  // `withReceipt` compare it with `OTHER_BRAND`.
  const items = [
    ...TEST_BRANDS.map((name) => ({ label: name, value: name })),
    { label: labels.otherBrand, value: OTHER_BRAND },
  ];

  return (
    <>
      {fields.map(({ id }, index) => {
        // Rows are numbered only when there are several: one row has the plain label, two rows end
        // in 1 and 2.
        const label = fields.length > 1 ? `${labels.testBrandName} ${index + 1}` : labels.testBrandName;
        const removeButton = (
          <IconButton
            icon={Icon.DELETE}
            label={formatLabel(labels.removeBrand, { label })}
            onPress={() => remove(index)}
          />
        );
        // The key is the field array's id and not the index, so that removing a middle row does
        // not hand its inputs to the next one. The first row shows a tooltip in place of the
        // remove button, which keeps at least one row in the form. Text typed for another brand
        // does no harm after a listed one is chosen, as it is then ignored.
        return (
          <FocusTarget key={id} ref={index === fields.length - 1 ? lastBrand : undefined}>
            <FormSelect
              control={control}
              items={items}
              label={label}
              labelAccessory={index === 0 ? <Tooltip {...tooltip.testBrandName} /> : removeButton}
              name={`testBrands.${index}.covidVaccineBrand`}
              placeholder={placeholder.testBrandName}
              testID={`claims.onlineClaimCovidClaimReceipt.testBrandName${index + 1}`}
            />
            {brands[index]?.covidVaccineBrand === OTHER_BRAND && (
              <FormText
                control={control}
                label={labels.enterOtherBrand}
                name={`testBrands.${index}.otherBrand`}
                testID={`claims.onlineClaimCovidClaimReceipt.testBrandTextBox ${index + 1}`}
              />
            )}
          </FocusTarget>
        );
      })}
      <View style={styles.onlineClaimCovidClaimReceipt.addBrand}>
        <Link
          icon={getIconNode(Icon.PLUS)}
          label={labels.addBrand}
          onPress={() => append(NO_BRAND, { shouldFocus: false })}
        />
      </View>
    </>
  );
}
