/*
 * French errors for contact entry and duplicate membership.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'E-mail invalide',
    // The sample number is read from CONST, so the expected format is defined in one place.
    errorMessageInvalidPhone: () =>
        `Veuillez entrer un numéro de téléphone valide sans parenthèses ni tirets. Si vous êtes en dehors des États-Unis, veuillez inclure votre indicatif de pays (par exemple, ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // login is the person, name the place joined.
    userIsAlreadyMember: ({login, name}) => `${login} est déjà membre de ${name}`,
} satisfies TranslationTable['messages'];
