/*
 * German texts for rejected contact details and for people who already belong.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'Ungültige E-Mail-Adresse',
    // The sample number comes from a constant read on each call, so it changes without touching
    // the text.
    errorMessageInvalidPhone: () =>
        `Bitte geben Sie eine gültige Telefonnummer ohne Klammern oder Bindestriche ein. Wenn Sie sich außerhalb der USA befinden, geben Sie bitte Ihre Ländervorwahl an (z. B. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // The login comes first, and name is what the person already belongs to.
    userIsAlreadyMember: ({login, name}) => `${login} ist bereits Mitglied von ${name}`,
} satisfies TranslationTable['messages'];
