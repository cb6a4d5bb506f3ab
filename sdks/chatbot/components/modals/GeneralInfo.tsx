/*
 * Shows a titled list of information whose sections unfold and fold again when their heading is
 * pressed. GeneralInfo holds the titles of the open sections in one state and hands each Section
 * its flag and press handler, so a Section keeps no state of its own. Several sections can be open
 * together. Closing through the header tells closeModal that the member gave no answer.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { DrawerHeader, ExpandableArea, ScrollView, Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { GeneralInfoItem, GeneralInfoModal } from '../../services/types';
import type { ModalProps } from './types';

function Section({ isExpanded, item, onPress }: { isExpanded: boolean; item: GeneralInfoItem; onPress: () => void }) {
  const { getIcon, styles: allStyles } = useChatbotContextOnly();
  const { styles } = allStyles.modals.generalInfo;
  return (
    <View style={styles.sectionInfoAdditional}>
      <Touchable aria-expanded={isExpanded} aria-label={item.title} onPress={onPress} style={styles.sectionRow}>
        <Text style={styles.sectionTitle}>{item.title}</Text>
        {getIcon(isExpanded ? Icon.ANGLE_UP : Icon.ANGLE_DOWN, { style: styles.sectionIcon })}
      </Touchable>
      <ExpandableArea isCollapsed={!isExpanded}>
        <Text style={styles.description}>{item.description}</Text>
      </ExpandableArea>
    </View>
  );
}

/** Give it the modal's id as its key, so that a newer one starts folded. */
export function GeneralInfo({ closeModal, modal }: ModalProps & { modal: GeneralInfoModal }) {
  const { styles } = useChatbotContextOnly().styles.modals.generalInfo;
  // Starts empty, so all sections are folded at first. React keeps this state when only the modal
  // prop changes, which is why a newer modal needs another key.
  const [expandedTitles, setExpandedTitles] = useState<string[]>([]);

  // Toggles by title: with ['Dental'] open, pressing Vision gives ['Dental', 'Vision'], and
  // pressing Dental then leaves ['Vision']. The updater form works from the latest list, even when
  // two presses come before a render.
  const onLimitationSectionPressed = ({ title }: GeneralInfoItem) =>
    setExpandedTitles((titles) =>
      titles.includes(title) ? titles.filter((each) => each !== title) : [...titles, title],
    );

  return (
    <>
      <DrawerHeader
        onRequestClose={() => closeModal(true)}
        styles={{ headerText: styles.headerText }}
        title={modal.title}
      />
      <ScrollView styles={{ contentContainer: { paddingHorizontal: 0 } }} testID="chatbot.modal.generalInfo">
        {modal.subTitle ? (
          <Text role="heading" style={styles.subtitle}>
            {modal.subTitle}
          </Text>
        ) : null}
        {modal.items.map((item, index) => (
          <Section
            key={`${index}-${item.title}`}
            isExpanded={expandedTitles.includes(item.title)}
            item={item}
            onPress={() => onLimitationSectionPressed(item)}
          />
        ))}
      </ScrollView>
    </>
  );
}
