/*
 * Provides the German texts for adding a receipt by camera, file, app, email or SMS, including
 * permission requests and error messages. Entries that need a number, address or link are
 * functions returning markup, so they must be shown by something that renders it. The rest are
 * plain strings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Beleg hinzufügen',
    allowLocationFromSetting:
        'Mit dem Standortzugriff stimmen Zeitzone und Währung, wo immer Sie sind. Bitte erlauben Sie den Standortzugriff in den Berechtigungen Ihres Geräts.',
    // The link goes to the contact methods, while phoneNumber is the number that receives the
    // receipts, not the user's own.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Fügen Sie Ihre Nummer hinzu</a>, um Belege an ${phoneNumber} zu senden</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">App herunterladen</a>, um mit Ihrem Telefon zu scannen</label-text>`,
    // The address is used twice, as the mailto target and as the visible link text, so it must be
    // a bare address without a display name.
    alternativeMethodsForwardReceipts: ({email}) =>
        `<label-text>Leiten Sie Belege an <a href="mailto:${email}">${email}</a> weiter</label-text>`,
    // The number is plain text here, with no link, and the wording limits the service to US
    // numbers.
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Senden Sie Belege per SMS an ${phoneNumber} (nur US-Nummern)</label-text>`,
    alternativeMethodsTitle: 'Weitere Wege, Belege hinzuzufügen:',
    cameraAccess: 'Zum Fotografieren von Belegen ist der Kamerazugriff erforderlich.',
    cameraErrorMessage: 'Beim Fotografieren ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    cameraErrorTitle: 'Kamerafehler',
    chooseFile: 'Datei auswählen',
    chooseFiles: 'Dateien auswählen',
    deleteConfirmation: 'Möchten Sie diesen Beleg wirklich löschen?',
    deleteReceipt: 'Beleg löschen',
    // Takes no argument because the link comes from CONST, which is read when the function is
    // called.
    deniedCameraAccess: () =>
        `Kamerazugriff wurde noch nicht gewährt, bitte befolgen Sie <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">diese Anweisungen</a>.`,
    desktopSubtitleMultiple: 'oder hierher ziehen und ablegen',
    desktopSubtitleSingle: 'oder hierher ziehen und ablegen',
    dropMessage: 'Datei hier ablegen',
    dropTitle: 'Hier ablegen',
    flash: 'Blitz',
    gallery: 'Galerie',
    locationAccessMessage: 'Mit dem Standortzugriff stimmen Zeitzone und Währung, wo immer Sie sind.',
    locationAccessTitle: 'Standortzugriff erlauben',
    locationErrorMessage: 'Mit dem Standortzugriff stimmen Zeitzone und Währung, wo immer Sie sind.',
    locationErrorTitle: 'Standortzugriff erlauben',
    multiScan: 'Mehrfach-Scan',
    noCamera: 'Keine Kamera antwortet. Schließen Sie eine an oder beenden Sie das Programm, das sie gerade verwendet.',
    fileGone: 'Die Datei ist in diesem Fenster nicht mehr verfügbar. Bitte fügen Sie den Beleg erneut hinzu.',
    report: 'Bericht',
    scanFailed: 'Der Beleg konnte nicht gescannt werden, da Händler, Datum oder Betrag fehlen.',
    shutter: 'Auslöser',
    takePhoto: 'Ein Foto machen',
    upload: 'Beleg hochladen',
    uploadMultiple: 'Belege hochladen',
} satisfies TranslationTable['receipt'];
