/*
 * Menu entries and upload errors for a picture that can be changed, viewed or removed.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarWithImagePicker = {
    deleteWorkspaceError: '抱歉，删除您的工作区头像时出现了意外问题。',
    editImage: '编辑照片',
    imageUploadFailed: '图片上传失败',
    // The extensions arrive as an array: ['jpg', 'png'] is shown as jpg, png.
    notAllowedExtension: ({allowedExtensions}) => `头像必须是以下类型之一：${allowedExtensions.join(', ')}。`,
    removePhoto: '移除照片',
    // Height comes before width in both pairs.
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `请上传大于${minHeightInPx}x${minWidthInPx}像素且小于${maxHeightInPx}x${maxWidthInPx}像素的图片。`,
    sizeExceeded: ({maxUploadSizeInMB}) => `所选图像超过了最大上传大小 ${maxUploadSizeInMB} MB。`,
    uploadPhoto: '上传照片',
    viewPhoto: '查看照片',
} satisfies TranslationTable['avatarWithImagePicker'];
