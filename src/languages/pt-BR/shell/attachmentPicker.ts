/*
 * Gives the Brazilian Portuguese messages for choosing and uploading attachments: size, type,
 * corruption, folders and file count. The fixed entries are plain strings, and those that depend
 * on a size limit or file type are functions. The file count message reads its limit from the
 * constants once, when the module loads.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const attachmentPicker = {
    attachmentError: 'Erro no anexo',
    attachmentImageResized: 'Esta imagem foi redimensionada para a prévia. Baixe-a para ver a resolução original.',
    attachmentImageTooLarge: 'Esta imagem é grande demais para ser visualizada antes do envio.',
    attachmentTooLarge: 'Anexo grande demais',
    attachmentTooSmall: 'Anexo pequeno demais',
    errorWhileSelectingCorruptedAttachment: 'Este anexo parece estar corrompido. Por favor, escolha outro arquivo.',
    folderNotAllowedMessage: 'Não é possível enviar pastas. Por favor, escolha um arquivo.',
    maxFileLimitExceeded: `Você escolheu arquivos demais de uma vez. Apenas os ${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} primeiros serão enviados.`,
    notAllowedExtension: 'Este tipo de arquivo não é permitido. Por favor, escolha outro arquivo.',
    protectedPDFNotSupported: 'PDFs protegidos por senha não são aceitos',
    sizeExceeded: 'Este anexo excede o limite de tamanho',
    // Speaks of a single attachment and takes the limit in megabytes, as the unit is part of the
    // text: 10 gives "o limite de 10 MB".
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `Este anexo excede o limite de ${maxUploadSizeInMB} MB`,
    // Plural counterpart that states the rule up front and warns that larger files will be left
    // out.
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `Os arquivos devem ter menos de ${maxUploadSizeInMB} MB. Arquivos maiores não serão enviados.`,
    sizeNotMet: 'Este anexo é pequeno demais para ser enviado',
    someFilesCantBeUploaded: 'Alguns arquivos não podem ser enviados',
    // The type is put in the middle of the sentence, so a short name reads best: "HEIC" gives
    // "Arquivos HEIC não são aceitos."
    unsupportedFileType: ({fileType}) => `Arquivos ${fileType} não são aceitos. Apenas os tipos aceitos serão enviados.`,
    wrongFileType: 'Tipo de arquivo inválido',
} satisfies TranslationTable['attachmentPicker'];
