/*
 * Supplies the French wording for identity verification with a document and a selfie or video. It
 * runs from the legal introduction through camera and microphone access to the reasons a capture
 * can be refused. All entries are fixed strings, so the caller picks the message that matches the
 * failure.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The acceptTerms text ends on 'accepté' with no object, so the documents being accepted have to
 * follow it. The refusal messages are distinct: documentNeedsBetterQuality concerns a damaged
 * document, imageNeedsBetterQuality a poor picture of it, and originalDocumentNeeded a screenshot
 * or scan. For selfies, selfieNotLive means the capture does not look live, and selfieNotMatching
 * means the face differs from the document.
 */
export const onfidoStep = {
    acceptTerms: "En continuant avec la demande d'activation de votre Tallivo Wallet, vous confirmez que vous avez lu, compris et accepté",
    butFirst:
        "Mais d'abord, les formalités. Lisez les mentions légales à l'étape suivante, puis cliquez sur « Accepter » quand vous êtes prêt.",
    cameraPermissionsNotGranted: "Activer l'accès à la caméra",
    cameraRequestMessage:
        "Nous avons besoin d'accéder à votre appareil photo pour compléter la vérification de votre compte bancaire. Veuillez l'activer via Réglages > New Tallivo.",
    documentNeedsBetterQuality:
        "Votre pièce d'identité semble être endommagée ou avoir des caractéristiques de sécurité manquantes. Veuillez télécharger une image originale d'une pièce d'identité non endommagée et entièrement visible.",
    facialScan: "Politique et autorisation de scan facial d'Onfido",
    genericError: "Une erreur s'est produite lors du traitement de cette étape. Veuillez réessayer.",
    imageNeedsBetterQuality:
        "Il y a un problème avec la qualité de l'image de votre pièce d'identité. Veuillez télécharger une nouvelle image où l'ensemble de votre pièce d'identité est clairement visible.",
    letsVerifyIdentity: 'Vérifions votre identité',
    microphonePermissionsNotGranted: "Activer l'accès au microphone",
    microphoneRequestMessage:
        "Nous avons besoin d'accéder à votre microphone pour terminer la vérification de votre compte bancaire. Veuillez l'activer via Paramètres > New Tallivo.",
    originalDocumentNeeded:
        "Veuillez télécharger une image originale de votre pièce d'identité plutôt qu'une capture d'écran ou une image numérisée.",
    selfieIssue: 'Il y a un problème avec votre selfie/vidéo. Veuillez télécharger un selfie/vidéo en direct.',
    selfieNotLive: 'Votre selfie/vidéo ne semble pas être une photo/vidéo en direct. Veuillez télécharger un selfie/vidéo en direct.',
    selfieNotMatching:
        "Votre selfie/vidéo ne correspond pas à votre pièce d'identité. Veuillez télécharger un nouveau selfie/vidéo où votre visage est clairement visible.",
    tryAgain: 'Réessayer',
    verifyIdentity: "Vérifier l'identité",
} satisfies TranslationTable['onfidoStep'];
