/*
 * Spaces the type-of-test field by `scale`; the text starts from 60% of the row and grows, and the
 * edit link may wrap below.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const supplementalHealthScreeningBenefitFormStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    alert: { marginBottom: 0, marginTop: 12 * scale },
    button: { marginBottom: 0, marginTop: 12 * scale },
    typeOfTest: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    typeOfTestText: { flexBasis: '60%', flexGrow: 1 },
  });
