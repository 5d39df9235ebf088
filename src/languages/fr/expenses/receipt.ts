/*
 * Holds the French texts for adding, scanning and deleting receipts, including camera, file and
 * location problems. Most are fixed strings. The ones that need an address, a phone number or a
 * help link are functions returning HTML-like markup, so their results must go to something that
 * renders tags. Single and multiple uploads have separate wording because the French pronoun
 * changes from "le" to "les".
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Ajouter un reçu',
    allowLocationFromSetting:
        "L'accès à la localisation nous aide à garder votre fuseau horaire et votre devise précis où que vous alliez. Veuillez autoriser l'accès à la localisation dans les paramètres de permission de votre appareil.",
    // Expects both values: contactMethodsUrl becomes the link target and phoneNumber the number
    // that receives the texts. The number to be added by the user is a different one and is not
    // passed in.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Ajoutez votre numéro</a> pour envoyer des reçus par SMS au ${phoneNumber}</label-text>`,
    // The link covers just the first words of the sentence; the rest is plain text inside the same
    // label-text element.
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Télécharger l’application</a> pour scanner depuis votre téléphone</label-text>`,
    // The address is inserted twice, as the mailto target and as the visible link text, so it has
    // to be a bare address with no display name around it.
    alternativeMethodsForwardReceipts: ({email}) =>
        `<label-text>Transférez les reçus à <a href="mailto:${email}">${email}</a></label-text>`,
    // States the limit to US numbers in the text itself; nothing here checks the number that is
    // passed.
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Envoyez des reçus par SMS au ${phoneNumber} (numéros US uniquement)</label-text>`,
    alternativeMethodsTitle: 'Autres façons d’ajouter des reçus\u00A0:',
    cameraAccess: "L'accès à la caméra est requis pour prendre des photos des reçus.",
    cameraErrorMessage: "Une erreur s'est produite lors de la prise de la photo. Veuillez réessayer.",
    cameraErrorTitle: 'Erreur de caméra',
    chooseFile: 'Choisir un fichier',
    chooseFiles: 'Choisir des fichiers',
    deleteConfirmation: 'Êtes-vous sûr de vouloir supprimer ce reçu ?',
    deleteReceipt: 'Supprimer le reçu',
    // Takes no arguments but is still a function, so the link constant is read when the message is
    // asked for and not while the module loads. Callers must invoke it like the other functions
    // here.
    deniedCameraAccess: () =>
        `L'accès à la caméra n'a toujours pas été accordé, veuillez suivre <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">ces instructions</a>.`,
    desktopSubtitleMultiple: 'ou faites-les glisser ici',
    desktopSubtitleSingle: 'ou faites-le glisser ici',
    dropMessage: 'Déposez votre fichier ici',
    dropTitle: 'Déposez ici',
    flash: 'flash',
    gallery: 'galerie',
    locationAccessMessage: "L'accès à la localisation nous aide à garder votre fuseau horaire et votre devise précis où que vous alliez.",
    locationAccessTitle: "Autoriser l'accès à la localisation",
    locationErrorMessage: "L'accès à la localisation nous aide à garder votre fuseau horaire et votre devise précis où que vous alliez.",
    locationErrorTitle: "Autoriser l'accès à la localisation",
    multiScan: 'numérisation multiple',
    noCamera: "Aucune caméra ne répond. Branchez-en une, ou fermez le programme qui l'utilise.",
    fileGone: "Le fichier n'est plus disponible dans cette fenêtre. Veuillez ajouter le reçu à nouveau.",
    report: 'Rapport',
    scanFailed: 'Le reçu n’a pas pu être scanné, car il manque le commerçant, la date ou le montant.',
    shutter: 'déclencheur',
    takePhoto: 'Prendre une photo',
    upload: 'Importer le reçu',
    uploadMultiple: 'Importer des reçus',
} satisfies TranslationTable['receipt'];
