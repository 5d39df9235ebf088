/*
 * Gives the Japanese wording for two chat list modes: default shows every chat newest first, while
 * gsd, labelled #focus, shows unread chats sorted by name.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        '未読とピン留めしたチャットだけを表示する（#focus）か、最新のチャットとピン留めしたチャットを上にしてすべて表示するかを選択してください。',
    priorityMode: '優先モード',
    priorityModes: {
        default: {
            description: 'すべてのチャットを新しい順に表示',
            label: '最新',
        },
        gsd: {
            description: '未読のみを名前順に表示',
            label: '#focus',
        },
    },
} satisfies TranslationTable['priorityModePage'];
