/*
 * Supplies the Simplified Chinese wording for inviting and removing workspace members, including
 * the system-style sentences that report it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: '从',
    genericFailureMessage: '邀请成员加入工作区时发生错误。请再试一次。',
    invitePeople: '邀请新成员',
    // The room part is added only when room is non-empty; otherwise the sentence ends after the
    // members.
    invited: ({members, room}) => `邀请了${members}${room ? `加入${room}` : ''}`,
    invitedMembers: () => ({other: (count) => `邀请了 ${count} 名成员`}),
    member: '邀请成员',
    members: '邀请成员',
    pleaseEnterValidLogin: () => `请确保电子邮件或电话号码有效（例如 ${CONST.EXAMPLE_PHONE_NUMBER}）。`,
    // Chinese word order puts the room before the verb, unlike in invited, so the optional part
    // leads the sentence.
    removed: ({members, room}) => `${room ? `从${room}` : ''}移除了${members}`,
    removedMembers: () => ({other: (count) => `移除了 ${count} 名成员`}),
    to: '到',
    user: '用户',
    users: '用户',
} satisfies TranslationTable['workspace']['invite'];
