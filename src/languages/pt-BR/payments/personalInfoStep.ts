/*
 * Provides the Brazilian Portuguese questions, field labels and reassurances for collecting a
 * person's name, birth date, address, phone number and last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several questions exist under two keys with identical text, such as enterYourAddress and
 * whatsYourAddress; change both to keep the wording uniform. byAddingThisBankAccount ends in
 * "aceitou" and relies on the accepted terms being named after it.
 */
export const personalInfoStep = {
    address: 'Endereço',
    byAddingThisBankAccount: 'Ao adicionar esta conta bancária, você confirma que leu, entendeu e aceitou',
    dontWorry: 'Não se preocupe, não fazemos consulta de crédito pessoal!',
    enterTheLast4: 'Quais são os últimos quatro dígitos do seu Número de Seguro Social?',
    enterYourAddress: 'Qual é o seu endereço?',
    enterYourDateOfBirth: 'Qual é a sua data de nascimento?',
    enterYourLegalFirstAndLast: 'Qual é o seu nome legal?',
    last4SSN: 'Últimos 4 do SSN',
    legalFirstName: 'Nome legal',
    legalLastName: 'Sobrenome legal',
    legalName: 'Nome legal',
    letsDoubleCheck: 'Vamos conferir se está tudo certo.',
    noPersonalChecks: 'Não se preocupe, aqui não há consulta de crédito pessoal!',
    personalInfo: 'Dados pessoais',
    weNeedThisToVerify: 'Precisamos disso para verificar sua carteira.',
    whatsYourAddress: 'Qual é o seu endereço?',
    whatsYourDOB: 'Qual é a sua data de nascimento?',
    whatsYourLegalName: 'Qual é o seu nome legal?',
    whatsYourPhoneNumber: 'Qual é o seu número de telefone?',
    whatsYourSSN: 'Quais são os últimos quatro dígitos do seu Número de Seguro Social?',
} satisfies TranslationTable['personalInfoStep'];
