/*
 * Holds the Spanish wording for the identity check a user passes before sending or receiving money
 * with the wallet.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * needSSNFull9 asks for the number and ssnFull9Error rejects a bad one; both spell out nine
 * digits, so they must change together.
 */
export const additionalDetailsStep = {
    // The address is used twice, as link target and as visible text. Pass it bare, because the
    // template adds the mailto: prefix itself.
    failedKYCMessage: ({valetorEmail}) =>
        `No se ha podido verificar correctamente tu identidad. Vuelve a intentarlo más tarde o comunícate con <a href="mailto:${valetorEmail}">${valetorEmail}</a> si tienes alguna pregunta.`,
    headerTitle: 'Detalles adicionales',
    helpLink: 'Más información sobre por qué lo necesitamos.',
    helpText: 'Necesitamos confirmar la siguiente información antes de que puedas enviar y recibir dinero con tu billetera.',
    helpTextIdologyQuestions: 'Tenemos que hacerte unas preguntas más para terminar de validar tu identidad.',
    legalFirstNameLabel: 'Primer nombre legal',
    legalLastNameLabel: 'Apellidos legales',
    legalMiddleNameLabel: 'Segundo nombre legal',
    needSSNFull9: 'Tenemos problemas para verificar tu número de la seguridad social. Por favor, introduce sus nueve dígitos.',
    pleaseFixIt: 'Por favor, corrige esta información antes de continuar',
    selectAnswer: 'Selecciona una respuesta',
    ssnFull9Error: 'Por favor, introduce un número de la seguridad social válido de nueve dígitos',
    weCouldNotVerify: 'No hemos podido verificar',
    wrongAnswers: 'Esas respuestas no coinciden con tus datos. Por favor, inténtalo de nuevo.',
} satisfies TranslationTable['additionalDetailsStep'];
