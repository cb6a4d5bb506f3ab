import { BodyCopy, closeMenu, HorizontalRule, Icon, IconNames, openMenu } from '@components';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Touchable } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

interface NutritionInformationRowProps {
  expanded?: boolean;
  onPress?: () => void;
  rule: 'full' | 'none' | 'row';
  title: string;
  value: ReactNode;
}

function NutritionInformationRow({ expanded, onPress, rule, title, value }: NutritionInformationRowProps) {
  const styles = useStyles().healthNews.recipe;
  const row = (
    <>
      <BodyCopy styleOverrides={{ bodyCopy: styles.nutritionInformationRowTitle }}>{title}</BodyCopy>
      {value}
    </>
  );
  return (
    <>
      {onPress ? (
        <Touchable
          activeOpacity={1}
          aria-expanded={expanded}
          onPress={onPress}
          style={styles.nutritionInformationRowContainer}
        >
          {row}
        </Touchable>
      ) : (
        <View style={styles.nutritionInformationRowContainer}>{row}</View>
      )}
      {rule === 'none' ? null : (
        <View
          style={rule === 'row' ? styles.nutritionInformationRowDivider : styles.nutritionInformationRowDividerFull}
        >
          <HorizontalRule />
        </View>
      )}
    </>
  );
}

/** What a serving of the recipe holds. The member opens it. */
export function NutritionInformationContainer() {
  const [viewModel, { recipe }] = useViewModel('healthNewsRecipe');
  const texts = useContent().healthNews.recipe;
  const styles = useStyles().healthNews.recipe;
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    if (isOpen) closeMenu();
    else openMenu();
    setIsOpen(!isOpen);
  };

  return (
    <View style={styles.nutritionInformationContainer}>
      <NutritionInformationRow
        expanded={isOpen}
        onPress={toggle}
        rule={isOpen ? 'full' : 'none'}
        title={texts.nutritionInformationTitle}
        value={
          <Icon
            name={isOpen ? IconNames.ANGLE_UP : IconNames.ANGLE_DOWN}
            size={20}
            style={styles.nutritionInformationTitleIcon}
          />
        }
      />
      {isOpen && (
        <>
          <NutritionInformationRow
            rule="row"
            title={texts.nutritionInformationSubtitle}
            value={
              <BodyCopy styleOverrides={{ bodyCopy: styles.nutritionInformationCaptionText }}>
                {texts.nutritionInformationSubtitleValue}
              </BodyCopy>
            }
          />
          {viewModel.nutritionFacts.map(({ title, value }, index) => (
            <NutritionInformationRow
              key={title}
              rule={index + 1 === recipe?.nutrition?.length ? 'none' : 'row'}
              title={title}
              value={
                <BodyCopy
                  styleOverrides={{
                    bodyCopy: {
                      ...styles.nutritionInformationRowValue,
                      ...(value === '-' && { flexDirection: 'row-reverse' }),
                    },
                  }}
                >
                  {value}
                </BodyCopy>
              }
            />
          ))}
        </>
      )}
    </View>
  );
}
