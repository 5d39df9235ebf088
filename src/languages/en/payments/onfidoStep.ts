/**
 * Supplies the English text for an Onfido identity check, from consent through ID and selfie
 * capture to retrying. The error strings separate problems the user fixes differently: a damaged
 * ID, a blurry image, a screenshot or scan instead of an original, and a selfie that is not live
 * or does not match the ID. Showing the wrong one would send the user to repeat the wrong step.
 * The camera and microphone messages name a settings path, which has to match what the device
 * shows.
 */
export const onfidoStep = {
    acceptTerms: 'By continuing with the request to activate your Tallivo Wallet, you confirm that you have read, understand, and accept',
    butFirst: 'But first, the boring stuff. Read up on the legalese in the next step and click "Accept" when you\'re ready.',
    cameraPermissionsNotGranted: 'Enable camera access',
    cameraRequestMessage: 'We need access to your camera to complete bank account verification. Please enable via Settings > New Tallivo.',
    documentNeedsBetterQuality:
        'Your ID appears to be damaged or has missing security features. Please upload an original image of an undamaged ID that is entirely visible.',
    facialScan: 'Onfido’s Facial Scan Policy and Release',
    genericError: 'An error occurred while processing this step. Please try again.',
    imageNeedsBetterQuality:
        "There's an issue with the image quality of your ID. Please upload a new image where your entire ID can be seen clearly.",
    letsVerifyIdentity: "Let's verify your identity",
    microphonePermissionsNotGranted: 'Enable microphone access',
    microphoneRequestMessage:
        'We need access to your microphone to complete bank account verification. Please enable via Settings > New Tallivo.',
    originalDocumentNeeded: 'Please upload an original image of your ID rather than a screenshot or scanned image.',
    selfieIssue: "There's an issue with your selfie/video. Please upload a live selfie/video.",
    selfieNotLive: "Your selfie/video doesn't appear to be a live photo/video. Please upload a live selfie/video.",
    selfieNotMatching: "Your selfie/video doesn't match your ID. Please upload a new selfie/video where your face can be clearly seen.",
    tryAgain: 'Try again',
    verifyIdentity: 'Verify identity',
};
