/*
 * Labels of the profile page, from picture and pronouns to time zone and connection state. The
 * private subtitle makes the same promise as privateDataMessage in privatePersonalDetails, word
 * for word, so a change to one belongs in both.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: '上传头像时发生错误。请再试一次。',
    changePicture: '更换头像',
    emailAddress: '电子邮件地址',
    invalidFileMessage: '无效文件。请尝试其他图像。',
    offline: '离线',
    online: '在线',
    preferredPronouns: '首选代词',
    privateSection: {
        subtitle: '这些信息用于差旅和付款，绝不会显示在您的公开资料中。',
        title: '私密',
    },
    profile: '个人资料',
    profileAvatar: '个人头像',
    publicSection: {
        subtitle: '这些信息会显示在您的公开资料中，任何人都可以看到。',
        title: '公开',
    },
    selectYourPronouns: '选择您的代词',
    selfSelectYourPronoun: '自定义您的代词',
    setMyTimezoneAutomatically: '自动设置我的时区',
    syncing: '正在同步',
    timezone: '时区',
} satisfies TranslationTable['profilePage'];
