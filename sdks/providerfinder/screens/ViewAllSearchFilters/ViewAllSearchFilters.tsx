import { Icon } from '@core/models';
import { EmptyState, InputScroll, NavigationLink, SearchInput } from '@ui';

import { FilterAffiliationType } from '../../constants';
import { useViewAllSearchFilters } from './useViewAllSearchFilters';

/** Every filter, found by its name. */
export function ViewAllSearchFilters() {
  const filters = useViewAllSearchFilters();
  const { content, filtersToShow, onAffiliationPress, searchInput, setSearchInput } = filters;
  const links = [
    ...filtersToShow.map(({ title, type }) => ({
      label: title,
      onPress: () => filters.openGroup(type),
      testID: type,
    })),
    ...(filters.showGroupAffiliations
      ? [
          {
            label: content.physicianAssociationAffiliation,
            onPress: () => onAffiliationPress(FilterAffiliationType.Group),
            testID: 'groupAffiliation',
          },
        ]
      : []),
    ...(filters.showHospitalAffiliations
      ? [
          {
            label: content.hospitalAffiliation,
            onPress: () => onAffiliationPress(FilterAffiliationType.Hospital),
            testID: 'hospitalAffiliation',
          },
        ]
      : []),
    ...(filters.showMedicalGroup
      ? [{ label: filters.medicalGroup, onPress: filters.onPrimeGroupFilterPress, testID: 'primeGroupFilter' }]
      : []),
  ];

  return (
    <InputScroll stickyHeaderIndices={[0]}>
      <SearchInput
        accessoryEnd={searchInput ? filters.getIconNode(Icon.CANCEL) : null}
        accessoryEndAccessibilityLabel={content.clear}
        onAccessoryEndPress={() => setSearchInput('')}
        onChangeText={setSearchInput}
        placeholder={content.searchFilters}
        value={searchInput}
      />
      {links.map((link) => (
        <NavigationLink key={link.testID} {...link} />
      ))}
      {links.length === 0 && <EmptyState title={content.noMatch} />}
    </InputScroll>
  );
}
