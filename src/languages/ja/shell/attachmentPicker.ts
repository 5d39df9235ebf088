/*
 * Japanese messages for choosing attachments and for the reasons a file is refused, such as size,
 * type, corruption or password protection. Some describe a single file, others a selection of
 * which only part is uploaded.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * maxFileLimitExceeded is a template string and not a function, so its limit is read once when the
 * module loads.
 */
export const attachmentPicker = {
    attachmentError: '添付ファイルのエラー',
    attachmentImageResized: 'この画像はプレビュー用に縮小されています。元の解像度で見るにはダウンロードしてください。',
    attachmentImageTooLarge: 'この画像は大きすぎるため、アップロード前にプレビューできません。',
    attachmentTooLarge: '添付ファイルが大きすぎます',
    attachmentTooSmall: '添付ファイルが小さすぎます',
    errorWhileSelectingCorruptedAttachment: 'この添付ファイルは破損しているようです。別のファイルを選択してください。',
    folderNotAllowedMessage: 'フォルダはアップロードできません。ファイルを選択してください。',
    maxFileLimitExceeded: `一度に選択したファイルが多すぎます。最初の${CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT}件のみアップロードされます。`,
    notAllowedExtension: 'このファイル形式は使用できません。別のファイルを選択してください。',
    protectedPDFNotSupported: 'パスワード保護されたPDFには対応していません',
    sizeExceeded: 'この添付ファイルはサイズの上限を超えています',
    // The unit is part of the text, so convert bytes first: 10 gives '上限の10 MBを超えています'.
    sizeExceededWithLimit: ({maxUploadSizeInMB}) => `この添付ファイルは上限の${maxUploadSizeInMB} MBを超えています`,
    // States the rule for a selection and says larger files are left out, while
    // sizeExceededWithLimit reports one file.
    sizeLimitExceeded: ({maxUploadSizeInMB}) =>
        `ファイルは${maxUploadSizeInMB} MB未満にしてください。それより大きいファイルはアップロードされません。`,
    sizeNotMet: 'この添付ファイルは小さすぎるためアップロードできません',
    someFilesCantBeUploaded: '一部のファイルをアップロードできません',
    // The type is joined directly to the word for file, so 'EXE' gives 'EXEファイル'.
    unsupportedFileType: ({fileType}) => `${fileType}ファイルには対応していません。対応している形式のファイルのみアップロードされます。`,
    wrongFileType: '無効なファイル形式',
} satisfies TranslationTable['attachmentPicker'];
