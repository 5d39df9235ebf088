/*
 * Provides the Spanish texts for private details such as legal name, address and birth date, with
 * their validation errors.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Dirección',
    enterAddress: '¿Cuál es tu dirección?',
    enterDateOfBirth: '¿Cuál es tu fecha de nacimiento?',
    enterLegalName: '¿Cuál es tu nombre legal?',
    enterPhoneNumber: '¿Cuál es tu número de teléfono?',
    error: {
        // Worded as strictly after, so the date passed in is itself outside the accepted range.
        dateShouldBeAfter: ({dateString}) => `La fecha debe ser posterior a ${dateString}`,
        // Also exclusive: dateString is the first date that is too late.
        dateShouldBeBefore: ({dateString}) => `La fecha debe ser anterior a ${dateString}`,
        hasInvalidCharacter: 'El nombre solo puede incluir caracteres latinos',
        // The argument may be omitted. With zipFormat "12345" a second sentence, "Formato
        // aceptable: 12345", is added; otherwise the message ends after the first.
        incorrectZipFormat: ({zipFormat} = {}) =>
            `Formato de código postal incorrecto.${zipFormat ? ` Formato aceptable: ${zipFormat}` : ''}`,
        // Called without arguments; the sample number comes from CONST.
        invalidPhoneNumber: () => `Asegúrate de que el número de teléfono sea válido (p. ej. ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Nombre legal',
    legalLastName: 'Apellidos legales',
    legalName: 'Nombre completo',
    personalDetails: 'Datos personales',
    privateDataMessage: 'Estos datos se usan para viajes y pagos. Nunca se muestran en tu perfil público.',
} satisfies TranslationTable['privatePersonalDetails'];
