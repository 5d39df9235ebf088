/*
 * Chinese wordings for picking a preset avatar or uploading a photo of one's own.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: '或选择自定义头像',
    selectAvatar: '选择头像',
    title: '编辑头像',
    upload: '上传',
    uploadPhoto: '上传照片',
} satisfies TranslationTable['avatarPage'];
