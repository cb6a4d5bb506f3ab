/*
 * Offers the two plan types as radio buttons, a row for the state where it applies, the box for
 * remembering the user name, and the sign-in button. Each press goes to useLoginSelect, and the
 * new values come back through the model, so the component holds no state of its own. The model
 * also decides when signing in is possible.
 */
import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Business, Icon } from '@core/models';
import { Button, Text, Touchable } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { useLoginSelect } from './useLoginSelect';

/**
 * Each name serves as the key of the label, the React key and the end of the test ID. The const
 * assertion keeps the names literal, so that looking up a label by name is type-checked. A new
 * plan type needs a label under the same name.
 */
const PLAN_TYPES = [
  { business: Business.COMMERCIAL, icon: Icon.JOB, name: 'commercial' },
  { business: Business.TOLVA, icon: Icon.FAMILY, name: 'tolva' },
] as const;

interface LoginSelectProps {
  /**
   * Left undefined when there is no list of saved accounts to go back to, and the link is then not
   * drawn.
   */
  onSavedAccountsPress?: () => void;
  /**
   * Goes on the title, so that the parent can reach it after switching between this view and the
   * stored accounts.
   */
  titleRef: Ref<HostInstance>;
}

/** The choice of the line of business, and of the state for Tolva, before the hosted login. */
export function LoginSelect({ onSavedAccountsPress, titleRef }: LoginSelectProps) {
  const { content, getIcon, styles: sheets } = useAuthContextOnly();
  const model = useLoginSelect();
  const { rememberUsername, stateName } = model;
  const labels = content.loginSelect;
  const styles = sheets.loginSelect;

  // The state row exists for Tolva alone and names the chosen state, or asks for one if there is
  // none. The checkbox passes on the opposite of the value it was drawn with.
  return (
    <View>
      <Text ref={titleRef} h3 style={styles.title}>
        {labels.title}
      </Text>
      <View aria-label={labels.title} role="radiogroup" style={styles.options}>
        {PLAN_TYPES.map(({ business, icon, name }) => {
          // Drives the accessibility state and the look together. The chosen styles come last in
          // their arrays because later entries override earlier ones.
          const isChosen = business === model.business;
          return (
            <Touchable
              activeOpacity={0.85}
              aria-checked={isChosen}
              key={name}
              onPress={() => model.onBusinessPress(business)}
              role="radio"
              style={[styles.option, isChosen && styles.chosenOption]}
              testID={`auth.loginSelect.${name}`}
            >
              {getIcon(icon, { style: [styles.icon, isChosen && styles.onChosen] })}
              <Text h5 style={[styles.optionText, isChosen && styles.onChosen]}>
                {labels[name]}
              </Text>
              <View style={[styles.dot, isChosen && styles.chosenDot]} />
            </Touchable>
          );
        })}
      </View>

      {model.business === Business.TOLVA && (
        <Touchable onPress={model.onStatePress} style={[styles.option, styles.state]} testID="auth.loginSelect.state">
          {getIcon(Icon.MARKER, { style: styles.icon })}
          <Text h5 style={styles.optionText}>
            {stateName ? formatLabel(labels.changeState, { state: stateName }) : labels.chooseState}
          </Text>
          {getIcon(Icon.ANGLE_RIGHT, { style: styles.icon })}
        </Touchable>
      )}

      <Touchable
        aria-checked={rememberUsername}
        onPress={() => model.onRememberUsernameChange(!rememberUsername)}
        role="checkbox"
        style={styles.remember}
      >
        <View style={[styles.box, rememberUsername && styles.checkedBox]}>
          {rememberUsername && getIcon(Icon.CHECKMARK, { style: styles.checkmark })}
        </View>
        <Text bodySmall style={styles.linkText}>
          {labels.rememberUsername}
        </Text>
      </Touchable>

      <Button
        disabled={!model.canSignIn}
        onPress={model.onSignInPress}
        styles={{
          container: styles.signIn,
          disabled: { container: styles.signInDisabled, text: styles.signInDisabledText },
        }}
        testID="auth.loginSelect.signIn"
        title={labels.signIn}
      />
      {onSavedAccountsPress && (
        <Touchable onPress={onSavedAccountsPress} style={styles.link}>
          <Text h5 style={sheets.login.linkText}>
            {labels.savedAccounts}
          </Text>
        </Touchable>
      )}
    </View>
  );
}
