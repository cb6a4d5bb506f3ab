import { CoverageType } from '@models/lib/common';

import type { Translate } from '@core/content';

/** What stands on and around a card. */
export const displayTexts = (t: Translate) => ({
  actionButtons: {
    download: t('Download', 'Descargar'),
    email: t('Email', 'Correo electrónico'),
    fax: t('Fax', 'Fax'),
    mailToMe: t('Mail to me', 'Enviar por correo postal'),
    print: t('Print', 'Imprimir'),
    printAccessibilityLabel: t('Print the selected ID cards', 'Imprimir las tarjetas seleccionadas'),
  },
  addToWallet: {
    accessibilityLabel: t('Add to Wallet on your phone', 'Agregar a la billetera de su teléfono'),
    label: t('Add to Wallet', 'Agregar a la billetera'),
  },
  cardSelectionAlert: {
    selectIdCardMessage: t(
      'Choose a card to send, download or save it.',
      'Elija una tarjeta para enviarla, descargarla o guardarla.',
    ),
    selectMultipleIdCardsWarning: t(
      'You’ve chosen several cards. They’re sent together, but saved one at a time.',
      'Eligió varias tarjetas. Se envían juntas, pero se guardan una por una.',
    ),
  },
  displayIdCard: {
    numbersAsText: t(
      'You can also read its numbers as text in Benefits, under Plan Details.',
      'Sus números también están escritos como texto en Beneficios, en Detalles del plan.',
    ),
    primary: t('Primary', 'Titular'),
    selectIdCardContent: t(
      'Select the ID cards of ${name}, born ${dateOfBirth}',
      'Seleccionar las tarjetas de ${name}, fecha de nacimiento ${dateOfBirth}',
    ),
    zoom: t('Zoom', 'Ampliar'),
  },
  idCardActionButtons: {
    idCardWithoutSignIn: t('View ID card without logging in', 'Ver la tarjeta sin iniciar sesión'),
    removeSavedIdCard: t('Remove saved ID card', 'Eliminar la tarjeta guardada'),
  },
  idCardContent: {
    memberId: t('Member ID', 'ID de miembro'),
    noPicture: t(
      'We don’t have a picture of this card yet. Please check back later.',
      'Todavía no tenemos una imagen de esta tarjeta. Vuelva a consultarla más tarde.',
    ),
    pagination: t('Card ${current} of ${total}', 'Tarjeta ${current} de ${total}'),
  },
  idCardDisplayData: {
    subscriberAndSpouseAlert: t(
      'Your plan prints cards for the subscriber and spouse. Everyone on the plan can use them.',
      'Su plan imprime tarjetas para el titular y su cónyuge. Todos los miembros del plan pueden usarlas.',
    ),
    subscriberOnlyAlert: t(
      'Your plan prints cards in the subscriber’s name. Everyone on the plan can use them.',
      'Su plan imprime tarjetas a nombre del titular. Todos los miembros del plan pueden usarlas.',
    ),
  },
  idCardImage: {
    altTextBack: t('Back of the ID card of ${patientName}', 'Reverso de la tarjeta de ${patientName}'),
    altTextFront: t('Front of the ID card of ${patientName}', 'Frente de la tarjeta de ${patientName}'),
  },
  memberChipSelector: { all: t('All', 'Todos') },
  mobileZoomIdCardModal: {
    close: t('Close', 'Cerrar'),
    hint: t('Pinch to zoom, then drag to move.', 'Pellizque para ampliar y arrastre para mover.'),
    title: t('ID card', 'Tarjeta de identificación'),
  },
  normalCardsContent: {
    cardCheckboxAccessibilityLabel: t('Select card ${index}', 'Seleccionar la tarjeta ${index}'),
    zoomImageAccessibilityLabel: t('Enlarge the ID card', 'Ampliar la tarjeta de identificación'),
  },
  patientChipSelector: { all: t('All', 'Todos') },
  transientIdCard: {
    cardDetailsMessage: t(
      'These details work like your ID card. Show them to your doctor or pharmacy.',
      'Estos datos funcionan como su tarjeta. Muéstrelos a su médico o farmacia.',
    ),
    cardSummary: t('ID card summary', 'Resumen de la tarjeta'),
    coverageTypeDisplayMap: {
      [CoverageType.Dental]: t('Dental', 'Dental'),
      [CoverageType.Medical]: t('Medical', 'Médica'),
      [CoverageType.Pharmacy]: t('Pharmacy', 'Farmacia'),
      [CoverageType.Vision]: t('Vision', 'Visión'),
    },
    groupId: t('Group', 'Grupo'),
    memberId: t('Member ID', 'ID de miembro'),
    notAvailable: t('Not available', 'No disponible'),
    plan: t('Plan', 'Plan'),
    rxbin: t('RxBIN', 'RxBIN'),
    rxgrp: t('RxGRP', 'RxGRP'),
    rxpcn: t('RxPCN', 'RxPCN'),
  },
  zoomIdCardDialog: {
    close: t('Close', 'Cerrar'),
    slider: t('Zoom', 'Ampliación'),
    subtitle: t(
      'Move the slider to zoom, then drag the card to see the rest of it.',
      'Mueva el control para ampliar y arrastre la tarjeta para ver el resto.',
    ),
    title: t('Zoom in on your ID card', 'Amplíe su tarjeta de identificación'),
  },
});
