/*
 * Spanish text for collecting a person's legal name, address, birth date, phone number and last
 * four social security digits. Several questions appear under two keys with identical wording,
 * such as enterYourAddress and whatsYourAddress.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Rewording one key doesn't reach its twin: enterTheLast4 and whatsYourSSN, for instance, are
 * separate strings. byAddingThisBankAccount is an open clause that needs the accepted terms after
 * it.
 */
export const personalInfoStep = {
    address: 'Dirección',
    byAddingThisBankAccount: 'Añadiendo esta cuenta bancaria, confirmas que has leído, entendido y aceptado',
    dontWorry: '¡No te preocupes, no hacemos comprobaciones de crédito personales!',
    enterTheLast4: '¿Cuáles son los últimos cuatro dígitos de tu número de la seguridad social?',
    enterYourAddress: '¿Cuál es tu dirección?',
    enterYourDateOfBirth: '¿Cuál es tu fecha de nacimiento?',
    enterYourLegalFirstAndLast: '¿Cuál es tu nombre legal?',
    last4SSN: 'Últimos 4 dígitos del SSN',
    legalFirstName: 'Nombre',
    legalLastName: 'Apellidos',
    legalName: 'Nombre legal',
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    noPersonalChecks: '¡No te preocupes, aquí no hay comprobaciones de crédito personales!',
    personalInfo: 'Información Personal',
    weNeedThisToVerify: 'Lo necesitamos para verificar tu billetera.',
    whatsYourAddress: '¿Cuál es tu dirección?',
    whatsYourDOB: '¿Cuál es tu fecha de nacimiento?',
    whatsYourLegalName: '¿Cuál es tu nombre legal?',
    whatsYourPhoneNumber: '¿Cuál es tu número de teléfono?',
    whatsYourSSN: '¿Cuáles son los últimos cuatro dígitos de tu número de la seguridad social?',
} satisfies TranslationTable['personalInfoStep'];
