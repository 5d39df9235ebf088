/*
 * Supplies the Italian texts for adding a receipt by camera, file or other channels, and for the
 * errors met on the way. The functions return markup with links built from the caller's values or
 * from CONST; the rest are fixed strings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The pronouns in the desktop subtitles agree with the noun in the upload labels: "trascinala"
 * goes with "ricevuta" and "trascinale" with "ricevute". Changing one noun means changing its
 * pronoun too.
 */
export const receipt = {
    addReceipt: 'Aggiungi ricevuta',
    allowLocationFromSetting:
        "L'accesso alla posizione ci aiuta a mantenere corretti fuso orario e valuta ovunque tu vada. Consentilo nelle autorizzazioni del tuo dispositivo.",
    // Here phoneNumber is the number that receives the SMS, while the link leads to where users
    // add their own.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Aggiungi il tuo numero</a> per inviare ricevute via SMS a ${phoneNumber}</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Scarica l'app</a> per scansionare dal telefono</label-text>`,
    // The address is used twice, as the mailto target and as the visible text, so it must be a
    // bare email address.
    alternativeMethodsForwardReceipts: ({email}) => `<label-text>Inoltra le ricevute a <a href="mailto:${email}">${email}</a></label-text>`,
    alternativeMethodsTextReceipts: ({phoneNumber}) => `<label-text>Invia ricevute via SMS a ${phoneNumber} (solo numeri USA)</label-text>`,
    alternativeMethodsTitle: 'Altri modi per aggiungere ricevute:',
    cameraAccess: "Per fotografare le ricevute serve l'accesso alla fotocamera.",
    cameraErrorMessage: 'Si è verificato un errore durante lo scatto. Riprova.',
    cameraErrorTitle: 'Errore della fotocamera',
    chooseFile: 'Scegli file',
    chooseFiles: 'Scegli i file',
    deleteConfirmation: 'Sei sicuro di voler eliminare questa ricevuta?',
    deleteReceipt: 'Elimina ricevuta',
    // A function although it takes no arguments, so the address of the instructions is read from
    // CONST when the text is requested.
    deniedCameraAccess: () =>
        `L'accesso alla fotocamera non è ancora stato concesso: segui <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">queste istruzioni</a>.`,
    desktopSubtitleMultiple: 'oppure trascinale qui',
    desktopSubtitleSingle: 'oppure trascinala qui',
    dropMessage: 'Rilascia qui il file',
    dropTitle: 'Rilascia qui',
    flash: 'flash',
    gallery: 'galleria',
    locationAccessMessage: "L'accesso alla posizione ci aiuta a mantenere corretti fuso orario e valuta ovunque tu vada.",
    locationAccessTitle: "Consenti l'accesso alla posizione",
    locationErrorMessage: "L'accesso alla posizione ci aiuta a mantenere corretti fuso orario e valuta ovunque tu vada.",
    locationErrorTitle: "Consenti l'accesso alla posizione",
    multiScan: 'scansione multipla',
    noCamera: 'Nessuna fotocamera risponde. Collegane una o chiudi il programma che la sta usando.',
    fileGone: 'Il file non è più disponibile in questa finestra. Aggiungi di nuovo la ricevuta.',
    report: 'Report',
    scanFailed: "Impossibile scansionare la ricevuta: manca l'esercente, la data o l'importo.",
    shutter: 'scatto',
    takePhoto: 'Scatta una foto',
    upload: 'Carica ricevuta',
    uploadMultiple: 'Carica ricevute',
} satisfies TranslationTable['receipt'];
