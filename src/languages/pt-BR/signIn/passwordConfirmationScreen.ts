/*
 * Brazilian Portuguese confirmation shown once a password has been changed.
 */
import type {TranslationTable} from '@src/languages/types';

export const passwordConfirmationScreen = {
    allSet: 'Tudo pronto. Guarde bem sua nova senha.',
    passwordUpdated: 'Senha atualizada!',
} satisfies TranslationTable['passwordConfirmationScreen'];
