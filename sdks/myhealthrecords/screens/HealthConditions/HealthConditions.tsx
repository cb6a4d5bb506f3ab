import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Accordion, Text } from '@ui';

import { PractitionerLink } from '../../components/Practitioner/PractitionerLink';
import { RecordList } from '../../components/RecordList';
import { RowElement } from '../../components/RowElement';
import { withSubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { MedicalCondition } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS, trackOnExpandPress } from '../../tags';

function Condition({ category, code, date, name, practitioner }: MedicalCondition) {
  const {
    content: { healthConditions: content },
    metrics,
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
        <Accordion
          accessibilityLabel={`${name} ${content.details}`}
          label={content.details}
          onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, Screen.HEALTH_CONDITIONS)}
          singleLine
        >
          <RowElement body={category} title={content.category} />
          <RowElement body={code} title={content.code} />
        </Accordion>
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
