/*
 * Labels a message's context menu in Chinese. The edit and delete entries pick their noun from the
 * action's type through one shared helper, so the wording stays consistent across them.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

/**
 * Keyed by action type constants; types without an entry fall back in `nounOf`.
 */
const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: '费用', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: '报告'};
/**
 * A missing action, a missing name or an unlisted type all end at 消息 ("message").
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? '消息';

export const reportActionContextMenu = {
    copied: '已复制！',
    copyEmail: '复制电子邮件地址',
    copyLink: '复制链接',
    copyLodexData: '复制Lodex数据',
    copyMessage: '复制消息',
    copyToClipboard: '复制到剪贴板',
    // The default argument allows a call with nothing, which yields 删除消息.
    deleteAction: (about = {}) => `删除${nounOf(about)}`,
    deleteConfirmation: (about = {}) => `您确定要删除此${nounOf(about)}吗？`,
    editAction: (about = {}) => `编辑${nounOf(about)}`,
    flagAsOffensive: '标记为冒犯性内容',
    joinThread: '加入话题',
    leaveThread: '离开话题',
    markAsRead: '标记为已读',
    markAsUnread: '标记为未读',
    menu: '菜单',
    replyInThread: '在话题中回复',
} satisfies TranslationTable['reportActionContextMenu'];
