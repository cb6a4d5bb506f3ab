import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { renderIcon, Text } from '@ui';

import { RecordList } from '../../components/RecordList';
import { withSubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { Immunization } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

function ImmunizationItem({ name, occurenceDate }: Immunization) {
  const {
    content,
    getIcon,
    styles: { immunization: styles },
  } = useMyHealthRecordsContextOnly();
  return (
    <View style={styles.cardSection} testID="myHealthRecords.immunization">
      <View style={styles.immunizationStatusContainer}>
        {renderIcon(getIcon(Icon.CHECKED), styles.inputIcon)}
        <Text bodySmall style={styles.immunizationStatus}>
          {content.immunizations.completed}
        </Text>
      </View>
      <Text h5 role="heading" style={styles.immunizationName}>
        {name}
      </Text>
      {occurenceDate ? (
        <Text h5 style={styles.immunizationDate}>
          {occurenceDate}
        </Text>
      ) : null}
    </View>
  );
}

export const Immunizations = withSubcategoryTemplate(() => {
  const { myHealthRecordsService } = useMyHealthRecordsContextOnly();
  useAnalyticsOnFocus({ tag: MY_HEALTH_RECORDS_TAGS.STATES.VIEW_IMMUNIZATIONS_AND_VACCINATIONS });
  return (
    <RecordList
      getPage={myHealthRecordsService.getImmunizationsForMember}
      renderItem={(immunization) => <ImmunizationItem {...immunization} />}
      screen={Screen.IMMUNIZATIONS_VACCINES}
    />
  );
});
