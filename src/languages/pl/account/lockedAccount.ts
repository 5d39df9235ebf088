/*
 * Polish notice shown when an action is refused because the account is locked.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'Nie możesz tego zrobić, ponieważ to konto jest zablokowane. Porozmawiaj z Valetor o dalszych krokach.',
    title: 'Zablokowane konto',
} satisfies TranslationTable['lockedAccount'];
