/*
 * Words Portuguese messages for invalid contact details and for people who already belong.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'E-mail inválido',
    // Reads the example number from CONST when called, so a change to that constant reaches this
    // text.
    errorMessageInvalidPhone: () =>
        `Por favor, insira um número de telefone válido sem parênteses ou traços. Se você estiver fora dos EUA, inclua o código do seu país (ex.: ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}) => `${login} já é membro de ${name}`,
} satisfies TranslationTable['messages'];
