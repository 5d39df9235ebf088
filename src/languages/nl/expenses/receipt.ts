/*
 * Supplies the Dutch texts for adding a receipt by camera, file or drag and drop, with the
 * matching permission and error messages. The alternativeMethods functions describe other routes,
 * and each wraps its sentence in a label-text tag, so they share one style and need markup
 * rendering. Addresses and numbers come from the caller, except for the camera instructions link,
 * which is taken from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Bon toevoegen',
    allowLocationFromSetting:
        'Met locatietoegang houden we uw tijdzone en valuta overal juist. Sta locatietoegang toe in de instellingen van uw apparaat.',
    // phoneNumber is the number that receives the receipts, not the user's own; contactMethodsUrl
    // leads to where the user adds theirs.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Voeg je nummer toe</a> om bonnetjes naar ${phoneNumber} te sms'en</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Download de app</a> om met je telefoon te scannen</label-text>`,
    // The address is used twice, as the mail link's target and as its visible text, so the two
    // cannot differ.
    alternativeMethodsForwardReceipts: ({email}) =>
        `<label-text>Stuur bonnetjes door naar <a href="mailto:${email}">${email}</a></label-text>`,
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Sms bonnetjes naar ${phoneNumber} (alleen Amerikaanse nummers)</label-text>`,
    alternativeMethodsTitle: 'Andere manieren om bonnetjes toe te voegen:',
    cameraAccess: 'Er is cameratoegang nodig om bonnetjes te fotograferen.',
    cameraErrorMessage: 'Er is een fout opgetreden bij het maken van de foto. Probeer het opnieuw.',
    cameraErrorTitle: 'Camerafout',
    chooseFile: 'Bestand kiezen',
    chooseFiles: 'Bestanden kiezen',
    deleteConfirmation: 'Weet je zeker dat je dit bonnetje wilt verwijderen?',
    deleteReceipt: 'Bon verwijderen',
    // Takes no arguments but is still a function, so callers must call it to get the text.
    deniedCameraAccess: () =>
        `Camera-toegang is nog steeds niet verleend, volg alstublieft <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">deze instructies</a>.`,
    desktopSubtitleMultiple: 'of sleep ze hierheen',
    desktopSubtitleSingle: 'of sleep het hierheen',
    dropMessage: 'Zet je bestand hier neer',
    dropTitle: 'Hier neerzetten',
    flash: 'flitser',
    gallery: 'galerij',
    locationAccessMessage: 'Met locatietoegang houden we uw tijdzone en valuta overal juist.',
    locationAccessTitle: 'Locatietoegang toestaan',
    locationErrorMessage: 'Met locatietoegang houden we uw tijdzone en valuta overal juist.',
    locationErrorTitle: 'Locatietoegang toestaan',
    multiScan: 'multi-scan',
    noCamera: 'Er reageert geen camera. Sluit er een aan of sluit het programma dat de camera gebruikt.',
    fileGone: 'Het bestand is in dit venster niet meer beschikbaar. Voeg het bonnetje opnieuw toe.',
    report: 'Rapport',
    scanFailed: 'De bon kon niet worden gescand omdat de handelaar, de datum of het bedrag ontbreekt.',
    shutter: 'sluiter',
    takePhoto: 'Foto maken',
    upload: 'Bonnetje uploaden',
    uploadMultiple: 'Bonnetjes uploaden',
} satisfies TranslationTable['receipt'];
