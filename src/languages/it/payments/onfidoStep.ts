/*
 * Provides the Italian text for an identity check made with a document image and a selfie or
 * video. The strings cover the terms to accept, requests for camera and microphone access, and
 * separate messages for different reasons a document or selfie is refused, so the user learns what
 * to upload instead.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * acceptTerms stops after "accettato" with no object, so it reads as a full sentence when the
 * names of the accepted terms follow it. butFirst quotes the button label "Accetta", and the two
 * permission messages spell out a settings path, so these must keep matching what the user sees on
 * screen.
 */
export const onfidoStep = {
    acceptTerms: 'Continuando con la richiesta di attivare il tuo Tallivo Wallet, confermi di aver letto, compreso e accettato',
    butFirst: 'Prima, però, la parte noiosa. Leggi le note legali nel prossimo passaggio e, quando vuoi, fai clic su "Accetta".',
    cameraPermissionsNotGranted: "Abilita l'accesso alla fotocamera",
    cameraRequestMessage:
        "Per completare la verifica del conto bancario ci serve l'accesso alla fotocamera. Abilitalo in Impostazioni > New Tallivo.",
    documentNeedsBetterQuality:
        "Il tuo documento sembra danneggiato o privo di elementi di sicurezza. Carica un'immagine originale di un documento integro e interamente visibile.",
    facialScan: 'Politica e autorizzazione alla scansione facciale di Onfido',
    genericError: 'Si è verificato un errore in questo passaggio. Riprova.',
    imageNeedsBetterQuality:
        "C'è un problema con la qualità dell'immagine del documento. Caricane una nuova in cui si veda chiaramente tutto il documento.",
    letsVerifyIdentity: 'Verifichiamo la tua identità',
    microphonePermissionsNotGranted: "Abilita l'accesso al microfono",
    microphoneRequestMessage:
        "Per completare la verifica del conto bancario ci serve l'accesso al microfono. Abilitalo in Impostazioni > New Tallivo.",
    originalDocumentNeeded: "Carica un'immagine originale del documento, non uno screenshot o una scansione.",
    selfieIssue: "C'è un problema con il tuo selfie/video. Caricane uno ripreso dal vivo.",
    selfieNotLive: 'Il tuo selfie/video non sembra ripreso dal vivo. Caricane uno ripreso dal vivo.',
    selfieNotMatching: 'Il tuo selfie/video non corrisponde al documento. Caricane uno nuovo in cui il viso sia ben visibile.',
    tryAgain: 'Riprova',
    verifyIdentity: 'Verifica identità',
} satisfies TranslationTable['onfidoStep'];
