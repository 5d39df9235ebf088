/*
 * Chinese refusal shown when a support login attempts a disallowed action.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Without a command the full-width brackets are dropped too, so no empty pair appears.
    descriptionWithCommand: ({command} = {}) =>
        `以客服身份登录时无法执行此操作${command ? `（${command}）` : ''}。如果您认为应当允许，请联系您的团队。`,
    title: '慢着...',
} satisfies TranslationTable['helmgateNoAccess'];
