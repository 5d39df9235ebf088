/*
 * Holds the Brazilian Portuguese text for collecting extra identity details, including the prompts
 * and errors used when verification does not succeed at once.
 */
import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    // The address fills both the mailto target and the visible link text, so pass a bare email
    // address without a "mailto:" prefix. The result contains an HTML anchor and must be rendered
    // as markup, otherwise the user sees the tag itself.
    failedKYCMessage: ({valetorEmail}) =>
        `Não conseguimos verificar sua identidade. Tente novamente mais tarde ou, em caso de dúvida, escreva para <a href="mailto:${valetorEmail}">${valetorEmail}</a>.`,
    headerTitle: 'Dados adicionais',
    helpLink: 'Saiba por que precisamos disso.',
    helpText: 'Precisamos confirmar as informações a seguir para que você possa enviar e receber dinheiro pela carteira.',
    helpTextIdologyQuestions: 'Faltam só mais algumas perguntas para concluir a validação da sua identidade.',
    legalFirstNameLabel: 'Nome legal',
    legalLastNameLabel: 'Sobrenome legal',
    legalMiddleNameLabel: 'Nome do meio legal',
    needSSNFull9: 'Não estamos conseguindo verificar seu SSN. Por favor, insira os nove dígitos completos do seu SSN.',
    pleaseFixIt: 'Por favor, corrija estas informações antes de continuar',
    selectAnswer: 'Por favor, selecione uma resposta para continuar',
    ssnFull9Error: 'Por favor, insira um SSN válido de nove dígitos',
    weCouldNotVerify: 'Não conseguimos verificar',
    wrongAnswers: 'As respostas não correspondem aos seus dados. Por favor, tente novamente.',
} satisfies TranslationTable['additionalDetailsStep'];
