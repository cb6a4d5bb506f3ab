import { BehaviorSubject } from '../events';

/**
 * A claim, a grievance or a call while a member fills it in, step by step. The feature makes one when it begins, and holds
 * it in its state: another one is an empty form. Leaving a step empties nothing.
 *
 *     const patientStep = new FormStep<PatientValues>();
 *     const form = useStepForm(patientStep, state.form, { defaultValues });
 *     const [country, setCountry] = useStepValue(countryStep, state.form, '');
 *
 * At the first step, `<UnsavedChanges when={useHasAnswers(state.form)} />` asks whoever is about to leave all of it.
 */
export class LongForm {
  /** There is more to lose than a few choices. */
  readonly hasAnswers = new BehaviorSubject(false);

  /** Whoever leaves answers that are on their way loses nothing, unless `send` rejects or resolves to false in the end. */
  async whileSent(send: () => Promise<unknown>): Promise<void> {
    const hadAnswers = this.hasAnswers.getValue();
    let isSent = false;
    this.hasAnswers.next(false);
    try {
      isSent = (await send()) !== false;
    } finally {
      if (!isSent) this.hasAnswers.next(hadAnswers);
    }
  }
}

/** What members have given in one step, each for the form that it belongs to and for as long as that is held. */
export class FormStep<T> {
  private readonly answers = new WeakMap<LongForm, T>();

  read(form: LongForm): T | undefined {
    return this.answers.get(form);
  }

  hold(form: LongForm, answers: T): void {
    this.answers.set(form, answers);
  }

  /** For an answer elsewhere that makes these meaningless. */
  empty(form: LongForm): void {
    this.answers.delete(form);
  }
}
