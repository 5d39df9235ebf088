/*
 * Chinese messages for choosing attachments, mostly explaining why a file was refused, shrunk or
 * skipped. The file-count text is built once on module load from the shared limit, whereas the
 * size and type messages are built per call from the caller's values.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const attachmentPicker = {
    attachmentError: '附件错误',
    attachmentImageResized: '此图片已缩小以供预览。下载后可查看完整分辨率。',
    attachmentImageTooLarge: '此图片过大，无法在上传前预览。',
    attachmentTooLarge: '附件过大',
    attachmentTooSmall: '附件过小',
    errorWhileSelectingCorruptedAttachment: '此附件似乎已损坏。请选择其他文件。',
    folderNotAllowedMessage: '无法上传文件夹。请选择文件。',
    maxFileLimitExceeded: `一次选择的文件过多。仅会上传前${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT}个。`,
    notAllowedExtension: '不允许此文件类型。请选择其他文件。',
    protectedPDFNotSupported: '不支持受密码保护的PDF',
    sizeExceeded: '此附件超出大小限制',
    // The unit MB is part of the text, so the caller passes a bare number of megabytes.
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `此附件超出${maxUploadSizeInMB} MB的大小限制`,
    sizeLimitExceeded: ({maxUploadSizeInMB}) => `文件必须小于${maxUploadSizeInMB} MB。更大的文件不会上传。`,
    sizeNotMet: '此附件过小，无法上传',
    someFilesCantBeUploaded: '部分文件无法上传',
    unsupportedFileType: ({fileType}) => `不支持${fileType}文件。仅会上传受支持的文件类型。`,
    wrongFileType: '文件类型无效',
} satisfies TranslationTable['attachmentPicker'];
