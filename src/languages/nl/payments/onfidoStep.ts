/*
 * Words the identity check in Dutch, from consent to the reasons why an ID photo or selfie was
 * refused. Camera and microphone access each have a short title and a message that points to the
 * settings. The refusal texts say what to upload instead, so that the user can try again.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * acceptTerms ends on an open verb, so the documents being accepted have to be shown right after
 * it. butFirst quotes the button label 'Accepteren' and should follow that label if it changes.
 * facialScan uses double quotes because its text contains an apostrophe.
 */
export const onfidoStep = {
    acceptTerms:
        'Door door te gaan met het verzoek om je Tallivo Wallet te activeren, bevestig je dat je hebt gelezen, begrepen en accepteert',
    butFirst: 'Maar eerst het saaie deel. Lees in de volgende stap de juridische tekst en klik daarna op "Accepteren".',
    cameraPermissionsNotGranted: 'Cameratoegang inschakelen',
    cameraRequestMessage:
        'We hebben toegang tot uw camera nodig om de bankrekening te verifiëren. Schakel die in via Instellingen > New Tallivo.',
    documentNeedsBetterQuality:
        'Uw ID lijkt beschadigd of mist echtheidskenmerken. Upload een originele foto van een onbeschadigd ID dat volledig zichtbaar is.',
    facialScan: "Onfido's beleid en vrijgave voor gezichtsherkenning",
    genericError: 'Er is een fout opgetreden bij het verwerken van deze stap. Probeer het opnieuw.',
    imageNeedsBetterQuality: 'De beeldkwaliteit van uw ID is onvoldoende. Upload een nieuwe foto waarop uw hele ID duidelijk te zien is.',
    letsVerifyIdentity: 'Laten we uw identiteit verifiëren',
    microphonePermissionsNotGranted: 'Microfoontoegang inschakelen',
    microphoneRequestMessage:
        'We hebben toegang tot uw microfoon nodig om de bankrekening te verifiëren. Schakel die in via Instellingen > New Tallivo.',
    originalDocumentNeeded: 'Upload een originele foto van uw ID, geen schermafbeelding of scan.',
    selfieIssue: 'Er is een probleem met uw selfie/video. Upload een live selfie/video.',
    selfieNotLive: 'Uw selfie/video lijkt niet live te zijn gemaakt. Upload een live selfie/video.',
    selfieNotMatching:
        'Uw selfie/video komt niet overeen met uw ID. Upload een nieuwe selfie/video waarop uw gezicht duidelijk te zien is.',
    tryAgain: 'Probeer het opnieuw',
    verifyIdentity: 'Identiteit verifiëren',
} satisfies TranslationTable['onfidoStep'];
