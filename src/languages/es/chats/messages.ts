/*
 * Provides Spanish messages for invalid contact details and for someone who is already a member.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const messages = {
    errorMessageInvalidEmail: 'Correo electrónico no válido',
    // Built on call so that the sample number comes from CONST and stays the same wherever that
    // constant is used.
    errorMessageInvalidPhone: () =>
        `Por favor, introduce un número de teléfono válido sin paréntesis o guiones. Si resides fuera de Estados Unidos, por favor incluye el prefijo internacional (p. ej. ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    userIsAlreadyMember: ({login, name}) => `${login} ya es miembro de ${name}`,
} satisfies TranslationTable['messages'];
