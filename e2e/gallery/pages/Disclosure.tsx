/*
 * Shows controls that reveal or switch content: tabs, a search box with suggestions, and
 * accordions. The query state links the search parts, since typing keeps the suggestions open and
 * clearing the text both closes them and removes the clear icon. The accordions receive no state
 * from here; they all wrap the same paragraph.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  Accordion,
  AccordionIfNeeded,
  CollapseIcon,
  ExpandableArea,
  SearchInput,
  SearchSuggestions,
  Tabs,
  Text,
} from '@ui';

import { ClearIcon, HeartIcon } from './samples';
import type { GalleryPageProps } from './types';

export function Disclosure({ t }: GalleryPageProps) {
  // Starts with text so that the suggestions are open on first render. The suggestions are a fixed
  // list and are not filtered by the query: any non-empty text, even a single space, shows the
  // same two.
  const [query, setQuery] = useState('Cardio');
  // Both tab bars use this list. The inline one opens at index 1, which is Pharmacy.
  const tabs = [t('Medical', 'Médico'), t('Pharmacy', 'Farmacia'), 'Dental'].map((label) => ({ label }));
  // A React element is only a description, so this one can be placed in three accordions, and each
  // mounts its own copy. It has to be long enough to be worth collapsing in AccordionIfNeeded, so
  // shortening the text may change what that sample shows.
  const paragraph = (
    <Text bodySmall>
      {t(
        'Preventive care from a doctor in your network costs you nothing. It covers a yearly checkup, vaccines, and the screenings that are advised at your age.',
        'La atención preventiva con un médico de su red no tiene costo. Incluye un chequeo anual, las vacunas y las pruebas de detección recomendadas para su edad.',
      )}
    </Text>
  );

  return (
    <View style={{ gap: 16 }}>
      <Tabs tabs={tabs} />
      <Tabs inline initialTab={1} tabs={tabs} />
      <View>
        <SearchInput
          accessoryEnd={query ? { render: ClearIcon } : undefined}
          endLinkProps={{ label: t('Filter', 'Filtrar'), small: true }}
          onAccessoryEndPress={() => setQuery('')}
          onChangeText={setQuery}
          placeholder={t('Search', 'Buscar')}
          value={query}
        />
        <ExpandableArea isCollapsed={!query}>
          <SearchSuggestions
            suggestions={[
              { text: t('Cardiology', 'Cardiología') },
              { text: t('Cardiac rehabilitation', 'Rehabilitación cardíaca') },
            ]}
          />
        </ExpandableArea>
      </View>
      <View>
        <Accordion
          accessoryStart={HeartIcon}
          description={t('No cost to you', 'Sin costo para usted')}
          label={t('Preventive care', 'Atención preventiva')}
        >
          {paragraph}
        </Accordion>
        <Accordion
          expanded
          fullWidth
          label={t('What is covered', 'Qué está cubierto')}
          styles={{ expanded: { Icon: CollapseIcon } }}
        >
          {paragraph}
        </Accordion>
      </View>
      <AccordionIfNeeded contentThreshold={35}>{paragraph}</AccordionIfNeeded>
    </View>
  );
}
