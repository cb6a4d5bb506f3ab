/*
 * Lists the feature flags with a search field, a switch for each and a marker on those that are
 * overridden. Only the search text is local; switches and markers report to the caller and wait
 * for new props.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { KeyboardAwareScrollView } from '@platform/keyboard';
import { Field, SubsectionHeader, Text, TextInput, ToggleOption, Touchable } from '@ui';

import { type DebugState, type FlagChanges, useDebugContextOnly } from '../../DebugContext';

interface FeatureFlagsProps {
  /** What scrolls above the flags. There are hundreds of them, so their list has to be the screen's scroll view. */
  children?: ReactNode;
  featureFlags: DebugState['featureFlags'];
  overrides: ReadonlySet<string>;
  updateFeatureFlags: (changes: FlagChanges) => void;
}

export function FeatureFlags({ children, featureFlags, overrides, updateFeatureFlags }: FeatureFlagsProps) {
  const { content, getIcon, styles: sheets } = useDebugContextOnly();
  // Only the search text is put in upper case, so flag names are expected to be in capitals:
  // "care" finds `NEW_CARE_CARD`.
  const [search, setSearch] = useState('');
  const styles = sheets.debug;
  const texts = content.featureFlags;

  // Passed to the list as an element, so typing updates the field in place; a component made anew
  // on each render would lose the focus after one letter.
  const header = (
    <>
      {children}
      <SubsectionHeader title={texts.title} />
      <View style={styles.section}>
        <Field label={texts.search} styles={{ container: styles.search }}>
          <TextInput
            autoCorrect={false}
            onChangeText={setSearch}
            selectTextOnFocus
            spellCheck={false}
            testID="debug.featureFlags.searchInput"
            value={search}
          />
        </Field>
      </View>
    </>
  );

  // A switch sends an explicit true or false for its own flag, while the marker sends `enabled:
  // undefined` to lift the override. Rows are keyed by name, so they keep their identity as the
  // search narrows, but the test ids count positions in the filtered list: `switch-0` is the first
  // match. The custom scroll view has to receive the list's props, since the list does its
  // scrolling through them.
  return (
    <FlatList
      ListEmptyComponent={<Text style={styles.section}>{texts.empty}</Text>}
      ListHeaderComponent={header}
      data={Object.entries(featureFlags).filter(([name]) => name.includes(search.toUpperCase()))}
      keyExtractor={([name]) => name}
      keyboardShouldPersistTaps="handled"
      renderItem={({ index, item: [name, { enabled }] }) => (
        <View style={styles.featureFlagRow}>
          {overrides.has(name) && (
            <Touchable
              aria-label={formatLabel(texts.removeOverride, { name })}
              onPress={() => updateFeatureFlags({ [name]: { enabled: undefined } })}
              style={styles.overrideMarker}
            >
              {getIcon(Icon.JOB, { style: styles.overridenIcon })}
            </Touchable>
          )}
          <ToggleOption
            label={name}
            onValueChange={(isOn) => updateFeatureFlags({ [name]: { enabled: isOn } })}
            styles={{ container: styles.flagToggle, labelText: styles.flagName }}
            testID={`debug.featureFlags.switch-${index}`}
            value={enabled}
          />
        </View>
      )}
      renderScrollComponent={(props) => <KeyboardAwareScrollView {...props} />}
    />
  );
}
