/*
 * Brazilian Portuguese notices for an unvalidated login; email users are offered a new link by
 * email, phone users one by SMS.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: 'O e-mail não foi validado. Clique no botão para reenviar o link de validação por e-mail.',
    numberHasNotBeenValidated: 'O número não foi validado. Clique no botão para reenviar o link de validação por SMS.',
} satisfies TranslationTable['loginField'];
