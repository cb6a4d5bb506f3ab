/*
 * Draws the first step of a grievance or appeal: its type, topic and title. The type is a radio
 * group set through onTypeChange, while the topic and title are fields bound to the form's
 * control. The step also guards the way out, asking about unsaved changes as long as hasAnswers is
 * true.
 */
import { View } from 'react-native';

import { MessageCenter } from '@core/models';
import { useFreshStart } from '@core/navigation';
import { Radio, Text, UnsavedChanges } from '@ui';
import { FormRefusal, FormSelect } from '@ui/form';

import { ShortInput } from '../../components/Input/ShortInput';
import { Disclaimer } from './Disclaimer';
import { Step } from './Step';
import { useGrievancesAppealsOverview } from './useGrievancesAppealsOverview';

const { GrievancesAppealsType: Type } = MessageCenter;

const TYPES = [Type.GRIEVANCE, Type.APPEAL, Type.PHARMACY];

/**
 * Goes by the prefix alone: GRIEVANCE_APPEAL_PREVIEW passes and SUMMARY does not. A new step needs
 * a name with this prefix to be counted.
 */
const isStep = (name: string) => name.startsWith('GRIEVANCE_APPEAL');

function Overview() {
  const { control, hasAnswers, onContinuePress, onTypeChange, requestType, styles, texts, topics } =
    useGrievancesAppealsOverview();

  const types = TYPES.map((value) => {
    const { description, name } = texts.types[value];
    const label = (
      <View>
        <Text h5>{name}</Text>
        <Text bodySmall style={styles.page.secondary}>
          {description}
        </Text>
      </View>
    );
    // The visible label consists of two separate texts, so name and description are joined into
    // one phrase for a screen reader.
    return { accessibilityLabel: `${name}, ${description}`, label, value };
  });

  // The texts of the cancel popup serve UnsavedChanges too, with the primary button leaving and
  // the secondary one staying, as in that popup. The topic select is dropped for the pharmacy
  // type, whose topic the hook fills in by itself.
  const { cancelModal, overview } = texts;
  return (
    <Step header={overview.header} next={{ onPress: onContinuePress }} step={1}>
      <View style={styles.page.section}>
        <Radio accessibilityLabel={overview.header} items={types} onValueChange={onTypeChange} value={requestType} />
      </View>
      {requestType !== Type.PHARMACY && (
        <FormSelect
          control={control}
          items={topics}
          label={overview.topic}
          name="topicId"
          placeholder={overview.topicPlaceholder}
          required
          testID="messagecenter.grievances.overview.topic"
        />
      )}
      <ShortInput control={control} label={overview.title} name="title" required />
      <Disclaimer />
      <FormRefusal control={control} />
      <UnsavedChanges
        content={{
          leave: cancelModal.primaryButton,
          message: cancelModal.message,
          stay: cancelModal.secondaryButton,
          title: cancelModal.title,
        }}
        when={hasAnswers}
      />
    </Step>
  );
}

/**
 * The check stands outside Overview so that none of its hooks run, and no request is begun in the
 * shared state, until useFreshStart returns true.
 */
export const GrievancesAppealsOverview = () => useFreshStart(isStep) && <Overview />;
