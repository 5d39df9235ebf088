/*
 * Supplies the Japanese default group name and the warning shown to the last member.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    // の joins the name to the noun: Aki gives Akiのグループチャット.
    defaultReportName: ({displayName}) => `${displayName}のグループチャット`,
    lastMemberTitle: 'ご注意ください！',
    lastMemberWarning: 'あなたが最後のメンバーのため、退出すると誰もこのチャットにアクセスできなくなります。退出してもよろしいですか？',
} satisfies TranslationTable['groupChat'];
