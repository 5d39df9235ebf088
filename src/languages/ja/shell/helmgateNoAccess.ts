/*
 * Japanese notice that an action is closed to someone signed in as support.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // The `= {}` default allows a call with no argument; without a command the bracketed part
    // disappears and the sentence still reads whole.
    descriptionWithCommand: ({command} = {}) =>
        `サポートとしてログインしている間は、この操作${command ? `（${command}）` : ''}を利用できません。必要な場合は、チームにお問い合わせください。`,
    title: 'お待ちください...',
} satisfies TranslationTable['helmgateNoAccess'];
