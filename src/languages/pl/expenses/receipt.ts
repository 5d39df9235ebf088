/*
 * Supplies the Polish texts for adding a receipt by camera, file, text message or e-mail, and for
 * the permission and device errors along the way. The alternativeMethods functions return markup
 * wrapped in a label-text element and take their addresses and numbers from the caller. File texts
 * come in a singular and a plural version, such as upload and uploadMultiple, and the caller picks
 * the one that fits.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Dodaj paragon',
    allowLocationFromSetting:
        'Dostęp do lokalizacji pomaga nam ustawiać właściwą strefę czasową i walutę, gdziekolwiek jesteś. Zezwól na niego w ustawieniach uprawnień urządzenia.',
    // Two numbers are involved: the link leads to where readers add their own, while phoneNumber
    // is the one that receives the receipts.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Dodaj swój numer</a>, aby wysyłać paragony SMS-em na ${phoneNumber}</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Pobierz aplikację</a>, aby skanować telefonem</label-text>`,
    // The address is used twice, as the mailto target and as the visible text, so the two cannot
    // differ.
    alternativeMethodsForwardReceipts: ({email}) => `<label-text>Przekazuj paragony na <a href="mailto:${email}">${email}</a></label-text>`,
    // Unlike alternativeMethodsAddPhoneNumber, this variant has no link and states the limit to US
    // numbers. Nothing here decides between the two; the caller does.
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Wysyłaj paragony SMS-em na ${phoneNumber} (tylko numery w USA)</label-text>`,
    alternativeMethodsTitle: 'Inne sposoby dodawania paragonów:',
    cameraAccess: 'Do fotografowania paragonów potrzebny jest dostęp do aparatu.',
    cameraErrorMessage: 'Wystąpił błąd podczas robienia zdjęcia. Spróbuj ponownie.',
    cameraErrorTitle: 'Błąd aparatu',
    chooseFile: 'Wybierz plik',
    chooseFiles: 'Wybierz pliki',
    deleteConfirmation: 'Czy na pewno chcesz usunąć ten paragon?',
    deleteReceipt: 'Usuń paragon',
    // Takes no parameters, yet is a function so that the link target is read from CONST at the
    // time of the call.
    deniedCameraAccess: () =>
        `Nadal nie przyznano dostępu do aparatu. Postępuj zgodnie z <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">tymi instrukcjami</a>.`,
    desktopSubtitleMultiple: 'lub przeciągnij je tutaj',
    desktopSubtitleSingle: 'lub przeciągnij go tutaj',
    dropMessage: 'Upuść plik tutaj',
    dropTitle: 'Możesz puścić',
    flash: 'lampa błyskowa',
    gallery: 'galeria',
    locationAccessMessage: 'Dostęp do lokalizacji pomaga nam ustawiać właściwą strefę czasową i walutę, gdziekolwiek jesteś.',
    locationAccessTitle: 'Zezwól na dostęp do lokalizacji',
    locationErrorMessage: 'Dostęp do lokalizacji pomaga nam ustawiać właściwą strefę czasową i walutę, gdziekolwiek jesteś.',
    locationErrorTitle: 'Zezwól na dostęp do lokalizacji',
    multiScan: 'skanowanie seryjne',
    noCamera: 'Żaden aparat nie odpowiada. Podłącz go lub zamknij program, który z niego korzysta.',
    fileGone: 'Plik nie jest już dostępny w tym oknie. Dodaj paragon ponownie.',
    report: 'Raport',
    scanFailed: 'Nie udało się zeskanować paragonu, ponieważ brakuje na nim sprzedawcy, daty lub kwoty.',
    shutter: 'migawka',
    takePhoto: 'Zrób zdjęcie',
    upload: 'Prześlij paragon',
    uploadMultiple: 'Prześlij paragony',
} satisfies TranslationTable['receipt'];
