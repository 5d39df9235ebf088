/*
 * Polish texts for identity verification with a document photo and a selfie or recording. They ask
 * for camera and microphone access, explain why an image was rejected and offer another try. The
 * rejection messages each name a cause and what to send instead.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * acceptTerms breaks off after "akceptujesz" and needs the names of the accepted documents after
 * it. butFirst quotes the button label „Akceptuj”, and the camera and microphone messages quote a
 * path in the settings, so those words must match what the user sees on screen. selfieNotLive and
 * selfieNotMatching differ in cause: the first doubts a live capture, the second a match with the
 * document.
 */
export const onfidoStep = {
    acceptTerms: 'Kontynuując prośbę o aktywację Portfela Tallivo, potwierdzasz, że przeczytałeś, rozumiesz i akceptujesz',
    butFirst: 'Najpierw formalności. Przeczytaj informacje prawne w następnym kroku, a potem kliknij „Akceptuj”.',
    cameraPermissionsNotGranted: 'Włącz dostęp do aparatu',
    cameraRequestMessage: 'Do weryfikacji konta bankowego potrzebujemy dostępu do aparatu. Włącz go w Ustawieniach > New Tallivo.',
    documentNeedsBetterQuality:
        'Twój dokument tożsamości wygląda na uszkodzony lub brakuje w nim zabezpieczeń. Prześlij oryginalne zdjęcie nieuszkodzonego dokumentu, widocznego w całości.',
    facialScan: 'Polityka i Zgoda na Skanowanie Twarzy Onfido',
    genericError: 'Wystąpił błąd podczas przetwarzania tego kroku. Spróbuj ponownie.',
    imageNeedsBetterQuality: 'Zdjęcie dokumentu tożsamości ma zbyt niską jakość. Prześlij nowe, na którym wyraźnie widać cały dokument.',
    letsVerifyIdentity: 'Zweryfikujmy Twoją tożsamość',
    microphonePermissionsNotGranted: 'Włącz dostęp do mikrofonu',
    microphoneRequestMessage: 'Do weryfikacji konta bankowego potrzebujemy dostępu do mikrofonu. Włącz go w Ustawieniach > New Tallivo.',
    originalDocumentNeeded: 'Prześlij oryginalne zdjęcie dokumentu tożsamości, a nie zrzut ekranu ani skan.',
    selfieIssue: 'Wystąpił problem z Twoim selfie lub nagraniem. Prześlij selfie lub nagranie wykonane na żywo.',
    selfieNotLive: 'Twoje selfie lub nagranie nie wygląda na wykonane na żywo. Prześlij selfie lub nagranie wykonane na żywo.',
    selfieNotMatching: 'Twoje selfie lub nagranie nie pasuje do dokumentu tożsamości. Prześlij nowe, na którym wyraźnie widać Twoją twarz.',
    tryAgain: 'Spróbuj ponownie',
    verifyIdentity: 'Zweryfikuj tożsamość',
} satisfies TranslationTable['onfidoStep'];
