/*
 * Lets a tester pick the back end or turn on mock mode. A choice in the picker stays local until
 * the picker closes, and only then goes to the host.
 */
import { useRef, useState } from 'react';

import type { Environment } from '@core/models';
import { Field, Link, Select, ToggleOption } from '@ui';

import { useDebugContextOnly } from '../../DebugContext';

interface EnvironmentSelectorProps {
  environment: Environment;
  isMockMode: boolean;
  onMockModeToggle: (isOn: boolean) => void;
  onResetEnvironmentPress: () => void;
  updateEnvironment: (environment: Environment) => void;
}

export function EnvironmentSelector(props: EnvironmentSelectorProps) {
  const { environment, isMockMode, onMockModeToggle, onResetEnvironmentPress, updateEnvironment } = props;
  const { content, state, styles, supportedEnvironments } = useDebugContextOnly();
  const { label, mockMode, reset } = content.environment;
  // Locks the picker and the Reset link, but not the mock mode switch, which must stay usable to
  // get out of mock mode.
  const disabled = isMockMode || state.loggedIn;

  // Only closing the picker commits. Done can choose and close in one press, before the state has followed.
  const [selection, setSelection] = useState<Environment>();
  // A ref changes at once, while `selection` keeps its old value until the next render. If B is
  // chosen and the picker closed in one press, `commit` still sees `selection` as undefined but
  // reads B here.
  const latestSelection = useRef<Environment>(undefined);

  function select(next: Environment | undefined) {
    latestSelection.current = next;
    setSelection(next);
  }

  function commit() {
    // Closing without a choice sends the current environment again. Clearing afterwards keeps an
    // old choice out of the next close and lets the picker show the host's value.
    updateEnvironment(latestSelection.current ?? environment);
    select(undefined);
  }

  return (
    <>
      <Field
        accessoryEnd={<Link disabled={disabled} label={reset} onPress={onResetEnvironmentPress} />}
        label={label}
        styles={{ labelContainer: styles.debug.environmentLabel }}
      >
        <Select
          disabled={disabled}
          items={supportedEnvironments.map((name) => ({ label: name, value: name }))}
          onClose={commit}
          onValueChange={select}
          pickerTitle={label}
          placeholder={null}
          value={selection ?? environment}
        />
      </Field>
      <ToggleOption
        label={mockMode}
        onValueChange={onMockModeToggle}
        styles={{ container: styles.debug.toggleOption }}
        value={isMockMode}
      />
    </>
  );
}
