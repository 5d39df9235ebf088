/*
 * Supplies the Japanese texts for the profile page: avatar, pronouns, time zone and online state.
 * The private and public sections make opposite statements about who can see the data, so their
 * subtitles must stay with the right group.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: 'アバターのアップロード中にエラーが発生しました。もう一度お試しください。',
    changePicture: '写真を変更',
    emailAddress: 'メールアドレス',
    invalidFileMessage: '無効なファイルです。別の画像をお試しください。',
    offline: 'オフライン',
    online: 'オンライン',
    preferredPronouns: '希望する代名詞',
    privateSection: {
        subtitle: 'これらの情報は旅行と支払いに使用されます。公開プロフィールに表示されることはありません。',
        title: 'プライベート',
    },
    profile: 'プロフィール',
    profileAvatar: 'プロフィールのアバター',
    publicSection: {
        subtitle: 'これらの情報は公開プロフィールに表示され、誰でも閲覧できます。',
        title: '公開',
    },
    selectYourPronouns: '代名詞を選択',
    selfSelectYourPronoun: '代名詞を自分で指定',
    setMyTimezoneAutomatically: 'タイムゾーンを自動で設定',
    syncing: '同期中',
    timezone: 'タイムゾーン',
} satisfies TranslationTable['profilePage'];
