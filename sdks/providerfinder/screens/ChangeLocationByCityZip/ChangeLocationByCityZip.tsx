/*
 * Lets the user pick a search location by typing a place, by using the device's current position
 * or by tapping a recent one. The text in the field decides what stands below it: suggestions
 * while it is non-empty, otherwise the current location button and any recent places. The hook
 * holds the query and the error, so this component keeps no state of its own.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, InlineAlert, InputScroll, Link, SearchInput, Text, Touchable } from '@ui';

import { LocationSuggestion } from '../../components/LocationSuggestion/LocationSuggestion';
import { useChangeLocationByCityZip } from './useChangeLocationByCityZip';

export function ChangeLocationByCityZip() {
  const {
    content,
    error,
    getIconNode,
    getPlaceName,
    isLocating,
    onCurrentLocationPress,
    onLocationError,
    onLocationPress,
    onQueryChange,
    query,
    recentLocations,
    styles,
    testId,
  } = useChangeLocationByCityZip();

  // One error value gives two alerts: with a retry function it is a failed lookup, shown as an
  // error with a retry link, and without one it is a notice that no place was found. The clear
  // icon goes through onQueryChange with an empty text, which also drops the error and brings the
  // recent places back. Recent places are keyed by name, so the list relies on distinct names.
  return (
    <InputScroll>
      <SearchInput
        accessoryEnd={query ? getIconNode(Icon.CANCEL, { style: styles.cancelIcon }) : null}
        accessoryEndAccessibilityLabel={content.clear}
        autoFocus
        onAccessoryEndPress={() => onQueryChange('')}
        onChangeText={onQueryChange}
        placeholder={content.placeholder}
        testID={testId('query')}
        value={query}
      />
      {error && (
        <InlineAlert accessibleChildren networkRelated={Boolean(error.retry)} type={error.retry ? 'error' : 'info'}>
          <Text>{error.retry ? content.lookupFailed : content.noPlaceFound}</Text>
          {error.retry && <Link label={content.retry} onPress={error.retry} />}
        </InlineAlert>
      )}
      {query ? (
        <LocationSuggestion onLocationError={onLocationError} onLocationLookupPress={onLocationPress} query={query} />
      ) : (
        <>
          <Button
            inverted
            loading={isLocating}
            onPress={onCurrentLocationPress}
            styles={styles.currentLocationButton}
            title={content.useMyCurrentLocation}
          />
          {recentLocations.length > 0 && (
            <View>
              <Text h5 role="heading" style={styles.recentLocationHeader}>
                {content.recentLocations}
              </Text>
              {recentLocations.map((location) => (
                <Touchable
                  key={location.name}
                  onPress={() => onLocationPress(location)}
                  style={styles.locationItemContainer}
                  testID={testId('recent')}
                >
                  <Text style={styles.locationItemText}>{getPlaceName(location)}</Text>
                </Touchable>
              ))}
            </View>
          )}
        </>
      )}
    </InputScroll>
  );
}
