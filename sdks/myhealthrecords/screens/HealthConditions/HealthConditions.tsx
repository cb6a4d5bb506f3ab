import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Text } from '@ui';

import { PractitionerLink } from '../../components/Practitioner/PractitionerLink';
import { RecordDetails } from '../../components/RecordDetails';
import { RecordList } from '../../components/RecordList';
import { RowElement } from '../../components/RowElement';
import { withSubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { MedicalCondition } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

function Condition({ category, code, date, name, practitioner }: MedicalCondition) {
  const {
    content: { healthConditions: content },
    styles: { healthConditions: styles },
  } = useMyHealthRecordsContextOnly();
  return (
    <View style={styles.cardContainer} testID="myHealthRecords.condition">
      <Text h4 role="heading" style={styles.conditionTitle}>
        {name}
      </Text>
      {date ? <Text bodySmall>{date}</Text> : null}
      <PractitionerLink practitioner={practitioner} />
      {category || code ? (
        <RecordDetails date={date} label={content.details} name={name} screen={Screen.HEALTH_CONDITIONS}>
          <RowElement body={category} title={content.category} />
          <RowElement body={code} title={content.code} />
        </RecordDetails>
      ) : null}
    </View>
  );
}

export const HealthConditions = withSubcategoryTemplate(() => {
  const { myHealthRecordsService } = useMyHealthRecordsContextOnly();
  useAnalyticsOnFocus({ tag: MY_HEALTH_RECORDS_TAGS.STATES.VIEW_HEALTH_CONDITIONS });
  return (
    <RecordList
      getPage={myHealthRecordsService.getMedicalConditions}
      renderItem={(condition) => <Condition {...condition} />}
      screen={Screen.HEALTH_CONDITIONS}
    />
  );
});
