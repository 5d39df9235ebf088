/*
 * Spanish text for an identity check based on a document image and a selfie or video. It covers
 * the consent wording, the requests for camera and microphone access, and the failure messages
 * with advice on trying again. Failures are split by cause, so a damaged document, an unclear
 * image and a selfie that doesn't match lead to different advice.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * acceptTerms ends in a space because its sentence is unfinished: the name of the terms goes after
 * it, and trimming the space would run the words together. butFirst quotes the button label
 * 'Aceptar', so it has to change along with that label.
 */
export const onfidoStep = {
    acceptTerms: 'Al continuar con la solicitud para activar tu Billetera Tallivo, confirmas que has leído, comprendes y aceptas ',
    butFirst: 'Pero primero, lo aburrido. Lee el texto legal en el siguiente paso y haz clic en "Aceptar" cuando estés listo.',
    cameraPermissionsNotGranted: 'Permiso para acceder a la cámara',
    cameraRequestMessage:
        'Necesitamos acceso a tu cámara para completar la verificación de la cuenta bancaria. Actívalo en Configuración > New Tallivo.',
    documentNeedsBetterQuality:
        'Parece que tu identificación está dañada o le faltan elementos de seguridad. Sube una imagen original de una identificación en buen estado que se vea completa.',
    facialScan: 'Política y autorización de escaneo facial de Onfido',
    genericError: 'Se ha producido un error al procesar este paso. Por favor, inténtalo de nuevo.',
    imageNeedsBetterQuality:
        'Hay un problema con la calidad de la imagen de tu identificación. Sube otra en la que se vea completa y con claridad.',
    letsVerifyIdentity: 'Vamos a verificar tu identidad',
    microphonePermissionsNotGranted: 'Permiso para acceder al micrófono',
    microphoneRequestMessage:
        'Necesitamos acceso a tu micrófono para completar la verificación de la cuenta bancaria. Actívalo en Configuración > New Tallivo.',
    originalDocumentNeeded: 'Por favor, sube una imagen original de tu identificación, no una captura de pantalla ni una imagen escaneada.',
    selfieIssue: 'Hay un problema con tu selfi o vídeo. Por favor, sube uno tomado en el momento.',
    selfieNotLive: 'Tu selfi o vídeo no parece tomado en el momento. Por favor, sube uno tomado en directo.',
    selfieNotMatching: 'Tu selfi o vídeo no coincide con tu identificación. Sube otro en el que se te vea bien la cara.',
    tryAgain: 'Intentar otra vez',
    verifyIdentity: 'Verificar identidad',
} satisfies TranslationTable['onfidoStep'];
