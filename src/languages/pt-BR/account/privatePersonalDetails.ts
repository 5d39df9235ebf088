/*
 * Covers the form for legal name, birth date, address and phone, including its validation errors.
 * Errors that depend on a limit or format are functions, so the caller passes the value already
 * formatted for display.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: 'Endereço',
    enterAddress: 'Qual é o seu endereço?',
    enterDateOfBirth: 'Qual é a sua data de nascimento?',
    enterLegalName: 'Qual é o seu nome legal?',
    enterPhoneNumber: 'Qual é o seu número de telefone?',
    error: {
        dateShouldBeAfter: ({dateString}) => `A data deve ser após ${dateString}`,
        dateShouldBeBefore: ({dateString}) => `A data deve ser anterior a ${dateString}`,
        hasInvalidCharacter: 'O nome só pode conter caracteres latinos',
        // The argument may be left out, since it defaults to an empty object. With zipFormat
        // "00000-000" the text gains ". Formato aceitável: 00000-000"; an undefined or empty
        // format drops that suffix.
        incorrectZipFormat: ({zipFormat} = {}) =>
            `Formato de código postal incorreto${zipFormat ? `. Formato aceitável: ${zipFormat}` : ''}`,
        // Being a function, it reads the sample number from CONST when called, not when the module
        // loads.
        invalidPhoneNumber: () =>
            `Por favor, certifique-se de que o número de telefone é válido (por exemplo, ${CONST.EXAMPLE_PHONE_NUMBER})`,
    },
    legalFirstName: 'Nome legal',
    legalLastName: 'Sobrenome legal',
    legalName: 'Nome legal',
    personalDetails: 'Dados pessoais',
    privateDataMessage: 'Estes dados são usados para viagens e pagamentos. Eles nunca aparecem no seu perfil público.',
} satisfies TranslationTable['privatePersonalDetails'];
