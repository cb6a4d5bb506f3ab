/*
 * Shows the extra benefits of a coverage as a grid of cards and opens a drawer for the one
 * pressed. The loaded list, the opened benefit and the current step all come from
 * useEssentialExtraBenefits; this component passes the hook's functions on to the cards and the
 * drawer. A save goes from the drawer through the hook, which reloads the list, so the new choice
 * shows up here as a selected card.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { EmptyState, ScreenError, ScreenLoading, Tag, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { DetailPage } from '../../components/Details/DetailPage';
import { withCoverage } from '../../components/withCoverage';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { useTextColumn } from '../../hooks/useTextColumn';
import { BenefitType } from '../../services/types';
import { EssentialExtraDrawer } from './EssentialExtraDrawer';
import { useEssentialExtraBenefits } from './useEssentialExtraBenefits';

/**
 * Need not cover all types: a card whose type has no entry here gets Icon.LOYALTY.
 */
const icons: Partial<Record<BenefitType, Icon>> = {
  [BenefitType.ASSISTIVE_DEVICES]: Icon.WHEELCHAIR,
  [BenefitType.FLEX_ACCOUNT]: Icon.BANK_CARDS,
  [BenefitType.FLEX_ACCOUNT_UTILITIES]: Icon.IDEA,
  [BenefitType.HEALTHY_GROCERIES]: Icon.VEGAN_FOOD,
  [BenefitType.HEALTHY_MEALS]: Icon.VEGAN_FOOD,
  [BenefitType.HEALTH_AND_FITNESS_TRACKER]: Icon.FITNESS_TRACKER,
  [BenefitType.IN_HOME_SUPPORT]: Icon.HANDSHAKE_HEART,
  [BenefitType.PERSONAL_HOME_HELPER]: Icon.HANDSHAKE_HEART,
  [BenefitType.PEST_CONTROL]: Icon.HOME,
  [BenefitType.TRANSPORTATION]: Icon.IN_TRANSIT,
};

function Extras(coverage: SelectedCoverage) {
  const {
    content: { essentialExtraBenefits: content },
    getIcon,
    styles: { essentialExtraBenefits: styles, parts },
  } = useBenefitsContextOnly();
  // This hook and the one after it must stay above the early returns, since React needs the same
  // hooks in the same order on every render.
  const { close, error, extras, open, opened, reload, save, setStep, step } = useEssentialExtraBenefits(coverage);
  const column = useTextColumn(120);
  // The error is tested before the missing list. In the reverse order, a load that failed without
  // data would go on showing the loading screen instead of the retry.
  if (error !== undefined) return <ScreenError error={error} onRetry={() => void reload()} />;
  if (!extras) return <ScreenLoading />;

  const { benefits, canSelect, programName, selectionLimit } = extras;
  // An empty list is a valid answer and gets its own message, unlike a list that has not arrived
  // yet.
  if (benefits.length === 0) return <EmptyState body={content.emptyBody} title={content.emptyTitle} />;

  // The selection limit is only put into the description here, and only while a choice can be
  // made; the cards do not count against it. The drawer is keyed by benefit type, so opening
  // another benefit mounts a new drawer with its condition box unticked. It stays mounted after
  // closing, because the hook keeps the opened benefit and changes only the step.
  return (
    <DetailPage title={content.programNames[programName]}>
      <Text>{canSelect ? formatLabel(content.description, { selectionLimit }) : content.chosenDescription}</Text>
      <View style={styles.benefitsSubContainer}>
        {benefits.map((benefit) => (
          <Touchable
            key={benefit.benefitType}
            onPress={() => open(benefit)}
            style={[styles.cardContainer, column, benefit.isSelected && styles.selectedCard]}
            testID={`benefits.extras.${benefit.benefitType}`}
          >
            {getIcon(icons[benefit.benefitType] ?? Icon.LOYALTY, { style: styles.icon })}
            <Text h5 style={parts.centeredText}>
              {benefit.name}
            </Text>
            {benefit.isSelected && (
              <View>
                <Tag color="success" label={content.chosen} />
              </View>
            )}
          </Touchable>
        ))}
      </View>
      {opened && (
        <EssentialExtraDrawer
          key={opened.benefitType}
          benefit={opened}
          canSelect={canSelect}
          onClose={close}
          onSave={() => void save(opened)}
          setStep={setStep}
          step={step}
        />
      )}
    </DetailPage>
  );
}

/**
 * Extras takes a selected coverage as its props, which the wrapper supplies.
 */
export const EssentialExtraBenefits = withCoverage(Extras);
