/*
 * Shows one radio group for provider types and, if the chosen type has specialties, a second one
 * below it. Choosing a type raises a flag in the hook, and the layout of the second group then
 * scrolls it into view.
 */
import { View } from 'react-native';

import { Button, Field, Radio, ScrollView } from '@ui';

import type { CodeName } from '../../services/wire';
import { useProviderAffiliationsFilter } from './useProviderAffiliationsFilter';

/**
 * The code serves as the value, so the handlers receive codes and not names.
 */
const toItems = (options: CodeName[]) => options.map(({ code, name }) => ({ label: name, value: code }));

export function ProviderAffiliationsFilter() {
  const filter = useProviderAffiliationsFilter();
  const { content, scrollViewRef, specialitiesFilterOptions, styles, testId } = filter;

  return (
    <>
      <ScrollView ref={scrollViewRef}>
        <Field label={content.providerTypeHeader}>
          <Radio
            items={toItems(filter.affiliationsFilterOptions)}
            onValueChange={filter.handleProviderTypeChange}
            value={filter.currentProviderTypeFilter}
          />
        </Field>
        {specialitiesFilterOptions.length > 0 && (
          <View
            key={filter.currentProviderTypeFilter}
            onLayout={({ nativeEvent: { layout } }) => {
              // Layout also fires when the screen opens with a type already set; the flag is false
              // then, and the list stays at its top. The key on the view mounts it anew for each
              // type, so layout fires even where the new group has the same size and place.
              if (!filter.shouldScrollToSpeciality) return;
              scrollViewRef.current?.scrollTo({ animated: true, y: layout.y });
              // Lowered at once, or any later layout, as after a rotation, would scroll again.
              filter.setShouldScrollToSpeciality(false);
            }}
          >
            <Field label={content.specialityTypeHeader}>
              <Radio
                items={toItems(specialitiesFilterOptions)}
                onValueChange={filter.setCurrentSpecialityTypeFilter}
                value={filter.currentSpecialityTypeFilter}
              />
            </Field>
          </View>
        )}
      </ScrollView>
      <View style={styles.buttonContainer}>
        <Button
          inverted
          onPress={filter.onApplyPress}
          testID={testId`affiliationsFilterApplyButton`}
          title={content.apply}
        />
      </View>
    </>
  );
}
