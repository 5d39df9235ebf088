/*
 * Japanese texts for inviting and removing workspace members.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'から',
    genericFailureMessage: 'メンバーをワークスペースに招待する際にエラーが発生しました。もう一度お試しください。',
    invitePeople: '新しいメンバーを招待',
    // Without a room the に phrase disappears: AをBに招待しました shortens to Aを招待しました.
    invited: ({members, room}) => `${members}を${room ? `${room}に` : ''}招待しました`,
    // One form serves every count, since 人 fits 1 as well as 5.
    invitedMembers: () => ({other: (count) => `${count}人のメンバーを招待しました`}),
    member: 'メンバーを招待',
    members: 'メンバーを招待',
    pleaseEnterValidLogin: () => `有効なメールアドレスまたは電話番号を入力してください（例: ${CONST.EXAMPLE_PHONE_NUMBER}）。`,
    // Here the room comes first: BからAを削除しました, or Aを削除しました without one.
    removed: ({members, room}) => `${room ? `${room}から` : ''}${members}を削除しました`,
    removedMembers: () => ({other: (count) => `${count}人のメンバーを削除しました`}),
    to: 'に',
    user: 'ユーザー',
    users: 'ユーザー',
} satisfies TranslationTable['workspace']['invite'];
