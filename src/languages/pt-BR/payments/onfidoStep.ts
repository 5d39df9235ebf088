/*
 * Provides the Brazilian Portuguese text for identity verification with Onfido. It covers the
 * consent wording, requests for camera and microphone access, and the reasons a document image or
 * selfie has to be submitted again.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The retry messages separate different causes: a damaged document, a poor image, a screenshot or
 * scan instead of an original, a selfie that was not live, and a face that does not match. Each
 * tells the user what to send next, so merging them would lose that guidance. acceptTerms ends in
 * "aceita" without an object and needs the names of the accepted documents after it.
 */
export const onfidoStep = {
    acceptTerms: 'Ao continuar com a solicitação para ativar sua Tallivo Wallet, você confirma que leu, entendeu e aceita',
    butFirst: 'Mas antes, a parte chata. Leia os termos jurídicos na próxima etapa e clique em "Aceitar" quando terminar.',
    cameraPermissionsNotGranted: 'Ative o acesso à câmera',
    cameraRequestMessage:
        'Precisamos de acesso à sua câmera para concluir a verificação da conta bancária. Ative em Configurações > New Tallivo.',
    documentNeedsBetterQuality:
        'Seu documento de identidade parece danificado ou sem elementos de segurança. Por favor, envie uma imagem original de um documento intacto e totalmente visível.',
    facialScan: 'Política e Autorização de Varredura Facial da Onfido',
    genericError: 'Ocorreu um erro ao processar esta etapa. Por favor, tente novamente.',
    imageNeedsBetterQuality:
        'Há um problema com a qualidade da imagem do seu documento de identidade. Por favor, envie uma nova imagem em que ele apareça inteiro e nítido.',
    letsVerifyIdentity: 'Vamos verificar sua identidade',
    microphonePermissionsNotGranted: 'Ative o acesso ao microfone',
    microphoneRequestMessage:
        'Precisamos de acesso ao seu microfone para concluir a verificação da conta bancária. Ative em Configurações > New Tallivo.',
    originalDocumentNeeded:
        'Por favor, envie uma imagem original do seu documento de identidade, e não uma captura de tela ou digitalização.',
    selfieIssue: 'Há um problema com sua selfie/vídeo. Por favor, envie uma selfie/vídeo ao vivo.',
    selfieNotLive: 'Sua selfie/vídeo não parece ter sido feita ao vivo. Por favor, envie uma selfie/vídeo ao vivo.',
    selfieNotMatching:
        'Sua selfie/vídeo não corresponde ao seu documento de identidade. Por favor, envie outra em que seu rosto apareça com clareza.',
    tryAgain: 'Tente novamente',
    verifyIdentity: 'Verificar identidade',
} satisfies TranslationTable['onfidoStep'];
