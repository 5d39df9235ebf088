/*
 * Italian title and message for an action refused because the account is locked.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'Non puoi farlo perché questo account è bloccato. Chatta con Valetor per sapere come procedere.',
    title: 'Account bloccato',
} satisfies TranslationTable['lockedAccount'];
