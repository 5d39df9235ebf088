/*
 * Supplies the Spanish text for identifying the people who own a share of a company. Three entries
 * are functions that place a company name inside a question, and the others are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * byAddingThisBankAccount stops in mid-sentence, so the text naming what is accepted has to follow
 * it.
 */
export const beneficialOwnerInfoStep = {
    address: 'Dirección',
    // The name is inserted as given: 'Acme' yields '¿Hay más personas que posean el 25% o más de
    // Acme?'.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `¿Hay más personas que posean el 25% o más de ${companyName}?`,
    byAddingThisBankAccount: 'Al añadir esta cuenta bancaria, confirmas que has leído, comprendido y aceptado',
    companyOwner: 'Dueño de la empresa',
    doAnyIndividualOwn25percent: ({companyName}) => `¿Alguien posee el 25% o más de ${companyName}?`,
    // Asks the reader directly, in the formal third person, whereas doAnyIndividualOwn25percent
    // asks about anybody.
    doYouOwn25percent: ({companyName}) => `¿Posee el 25% o más de ${companyName}?`,
    dontWorry: '¡No te preocupes, no hacemos comprobaciones de crédito personales!',
    enterLegalFirstAndLastName: '¿Cuál es el nombre legal del dueño?',
    enterTheDateOfBirthOfTheOwner: '¿Cuál es la fecha de nacimiento del dueño?',
    enterTheLast4: '¿Cuáles son los últimos 4 dígitos del número de la seguridad social del dueño?',
    enterTheOwnersAddress: '¿Cuál es la dirección del dueño?',
    last4SSN: 'Últimos 4 dígitos del número de la seguridad social',
    legalFirstName: 'Nombre legal',
    legalLastName: 'Apellidos legales',
    legalName: 'Nombre legal',
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    owners: 'Dueños',
    regulationRequiresUsToVerifyTheIdentity:
        'La ley nos exige verificar la identidad de cualquier persona que posea más del 25% de la empresa.',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
