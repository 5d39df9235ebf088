/*
 * Holds the Portuguese texts for adding a receipt by camera, file, drag and drop, SMS or email,
 * with the matching permission and failure messages. Texts that need a number, an address or a
 * link are functions, and the alternativeMethods ones wrap their sentence in a label-text tag.
 * Singular and plural variants are separate keys, so the caller picks the one that fits.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const receipt = {
    addReceipt: 'Adicionar recibo',
    allowLocationFromSetting:
        'O acesso à localização mantém seu fuso horário e sua moeda corretos onde você estiver. Por favor, permita o acesso nas configurações de permissão do dispositivo.',
    // phoneNumber is the number that receives the receipts, not the one the user adds; the user's
    // own number is entered behind the contactMethodsUrl link.
    alternativeMethodsAddPhoneNumber: ({phoneNumber, contactMethodsUrl}) =>
        `<label-text><a href="${contactMethodsUrl}">Adicione seu número</a> para enviar recibos por SMS para ${phoneNumber}</label-text>`,
    alternativeMethodsDownloadApp: ({downloadUrl}) =>
        `<label-text><a href="${downloadUrl}">Baixe o app</a> para digitalizar pelo celular</label-text>`,
    // email serves as both the mailto target and the visible text, so the two cannot differ.
    alternativeMethodsForwardReceipts: ({email}) =>
        `<label-text>Encaminhe recibos para <a href="mailto:${email}">${email}</a></label-text>`,
    // Has no link, unlike the other three methods, and tells the user that it works for US numbers
    // alone.
    alternativeMethodsTextReceipts: ({phoneNumber}) =>
        `<label-text>Envie recibos por SMS para ${phoneNumber} (apenas números dos EUA)</label-text>`,
    alternativeMethodsTitle: 'Outras formas de adicionar recibos:',
    cameraAccess: 'É preciso ter acesso à câmera para fotografar recibos.',
    cameraErrorMessage: 'Ocorreu um erro ao tirar a foto. Por favor, tente novamente.',
    cameraErrorTitle: 'Erro na câmera',
    chooseFile: 'Escolher arquivo',
    chooseFiles: 'Escolher arquivos',
    deleteConfirmation: 'Tem certeza de que deseja excluir este recibo?',
    deleteReceipt: 'Excluir recibo',
    // The link target is read from CONST when called. The result is HTML but has no label-text
    // wrapper.
    deniedCameraAccess: () =>
        `O acesso à câmera ainda não foi concedido, por favor siga <a href="${CONST.DENIED_CAMERA_ACCESS_INSTRUCTIONS_URL}">essas instruções</a>.`,
    desktopSubtitleMultiple: 'ou arraste e solte-os aqui',
    desktopSubtitleSingle: 'ou arraste e solte-o aqui',
    dropMessage: 'Solte seu arquivo aqui',
    dropTitle: 'Pode soltar',
    flash: 'flash',
    gallery: 'galeria',
    locationAccessMessage: 'O acesso à localização mantém seu fuso horário e sua moeda corretos onde você estiver.',
    locationAccessTitle: 'Permitir acesso à localização',
    locationErrorMessage: 'O acesso à localização mantém seu fuso horário e sua moeda corretos onde você estiver.',
    locationErrorTitle: 'Permitir acesso à localização',
    multiScan: 'digitalização múltipla',
    noCamera: 'Nenhuma câmera responde. Conecte uma ou feche o programa que a está usando.',
    fileGone: 'O arquivo não está mais disponível nesta janela. Por favor, adicione o recibo novamente.',
    report: 'Relatório',
    scanFailed: 'Não foi possível digitalizar o recibo porque falta o comerciante, a data ou o valor.',
    shutter: 'obturador',
    takePhoto: 'Tirar foto',
    upload: 'Fazer upload de recibo',
    uploadMultiple: 'Fazer upload de recibos',
} satisfies TranslationTable['receipt'];
