/*
 * Shows the kinds of identification as a list of links and hands the pressed one to the
 * controller. The controller is a hook passed in as a prop, so the texts, the items and what a
 * press does depend on the flow that uses the screen. Being on the screen also starts the identity
 * form, through useIdentityForm, which the steps that follow can fill.
 */
import { Link, NavigationLink, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import type { ValidateMemberIdOption } from '../../constants';
import { AuthIllustrationAsset } from '../../illustrations';
import type { IdentificationItem } from './useIdentificationItems';
import { useIdentityForm } from './useIdentityForm';

/**
 * What a controller hook has to return for the screen.
 */
export interface SelectIdentificationTypeModel {
  content: { subTitle: string; title: string };
  /**
   * Drawn in this order. The id serves as the React key, so it must not occur twice.
   */
  enabledIdentificationItems: IdentificationItem[];
  /** A way out for someone whom none of the items fits. */
  link?: { label: string; onPress: () => void };
  /**
   * Gets the id and the title; the description stays on the screen.
   */
  onIdentificationLinkPress: (item: Pick<IdentificationItem, 'id' | 'title'>) => void;
}

/**
 * The Record type makes the compiler ask for a picture as soon as an option is added. memberId and
 * stateRid share one.
 */
const ILLUSTRATIONS: Record<ValidateMemberIdOption, AuthIllustrationAsset> = {
  activationCode: AuthIllustrationAsset.ACTIVATION_CODECARD,
  emailAddress: AuthIllustrationAsset.EMAIL_ADDRESSCARD,
  employeeId: AuthIllustrationAsset.EMPLOYEE_IDCARD,
  memberId: AuthIllustrationAsset.MEMBER_IDCARD,
  stateRid: AuthIllustrationAsset.MEMBER_IDCARD,
  studentId: AuthIllustrationAsset.STUDENT_IDCARD,
};

/**
 * The prop is renamed to useController because it is called as a hook. A mounted screen must keep
 * getting the same controller: another one could call different hooks and break their order.
 */
export const SelectIdentificationType = withPageAlert(function SelectIdentificationType({
  controller: useController,
}: {
  controller: () => SelectIdentificationTypeModel;
}) {
  const { getIllustration, styles } = useAuthContextOnly();
  const { content, enabledIdentificationItems, link, onIdentificationLinkPress } = useController();
  useIdentityForm();

  return (
    <FormScreen heading={content.title} subheader={content.subTitle} testID="auth.selectIdentificationType">
      {enabledIdentificationItems.map(({ description, id, title }) => (
        <NavigationLink
          icon={getIllustration(ILLUSTRATIONS[id], { style: styles.selectIdentificationType.illustration })}
          key={id}
          label={title}
          onPress={() => onIdentificationLinkPress({ id, title })}
          styles={{ withIcon: { borderBottom: styles.selectIdentificationType.rule } }}
          subtitle={description}
          testID={`auth.selectIdentificationType.${id}`}
        />
      ))}
      {link && <Link {...link} styles={{ container: styles.selectIdentificationType.link }} />}
    </FormScreen>
  );
});
