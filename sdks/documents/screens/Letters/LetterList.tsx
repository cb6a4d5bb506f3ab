import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { EmptyState, LongList, RefineBar, Text } from '@ui';

import { Page } from '../../components/Page';
import { LetterCard } from './LetterCard';
import { useLetterList } from './useLetterList';
import type { ListedLetter } from './useLetters';

interface LetterListProps {
  /** Shown to a member without such letters. */
  empty: ReactNode;
  letters: ListedLetter[];
  /** The screen's analytics tag. */
  tag: string;
}

export function LetterList({ empty, letters, tag }: LetterListProps) {
  const { content, downloadError, filterTexts, isNew, list, onLetterOpened, sections, styles } = useLetterList(
    letters,
    tag,
  );
  if (letters.length === 0) return <Page>{empty}</Page>;

  return (
    <Page downloadError={downloadError}>
      <RefineBar
        content={{ apply: filterTexts.applyFilter, reset: filterTexts.resetSelections }}
        list={list}
        testIDs={{
          apply: 'documents.notificationFilter.applyFilter',
          heading: 'documents.documentFilterGroup',
          reset: 'documents.notificationFilter.resetSelection',
        }}
        title={filterTexts.title}
      />
      {sections.length === 0 && <EmptyState body={content.noMatchesBody} title={content.noMatchesTitle} />}
      {sections.map(({ caseId, letters: sectionLetters }) => (
        <View key={caseId ?? ''} style={styles.section}>
          {caseId ? (
            <Text h3 role="heading">
              {formatLabel(content.caseHeading, { caseId })}
            </Text>
          ) : null}
          <LongList
            gap={styles.section.rowGap}
            items={sectionLetters}
            keyOf={({ uuid }) => uuid}
            renderItem={(letter) => (
              <LetterCard
                isNew={isNew(letter)}
                letter={letter}
                onDownloadError={downloadError.show}
                onOpened={onLetterOpened}
              />
            )}
          />
        </View>
      ))}
    </Page>
  );
}
