/*
 * Holds the Spanish texts for adding a receipt by camera, file, SMS or email, with the permission
 * and error messages around them. Plain labels are strings. The alternativeMethods functions
 * return small HTML fragments inside a label-text tag, so they need a renderer that understands
 * that tag and links, and the caller supplies the addresses and numbers.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Añadir recibo',
    allowLocationFromSetting:
        'El acceso a la ubicación nos ayuda a mantener al día tu zona horaria y tu moneda vayas donde vayas. Permítelo en los ajustes de permisos de tu dispositivo.',
    // Only the call to add a number is linked; the phone number that receives the receipts stays
    // plain text.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Añade tu número</a> para enviar recibos por SMS al ${phoneNumber}</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Descarga la aplicación</a> para escanear desde tu teléfono</label-text>`,
    // The same email serves as the mailto target and as the visible text, so the two cannot
    // differ.
    alternativeMethodsForwardReceipts: ({email}) => `<label-text>Reenvía recibos a <a href="mailto:${email}">${email}</a></label-text>`,
    // Has no link, unlike its neighbours: the number is shown as given, followed by the limit to
    // US numbers.
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Envía recibos por SMS al ${phoneNumber} (solo números de EE. UU.)</label-text>`,
    alternativeMethodsTitle: 'Otras formas de añadir recibos:',
    cameraAccess: 'Se necesita acceso a la cámara para fotografiar recibos.',
    cameraErrorMessage: 'Se ha producido un error al hacer la foto. Por favor, inténtalo de nuevo.',
    cameraErrorTitle: 'Error de la cámara',
    chooseFile: 'Elegir archivo',
    chooseFiles: 'Elegir archivos',
    deleteConfirmation: '¿Estás seguro de que quieres eliminar este recibo?',
    deleteReceipt: 'Eliminar recibo',
    // Takes no argument, but being a function it reads the instructions URL when the text is
    // requested.
    deniedCameraAccess: () =>
        `Aún no se ha concedido el acceso a la cámara. Sigue <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">estas instrucciones</a>.`,
    desktopSubtitleMultiple: 'o arrástralos y suéltalos aquí',
    desktopSubtitleSingle: 'o arrástralo y suéltalo aquí',
    dropMessage: 'Suelta tu archivo aquí',
    dropTitle: 'Suéltalo',
    flash: 'flash',
    gallery: 'galería',
    locationAccessMessage: 'El acceso a la ubicación nos ayuda a mantener al día tu zona horaria y tu moneda vayas donde vayas.',
    locationAccessTitle: 'Permitir acceso a la ubicación',
    locationErrorMessage: 'El acceso a la ubicación nos ayuda a mantener al día tu zona horaria y tu moneda vayas donde vayas.',
    locationErrorTitle: 'Permitir acceso a la ubicación',
    multiScan: 'escaneo múltiple',
    noCamera: 'Ninguna cámara responde. Conecta una o cierra el programa que la está usando.',
    fileGone: 'El archivo ya no está disponible en esta ventana. Por favor, añade el recibo de nuevo.',
    report: 'Informe',
    scanFailed: 'No se pudo escanear el recibo porque le falta el comerciante, la fecha o el importe.',
    shutter: 'disparador',
    takePhoto: 'Hacer una foto',
    upload: 'Subir recibo',
    uploadMultiple: 'Subir recibos',
} satisfies TranslationTable['receipt'];
