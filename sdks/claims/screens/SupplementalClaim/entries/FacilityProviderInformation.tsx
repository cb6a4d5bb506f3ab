/*
 * Lists the entries that were added, each with a button to remove it, and offers a link to add
 * another while there is room. Providers and facilities share it: their hooks turn an entry into
 * labelled rows, so nothing here depends on the kind of entry.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useClaimsContextOnly, useClaimsContext } from '../../../ClaimsContext';
import { IconButton } from '../../../components/Form/IconButton';

/**
 * With two entries the link still shows; with the third, both link and disclaimer disappear. The
 * claim schema has no such maximum.
 */
const MAX_FIELDS = 3;

interface Entry {
  id: string;
  /** The first row names the entry. */
  rows: { label: string; value: string }[];
}

function DismissableForm({ fields, onDismiss }: { fields: Entry['rows']; onDismiss: () => void }) {
  const { content, styles } = useClaimsContextOnly();
  // Takes the name from the first row before empty rows are filtered out. Rows without a value,
  // such as a skipped optional one, are not drawn. Labels act as keys, so they must differ within
  // an entry.
  const label = formatLabel(content.onlineSupplementalClaim.removeEntry, { name: fields[0]?.value });
  return (
    <View style={styles.dismissableForm.container}>
      <View style={styles.dismissableForm.fieldsContainer}>
        {fields
          .filter(({ value }) => value)
          .map((field) => (
            <View key={field.label}>
              <Text h5>{field.label}</Text>
              <Text bodySmall>{field.value}</Text>
            </View>
          ))}
      </View>
      <IconButton icon={Icon.DELETE} label={label} onPress={onDismiss} />
    </View>
  );
}

interface FacilityProviderInformationProps {
  baseTestID: string;
  disclaimer: string;
  facilityProviderFields: Entry[];
  linkText: string;
  onAddPress: () => void;
  onDismiss: (index: number) => void;
}

export function FacilityProviderInformation(props: FacilityProviderInformationProps) {
  // onDismiss gets the position in the list, so entries must keep the order of the form's array.
  // The id is the key because positions shift: after entry 0 is removed, the former entry 1 takes
  // its place.
  const { baseTestID, disclaimer, facilityProviderFields: entries, linkText, onAddPress, onDismiss } = props;
  const { getIconNode, styles } = useClaimsContext('facilityProviderInformation');
  return (
    <>
      {entries.map(({ id, rows }, index) => (
        <View key={id} style={styles.divider}>
          <DismissableForm fields={rows} onDismiss={() => onDismiss(index)} />
        </View>
      ))}
      {entries.length < MAX_FIELDS && (
        <View style={styles.textContainer}>
          <Text bodySmall style={styles.disclaimer} testID={`${baseTestID}.disclaimer`}>
            {disclaimer}
          </Text>
          <Link icon={getIconNode(Icon.PLUS)} label={linkText} onPress={onAddPress} testID={`${baseTestID}.addLink`} />
        </View>
      )}
    </>
  );
}
