/*
 * Supplies the Japanese texts for notes kept on a chat.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privateNotes = {
    composerLabel: 'メモ',
    error: {
        genericFailureMessage: 'プライベートノートを保存できませんでした',
    },
    myNote: '自分のメモ',
    personalNoteMessage: 'このチャットに関するメモを残せます。メモを追加、編集、閲覧できるのはあなただけです。',
    // Unlike personalNoteMessage, tells the user that employees and members of the guides domain
    // can read the note.
    sharedNoteMessage: () =>
        `このチャットに関するメモを残せます。Tallivoの従業員と${CONST.EMAIL.GUIDES_DOMAIN}ドメインの他のメンバーは、このメモを閲覧できます。`,
    title: 'プライベートメモ',
} satisfies TranslationTable['privateNotes'];
