/*
 * Shows the favorite results one at a time: a dropdown to choose, the history graph of the chosen
 * one, and a link to remove it. FavoritesSection reads the list and derives the selection from it
 * on each render, falling back to NoFavorites when the list is empty. Favorites wraps this in an
 * error boundary, and the graph has another of its own.
 */
import { type Ref, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, Field, Link, renderIcon, Select, Text, useFocusAfterRemoval } from '@ui';

import { LabResultTab } from '../../../contract';
import { getUserId, useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { LabPreference } from '../../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../../tags';
import { HistoricalObservationsGraph } from '../history/HistoricalObservationsGraph';
import { useCanChangeFavorites } from '../useCanChangeFavorites';

/**
 * The heading takes the ref, so that focus has a place to go once the last favorite is removed.
 */
function NoFavorites({ titleRef }: { titleRef: Ref<HostInstance> }) {
  const {
    content: {
      labResults: {
        favorites: { noFavorites: content },
      },
    },
    getIcon,
    styles: { noFavorites: styles },
  } = useMyHealthRecordsContextOnly();
  return (
    <Card center testID="myHealthRecords.noFavorites">
      {renderIcon(getIcon(Icon.LIKE), styles.icon)}
      <Text ref={titleRef} h3 role="heading" style={styles.cardText}>
        {content.cardTitle}
      </Text>
      <Text style={styles.cardText}>{content.cardDescription}</Text>
    </Card>
  );
}

interface FavoriteDropdownProps {
  favorites: LabPreference[];
  /**
   * Receives the code and not the favorite, so the section can look it up in the current list.
   */
  onSelectionChange: (code: string) => void;
  /**
   * The code of an entry in `favorites`. The section derives it from that list, which is why the
   * Select needs no placeholder.
   */
  selectedFavoriteCode: string;
  titleRef: Ref<HostInstance>;
}

function FavoriteDropdown({ favorites, onSelectionChange, selectedFavoriteCode, titleRef }: FavoriteDropdownProps) {
  const { favorites: content } = useMyHealthRecordsContextOnly().content.labResults;
  return (
    <>
      <Text ref={titleRef}>{content.helperTitle}</Text>
      <Field label={content.dropdownHelper}>
        <Select
          doneText={content.androidPickerDone}
          items={favorites.map(({ code, name }) => ({ label: name, value: code }))}
          onValueChange={onSelectionChange}
          pickerTitle={content.pickerTitle}
          placeholder={null}
          testID="myHealthRecords.favorites.select"
          value={selectedFavoriteCode}
        />
      </Field>
    </>
  );
}

function FavoritesSection() {
  const { content, getIconNode, myHealthRecordsService, state, styles, theme } = useMyHealthRecordsContextOnly();
  const userId = getUserId(state);
  const [readFavorites] = useAsyncResource(myHealthRecordsService.listPreferences, userId);
  const favorites = readFavorites();
  // Undefined until something is chosen, and then the first favorite is shown. With A, B and C in
  // the list and B chosen, removing B leaves A and C, the lookup finds nothing and A is shown. The
  // state still holds B, so B would be selected again if it came back.
  const [selectedCode, setSelectedCode] = useState<string>();
  const canChangeFavorites = useCanChangeFavorites();
  const remove = useAction(
    (favorite: LabPreference) => myHealthRecordsService.deletePreferences(favorite, userId),
    showErrorModal,
  );

  // The two refs go to places that exclude each other: `emptyRef` to the heading of the empty
  // card, `listRef` to the text over the dropdown.
  const { emptyRef, listRef } = useFocusAfterRemoval(favorites.length);

  // The chosen one may have been removed.
  const selected = favorites.find(({ code }) => code === selectedCode) ?? favorites[0];
  // Has to come after the hooks above, since the list can become empty between two renders.
  if (!selected) return <NoFavorites titleRef={emptyRef} />;

  // The boundary around the graph is keyed by code: another choice mounts it anew, so that the
  // error of one favorite doesn't stay in place of the next one's graph. The dropdown is outside
  // it and remains usable.
  const { remove: removeLabel } = content.labResults.favorites;
  return (
    <View style={styles.favoritesSection.container}>
      <FavoriteDropdown
        favorites={favorites}
        onSelectionChange={setSelectedCode}
        selectedFavoriteCode={selected.code}
        titleRef={listRef}
      />
      <theme.errorBoundary.inline key={selected.code} expectedHeight={174 * theme.scale}>
        <HistoricalObservationsGraph favorite={selected} />
      </theme.errorBoundary.inline>
      {canChangeFavorites && (
        <>
          <View style={styles.favoritesSection.horizontalLine} />
          <View style={styles.favoritesSection.removeContainer}>
            <Link
              accessibilityLabel={`${removeLabel} ${selected.name}`}
              icon={getIconNode(Icon.DISLIKE)}
              label={removeLabel}
              loading={remove.loading}
              onPress={() => void remove.run(selected)}
              role="button"
              small
              testID="myHealthRecords.favorites.remove"
            />
          </View>
        </>
      )}
    </View>
  );
}

/** The member's favorite results, each with its history. */
export function Favorites() {
  const { metrics, theme } = useMyHealthRecordsContextOnly();
  // The retry is tracked under the tag of this tab. It belongs to the outer boundary, which
  // catches what fails in the section outside the graph, such as reading the list.
  const retryTag = MY_HEALTH_RECORDS_TAGS.ACTIONS.LAB_RESULTS_TAB_ERROR_TRY_AGAIN_LINK[LabResultTab.FAVORITES];
  return (
    <View testID="myHealthRecords.favorites">
      <theme.errorBoundary.inline onReset={() => metrics.trackAction(retryTag)}>
        <FavoritesSection />
      </theme.errorBoundary.inline>
    </View>
  );
}
