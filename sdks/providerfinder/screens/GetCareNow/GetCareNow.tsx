import { View } from 'react-native';

import { ArrowLink, Card, Link, ScrollView, Text, useHasLargeText } from '@ui';

import { FootNotes } from '../../components/FootNotes/FootNotes';
import { useGetCareNow } from './useGetCareNow';

/** The ways to be cared for today, with what each takes. */
export function GetCareNow() {
  const { content, onFootNoteToggle, options, showFootNote, styles, testId } = useGetCareNow();
  const hasLargeText = useHasLargeText();

  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text style={styles.description}>{content.description}</Text>
      {options.map(({ cost, goodFor, id, link, onPress, title, wait }) => (
        <Card key={id}>
          <Text h3 role="heading">
            {title}
          </Text>
          <View style={styles.goodChoiceContainer}>
            <Text caption>{content.goodChoice}</Text>
            <Text>{goodFor}</Text>
          </View>
          <View style={[styles.averageWaitContainer, hasLargeText && styles.stacked]}>
            <View style={styles.averageLabel}>
              <Text caption>{content.averageWait}</Text>
              <Text h5 style={styles.textColor}>
                {wait}
              </Text>
            </View>
            {!hasLargeText && <View style={styles.separator} />}
            <View style={styles.costLabel}>
              <Text caption>{content.averageCost}</Text>
              <Text h5 style={styles.textColor}>
                {cost}
              </Text>
            </View>
          </View>
          <ArrowLink label={link} onPress={onPress} styles={styles.link} testID={testId(id)} />
        </Card>
      ))}
      <Link label={content.footNotes} onPress={onFootNoteToggle} testID={testId('footNotes')} />
      <FootNotes onRequestClose={onFootNoteToggle} showFootNote={showFootNote} />
    </ScrollView>
  );
}
