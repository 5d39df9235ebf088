/*
 * Refuses an action on a locked account and points to support.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: '此账户已锁定，您无法执行此操作。请与Valetor聊天了解后续步骤。',
    title: '账户已锁定',
} satisfies TranslationTable['lockedAccount'];
