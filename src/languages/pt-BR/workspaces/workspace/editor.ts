/*
 * Provides the Brazilian Portuguese labels, help text and failure messages for editing a
 * workspace's basic settings, such as its name, currency and address. The satisfies clause also
 * gives the one function here its parameter type, which is why that parameter carries no
 * annotation.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext:
        'É preciso ter um endereço no espaço de trabalho para habilitar o Tallivo Travel. Por favor, insira um endereço da sua empresa.',
    avatarUploadFailureMessage: 'Ocorreu um erro ao carregar o avatar. Por favor, tente novamente.',
    // The currency is inserted exactly as received, so BRL ends the sentence with "conta bancária
    // em BRL." and any formatting has to happen before the call.
    currencyInputDisabledText: ({currency}) =>
        `A moeda padrão não pode ser alterada porque este espaço de trabalho está vinculado a uma conta bancária em ${currency}.`,
    currencyInputHelpText: 'Todas as despesas deste espaço de trabalho serão convertidas para esta moeda.',
    currencyInputLabel: 'Moeda padrão',
    descriptionInputLabel: 'Descrição',
    genericFailureMessage: 'Ocorreu um erro ao atualizar o espaço de trabalho. Por favor, tente novamente.',
    initialValueInputLabel: 'Valor inicial',
    nameInputHelpText: 'Este é o nome que você verá no seu espaço de trabalho.',
    nameInputLabel: 'Nome',
    nameIsRequiredError: 'Dê um nome ao seu espaço de trabalho',
    policy: 'Política de despesas',
    save: 'Salvar',
    typeInputLabel: 'Tipo',
} satisfies TranslationTable['workspace']['editor'];
