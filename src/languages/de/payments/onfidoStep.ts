import type {TranslationTable} from '@src/languages/types';

export const onfidoStep = {
    acceptTerms:
        'Indem Sie mit der Anfrage zur Aktivierung Ihres Tallivo Wallets fortfahren, bestätigen Sie, dass Sie gelesen haben, verstehen und akzeptieren',
    butFirst:
        'Aber zuerst das Kleingedruckte. Lesen Sie im nächsten Schritt die rechtlichen Hinweise und klicken Sie auf "Akzeptieren", wenn Sie bereit sind.',
    cameraPermissionsNotGranted: 'Kamerazugriff aktivieren',
    cameraRequestMessage:
        'Wir benötigen Zugriff auf Ihre Kamera, um die Verifizierung des Bankkontos abzuschließen. Bitte aktivieren Sie ihn unter Einstellungen > New Tallivo.',
    documentNeedsBetterQuality:
        'Ihr Ausweis scheint beschädigt zu sein, oder es fehlen Sicherheitsmerkmale. Bitte laden Sie ein Originalbild eines unbeschädigten, vollständig sichtbaren Ausweises hoch.',
    facialScan: 'Onfidos Richtlinie und Freigabe zur Gesichtserkennung',
    genericError: 'Bei diesem Schritt ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    imageNeedsBetterQuality:
        'Die Bildqualität Ihres Ausweises reicht nicht aus. Bitte laden Sie ein neues Bild hoch, auf dem der ganze Ausweis deutlich zu sehen ist.',
    letsVerifyIdentity: 'Lassen Sie uns Ihre Identität verifizieren',
    microphonePermissionsNotGranted: 'Mikrofonzugriff aktivieren',
    microphoneRequestMessage:
        'Wir benötigen Zugriff auf Ihr Mikrofon, um die Verifizierung des Bankkontos abzuschließen. Bitte aktivieren Sie ihn unter Einstellungen > New Tallivo.',
    originalDocumentNeeded: 'Bitte laden Sie ein Originalbild Ihres Ausweises hoch, keinen Screenshot und keinen Scan.',
    selfieIssue: 'Es gibt ein Problem mit Ihrem Selfie/Video. Bitte laden Sie ein live aufgenommenes Selfie/Video hoch.',
    selfieNotLive: 'Ihr Selfie/Video scheint keine Live-Aufnahme zu sein. Bitte laden Sie ein live aufgenommenes Selfie/Video hoch.',
    selfieNotMatching:
        'Ihr Selfie/Video passt nicht zu Ihrem Ausweis. Bitte laden Sie ein neues Selfie/Video hoch, auf dem Ihr Gesicht deutlich zu sehen ist.',
    tryAgain: 'Versuchen Sie es erneut.',
    verifyIdentity: 'Identität verifizieren',
} satisfies TranslationTable['onfidoStep'];
