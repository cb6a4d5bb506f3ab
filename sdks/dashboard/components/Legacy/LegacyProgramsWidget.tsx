/*
 * Shows a short selection of programs as pressable cards in a dashboard section.
 * LegacyProgramsWidget takes the texts, the handlers and the scale from useProgramsWidget and
 * hands the card handler down to Programs. Programs reads the list itself through usePrograms,
 * inside the error boundary, so the header and the description stand outside whatever happens to
 * the list.
 */
import { Image, View } from 'react-native';

import { Card, CardContent, Text, Touchable, useHasLargeText } from '@ui';

import type { Program } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { LegacyWidgetErrorBoundary } from '../boundaries';
import { DashboardSection } from '../DashboardSection';
import { usePrograms, useProgramsWidget } from '../Widgets/useProgramsWidget';

/**
 * Programs past this number are cut off in list order; the link in the section header leads on to
 * more.
 */
const MAX_CARDS = 2;

/**
 * Without an image the card leaves out the whole header part, so no blank space is held for it.
 */
function ProgramsCard({ description, image, title }: Program) {
  const { styles } = useDashboardContext('programsCard');
  return (
    <Card styles={{ container: styles.card }} testID="dashboard.programs.card">
      {image ? (
        <CardContent position="header" style={styles.imageHolder}>
          <Image aria-hidden resizeMode="cover" source={{ uri: image }} style={styles.image} />
        </CardContent>
      ) : null}
      <Text h6 style={styles.title}>
        {title}
      </Text>
      <Text caption numberOfLines={6}>
        {description}
      </Text>
    </Card>
  );
}

function Programs({ onProgramCardPress }: { onProgramCardPress: (program: Program) => void }) {
  const { styles } = useDashboardContext('programsCard');
  // With large text the cards go below one another and lose the tile style, as two columns would
  // leave too little width.
  const isStacked = useHasLargeText();
  return (
    <View style={isStacked ? styles.column : styles.row}>
      {usePrograms()
        .slice(0, MAX_CARDS)
        .map((program) => (
          <Touchable key={program.id} onPress={() => onProgramCardPress(program)} style={!isStacked && styles.tile}>
            <ProgramsCard {...program} />
          </Touchable>
        ))}
    </View>
  );
}

/**
 * The boundary's expected height grows with the scale: at a scale of 1.5 it is 174 * 1.5 = 261.
 */
export function LegacyProgramsWidget() {
  const { styles } = useDashboardContext('programsCard');
  const { content, onMoreLinkPress, onProgramCardPress, scale } = useProgramsWidget();
  return (
    <DashboardSection
      header={content.title}
      onRightActionPress={onMoreLinkPress}
      rightActionTestId="dashboard.programs.viewAll"
      rightActionText={content.moreLink}
      testID="dashboard.programs.title"
    >
      <Text caption style={styles.caption}>
        {content.description}
      </Text>
      <LegacyWidgetErrorBoundary expectedHeight={174 * scale}>
        <Programs onProgramCardPress={onProgramCardPress} />
      </LegacyWidgetErrorBoundary>
    </DashboardSection>
  );
}
