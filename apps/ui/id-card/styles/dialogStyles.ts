/*
 * Builds the style sheets for the dialogs and the forms in them. Several dialogs share one
 * factory, exported once for each component key, so a component finds its sheet by its own name.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet } from 'react-native';

export const addToWalletModal = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    busy: {
      alignItems: 'center',
      gap: dimensions['Spacings/2'],
      paddingVertical: dimensions['Paddings/Paddings/Cards/24'],
    },
    buttons: { gap: dimensions['Spacings/2'] },
    container: { gap: dimensions['Spacings/3'] },
  });

/**
 * A change here shows in all five forms exported below; one that needs to differ has to get its
 * own factory in place of the alias.
 */
const getForm = ({ theme: { borderRadius, colors, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { gap: dimensions['Spacings/2'] },
    label: { color: colors['Schemes/On Surface Variant'] },
    panel: {
      borderRadius: borderRadius['Corner/Medium'],
      gap: dimensions['Spacings/1'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
  });
export const downloadIdCardDialog = getForm;
export const emailIdCard = getForm;
export const faxIdCard = getForm;
export const mailIdCardDialog = getForm;
export const removeIdCardDialog = getForm;

/**
 * Both the container and the picture must grow: the container fills the sheet, and the picture
 * then takes what its siblings leave.
 */
const getSaving = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    // In a sheet, which is higher than they are, the picture takes the room that is left.
    container: { flexGrow: 1, gap: dimensions['Spacings/2'] },
    image: {
      alignItems: 'center',
      flexGrow: 1,
      justifyContent: 'center',
      paddingVertical: dimensions['Spacings/1'],
    },
  });
export const downloadColdStateDialog = getSaving;
export const viewWithoutSigninDialog = getSaving;
