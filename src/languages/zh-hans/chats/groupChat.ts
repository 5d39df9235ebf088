/*
 * Names a group chat in Chinese and warns its last member before leaving.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    // A displayName of "Li" gives "Li的群聊".
    defaultReportName: ({displayName}) => `${displayName}的群聊`,
    lastMemberTitle: '请注意！',
    lastMemberWarning: '由于您是这里的最后一个人，离开将使所有成员无法访问此聊天。您确定要离开吗？',
} satisfies TranslationTable['groupChat'];
