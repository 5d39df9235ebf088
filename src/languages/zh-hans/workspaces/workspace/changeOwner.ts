/*
 * Chinese wording for taking over a workspace, covering the prompt, success and failure.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: '转移所有者',
    errorDescription:
        '<muted-text><centered-text>该工作区所有权的转移出现问题。请重试，或<valetor-link>联系 Valetor </valetor-link>寻求帮助。</centered-text></muted-text>',
    errorTitle: '哎呀！别这么快...',
    hasFailedSettlementsButtonText: '明白了',
    // An overdue card settlement blocks the takeover; email names the person who must resolve it
    // with support first.
    hasFailedSettlementsText: ({email}) =>
        `您无法接管账单，因为${email}有一笔逾期的Tallivo Card结算。请让他们联系${CONST.EMAIL.VALETOR}解决此问题。然后，您就可以接管此工作区的账单。`,
    hasFailedSettlementsTitle: '无法转移所有权',
    // The previous owner stays on as an administrator, which the prompt states before
    // confirmation.
    prompt: ({workspaceName, owner}) => `您将从${owner}手中接管${workspaceName}，对方仍为管理员。`,
    successDescription: '您现在是此工作区的所有者。',
    successTitle: '哇哦！一切就绪。',
} satisfies TranslationTable['workspace']['changeOwner'];
