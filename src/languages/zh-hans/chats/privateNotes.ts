/*
 * Chinese texts for private notes on a chat, separating personal notes from shared ones.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: '备注',
    error: {
        genericFailureMessage: '私人备注无法保存',
    },
    myNote: '我的备注',
    personalNoteMessage: '在此处记录有关此聊天的备注。只有您可以添加、编辑或查看这些备注。',
    // Built on call, because the sentence includes the guides domain taken from CONST.
    sharedNoteMessage: () => `在此处记录有关此聊天的笔记。Tallivo员工和${CONST.EMAIL.GUIDES_DOMAIN}域上的其他成员可以查看这些笔记。`,
    title: '私人备注',
} satisfies TranslationTable['privateNotes'];
