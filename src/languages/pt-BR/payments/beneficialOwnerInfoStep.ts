/*
 * Provides the Brazilian Portuguese questions and labels for identifying who owns a company, from
 * the ownership questions to each owner's name, birth date, address and last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: 'Endereço',
    // The article "da" precedes the name, so "Padaria Sol" gives "25% ou mais da Padaria Sol?".
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Existem mais pessoas que possuem 25% ou mais da ${companyName}?`,
    byAddingThisBankAccount: 'Ao adicionar esta conta bancária, você confirma que leu, entendeu e aceitou',
    companyOwner: 'Proprietário da empresa',
    // Asks about anyone at all, whereas the next entry asks the user directly.
    doAnyIndividualOwn25percent: ({companyName}) => `Algum indivíduo possui 25% ou mais de ${companyName}?`,
    // Uses the article-free "de", which reads acceptably whatever the gender of the company name.
    doYouOwn25percent: ({companyName}) => `Você possui 25% ou mais de ${companyName}?`,
    dontWorry: 'Não se preocupe, não fazemos consulta de crédito pessoal!',
    enterLegalFirstAndLastName: 'Qual é o nome legal do proprietário?',
    enterTheDateOfBirthOfTheOwner: 'Qual é a data de nascimento do proprietário?',
    enterTheLast4: 'Quais são os últimos 4 dígitos do Número de Seguro Social do proprietário?',
    enterTheOwnersAddress: 'Qual é o endereço do proprietário?',
    last4SSN: 'Últimos 4 do SSN',
    legalFirstName: 'Nome legal',
    legalLastName: 'Sobrenome legal',
    legalName: 'Nome legal',
    letsDoubleCheck: 'Vamos conferir se está tudo certo.',
    owners: 'Proprietários',
    regulationRequiresUsToVerifyTheIdentity:
        'A regulamentação exige que verifiquemos a identidade de qualquer indivíduo que possua mais de 25% do negócio.',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
