/*
 * Supplies Japanese wording for changing a picture, with functions for the messages that quote
 * upload limits.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'ワークスペースのアバターの削除中に予期しない問題が発生しました',
    editImage: '写真を編集',
    imageUploadFailed: '画像をアップロードできませんでした',
    // Extensions are joined with the Japanese comma, so jpg and png read "jpg、png".
    notAllowedExtension: ({allowedExtensions}) =>
        `プロフィール写真には次のいずれかの形式を使用してください: ${allowedExtensions.join('、')}。`,
    removePhoto: '写真を削除',
    // Height comes before width in both pairs: a minimum height of 80 and width of 100 prints
    // 80x100.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `${minHeightInPx}x${minWidthInPx}ピクセルより大きく、${maxHeightInPx}x${maxWidthInPx}ピクセルより小さい画像をアップロードしてください。`,
    sizeExceeded: ({maxUploadSizeInMB}) => `選択した画像はアップロードの上限（${maxUploadSizeInMB} MB）を超えています。`,
    uploadPhoto: '写真をアップロード',
    viewPhoto: '写真を表示',
} satisfies TranslationTable['avatarWithImagePicker'];
