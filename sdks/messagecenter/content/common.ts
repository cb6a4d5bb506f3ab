import { cannotTellYet, type Translate } from '@core/content';
import { MessageCenter } from '@core/models';

const { FolderType, FromType, MessageStatus } = MessageCenter;

/** By the back end's sender code. A code without an entry is shown as `customerSupport`. */
const fromType = (t: Translate): Partial<Record<string, string>> & { customerSupport: string } => ({
  customerSupport: t('Customer Support', 'Atención al cliente'),
  [FromType.ADHERANCE]: t('Pharmacy Care Team', 'Equipo de farmacia'),
  [FromType.CARE_GAPS]: t('Your Care Team', 'Su equipo de atención'),
  [FromType.CHAT_TRANSCRIPT]: t('Live Chat', 'Chat en vivo'),
  [FromType.COST_OF_SAVINGS]: t('Savings Tips', 'Consejos de ahorro'),
  [FromType.RHI]: t('Wellness Team', 'Equipo de bienestar'),
  [FromType.SMART_REWARD]: t('Rewards', 'Recompensas'),
});

export const commonTexts = (t: Translate) => ({
  fromType: fromType(t),
  screenTitles: {
    compose: t('New Message', 'Nuevo mensaje'),
    detail: t('Message', 'Mensaje'),
    grievancesAppeals: t('Grievances and Appeals', 'Quejas y apelaciones'),
    summary: t('Messages', 'Mensajes'),
  },
  common: {
    attachmentIconAccessibilityLabel: '${module}, ${count} ${attachmentLabel}',
    attachmentIconSingular: t('attachment', 'archivo adjunto'),
    attachmentIconPlural: t('attachments', 'archivos adjuntos'),
    cancel: t('Cancel', 'Cancelar'),
    contactUs: t('Contact us', 'Contáctenos'),
    send: t('Send', 'Enviar'),
    sendFailed: t(
      "We couldn't send this. What you wrote is still here, so please try again.",
      'No pudimos enviarlo. Lo que escribió sigue aquí; inténtelo de nuevo.',
    ),
    sendUnsettled: cannotTellYet(t, 'Sent', 'Enviados'),
    today: t('Today', 'Hoy'),
    yesterday: t('Yesterday', 'Ayer'),
  },
  actions: {
    archive: t('Archive', 'Archivar'),
    delete: t('Delete', 'Eliminar'),
    flag: t('Flag', 'Destacar'),
    inbox: t('Restore', 'Restaurar'),
    reply: t('Reply', 'Responder'),
    unflag: t('Unflag', 'Quitar destacado'),
  },
  /** For those who can't see that it has left the list. */
  moved: {
    [MessageStatus.ARCHIVED]: t('Message archived', 'Mensaje archivado'),
    [MessageStatus.DELETED]: t('Message deleted', 'Mensaje eliminado'),
    [MessageStatus.INBOX]: t('Message restored', 'Mensaje restaurado'),
  },
  confirmDelete: {
    title: t('Delete this message?', '¿Eliminar este mensaje?'),
    message: t(
      'The whole conversation will be removed from this folder.',
      'Se quitará toda la conversación de esta carpeta.',
    ),
  },
  attachmentDrawer: {
    attachments: t('Attachments', 'Archivos adjuntos'),
    attachFile: t('Attach a file', 'Adjuntar un archivo'),
    done: t('Done', 'Listo'),
    hint: t(
      'You can attach PDF, Word and Excel files of up to ${singleSize} each, ${totalSize} in all.',
      'Puede adjuntar archivos PDF, Word y Excel de hasta ${singleSize} cada uno y ${totalSize} en total.',
    ),
    invalidAttachments: t(
      'Remove the files that could not be attached before you send.',
      'Quite los archivos que no se pudieron adjuntar antes de enviar.',
    ),
    permissionDeniedErrorMessage: t(
      'The app is not allowed to open your files.',
      'La aplicación no tiene permiso para abrir sus archivos.',
    ),
    previewUnavailableErrorMessage: t(
      "We can't show a preview of this file.",
      'No podemos mostrar una vista previa de este archivo.',
    ),
    updatePermission: t('Allow it in Settings', 'Permitirlo en Configuración'),
    validationErrors: {
      duplicateFile: t('This file is already attached.', 'Este archivo ya está adjunto.'),
      fileSize: t('This file is larger than ${maxSize}.', 'Este archivo pesa más de ${maxSize}.'),
      genericError: t(
        "We couldn't upload this file. Remove it and try again.",
        'No pudimos subir este archivo. Quítelo e inténtelo de nuevo.',
      ),
      invalidFileType: t(
        'Only PDF, Word and Excel files can be attached.',
        'Solo se pueden adjuntar archivos PDF, Word y Excel.',
      ),
      passwordProtected: t(
        'Files with a password cannot be attached.',
        'No se pueden adjuntar archivos con contraseña.',
      ),
      totalSize: t(
        'Together your files are larger than ${maxSize}.',
        'En total, sus archivos pesan más de ${maxSize}.',
      ),
    },
  },
  folders: {
    [FolderType.ARCHIVED]: t('Archived', 'Archivados'),
    [FolderType.CHAT_TRANSCRIPTS]: t('Chat transcripts', 'Chats anteriores'),
    [FolderType.DELETED]: t('Deleted', 'Eliminados'),
    [FolderType.IMPORTANT]: t('Important', 'Importantes'),
    [FolderType.INBOX]: t('Inbox', 'Recibidos'),
    [FolderType.SENT]: t('Sent', 'Enviados'),
    [FolderType.UNREAD]: t('Unread', 'No leídos'),
  },
});
