/*
 * Draws the parts of a reward, either as an accordion or as plain blocks one below the other. Both
 * forms use the same `Heading` and `Details`, so a part reads alike in each. Nesting ends at a
 * fixed depth: a part has tasks, and a task has one further level of titles.
 */
import { Accordion, AccordionBody, AccordionHeader, AccordionSection, BodyCopy, BulletItem, H5 } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import { COMPLETED, type RewardBreakdown, type RewardData } from '../types';
import { Completed } from './Completed';

/**
 * The amount depends on `showAmount` and not on whether there is an amount.
 */
function Heading({ amount, showAmount, title }: RewardBreakdown) {
  const { breakdown: styles } = useStyles().earnRewards;
  return (
    <View style={styles.heading}>
      {title ? <H5 style={styles.title}>{title}</H5> : null}
      {showAmount ? <H5 style={styles.amount}>{amount}</H5> : null}
    </View>
  );
}

function Details({ breakdowns = [], description, status, statusText }: RewardBreakdown) {
  const { breakdown: styles } = useStyles().earnRewards;
  // A task becomes one line from the fields that it has: "Walk", a shown amount of "$5", no
  // frequency and the status "Done" give "Walk · $5 · Done". The filter keeps a missing field from
  // leaving a stray separator.
  return (
    <>
      {status === COMPLETED && <Completed statusText={statusText} />}
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {breakdowns.map((task, index) => (
        <View key={`${task.title} ${index}`} style={styles.task}>
          <BulletItem>
            {[task.title, task.showAmount && task.amount, task.frequency, task.statusText].filter(Boolean).join(' · ')}
          </BulletItem>
          {task.breakdowns?.map(({ title }, position) => (
            <BulletItem key={`${title} ${position}`} level={1}>
              {title}
            </BulletItem>
          ))}
        </View>
      ))}
    </>
  );
}

/** The parts of a way to earn. Alternatives open one by one. */
export function Breakdown({ rewardData }: { rewardData: RewardData }) {
  const { breakdown: styles } = useStyles().earnRewards;
  const { accordionMode, breakdowns = [] } = rewardData;
  // Comes before the choice of form, so that a reward without parts leaves no empty accordion.
  if (breakdowns.length === 0) return null;
  if (accordionMode) {
    return (
      <Accordion>
        {breakdowns.map((part, index) => (
          <AccordionSection key={`${part.title} ${index}`}>
            <AccordionHeader>
              <Heading {...part} />
            </AccordionHeader>
            <AccordionBody>
              <View style={styles.body}>
                <Details {...part} />
              </View>
            </AccordionBody>
          </AccordionSection>
        ))}
      </Accordion>
    );
  }
  // The index in the key tells apart two parts with the same title.
  return breakdowns.map((part, index) => (
    <View key={`${part.title} ${index}`} style={styles.part}>
      <Heading {...part} />
      <Details {...part} />
    </View>
  ));
}
