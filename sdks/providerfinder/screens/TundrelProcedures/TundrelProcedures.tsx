/*
 * Lays out the procedure sections from the hook as one list, each with a title, a description,
 * cards and, where the section asks for it, a button to show more or less. Filtering and state
 * live in the hook; this component only maps them to elements and passes presses back. Without
 * sections, a notice appears instead.
 */
import { SectionList } from 'react-native';

import { Button, InlineAlert, Text } from '@ui';

import { TundrelProceduresCard } from './TundrelProceduresCard';
import { useTunderlProcedures } from './useTunderlProcedures';

/** Procedures whose prices can be compared, those that fit the member first. */
export function TundrelProcedures() {
  // A pressed card reports its procedure together with the event type of its section, which the
  // handler takes as a separate argument.
  const {
    content,
    filteredSections,
    onProcedurePress,
    onViewMorePress,
    personalizedIndicator,
    styles,
    testId,
    viewMore,
  } = useTunderlProcedures();
  // One flag serves the whole screen, and the handler is not told which section was pressed. Every
  // such button therefore shows the same wording; the section title in the accessibility label
  // tells them apart.
  const viewMoreLabel = viewMore ? content.showLess : content.showMore;

  return (
    <SectionList
      contentContainerStyle={styles.container}
      keyExtractor={({ code }) => code}
      ListEmptyComponent={
        <InlineAlert>
          <Text h5 role="heading">
            {content.noProceduresFound}
          </Text>
        </InlineAlert>
      }
      renderItem={({ item, section }) => (
        <TundrelProceduresCard
          onProcedurePress={() => onProcedurePress(item, section.eventType)}
          personalizedIndicator={personalizedIndicator}
          procedure={item}
        />
      )}
      renderSectionFooter={({ section }) =>
        section.showViewMore ? (
          <Button
            accessibilityLabel={`${viewMoreLabel}, ${section.title}`}
            inverted
            onPress={onViewMorePress}
            styles={styles.viewMoreButton}
            testID={testId(`viewMore.${section.eventType}`)}
            title={viewMoreLabel}
          />
        ) : null
      }
      renderSectionHeader={({ section }) => (
        <>
          <Text h2 role="heading">
            {section.title}
          </Text>
          <Text style={styles.description}>{section.description}</Text>
        </>
      )}
      sections={filteredSections}
      stickySectionHeadersEnabled={false}
    />
  );
}
