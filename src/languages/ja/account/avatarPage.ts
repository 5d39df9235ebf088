/*
 * Supplies fixed Japanese wording for choosing, uploading and editing a profile photo.
 */
import type {TranslationTable} from '@src/languages/types';

export const avatarPage = {
    choosePresetAvatar: 'またはカスタムアバターを選択',
    selectAvatar: 'アバターを選択',
    title: 'プロフィール写真を編集',
    upload: 'アップロード',
    uploadPhoto: '写真をアップロード',
} satisfies TranslationTable['avatarPage'];
