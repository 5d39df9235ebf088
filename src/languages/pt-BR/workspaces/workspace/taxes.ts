/*
 * Supplies the Brazilian Portuguese texts for workspace tax rates, including bulk actions and
 * error messages. Fixed strings cover single items, while functions handle plural forms, a
 * deletion count and a link to the accounting connection's settings.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Excluir taxa',
        deleteMultiple: 'Excluir taxas',
        disable: 'Desativar taxa',
        // Returns both forms for the caller to choose from. They are plain strings, not functions
        // of the count, because the label does not show the number.
        disableTaxRates: () => ({one: 'Desativar taxa', other: 'Desativar taxas'}),
        enable: 'Habilitar taxa',
        // Mirrors disableTaxRates, so keep the two structures alike.
        enableTaxRates: () => ({one: 'Habilitar taxa', other: 'Habilitar taxas'}),
    },
    addRate: 'Adicionar taxa',
    customTaxName: 'Nome personalizado do imposto',
    // The noun is fixed in the plural, so this fits two or more: 3 gives 'excluir 3 impostos?'.
    // The entry below holds the singular wording.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Tem certeza de que deseja excluir ${taxAmount} impostos?`,
    deleteTaxConfirmation: 'Tem certeza de que deseja excluir este imposto?',
    error: {
        createFailureMessage: 'Ocorreu um erro ao criar a taxa de imposto. Tente novamente ou peça ajuda ao Valetor.',
        customNameRequired: 'O nome personalizado do imposto é obrigatório',
        deleteFailureMessage: 'Ocorreu um erro ao excluir a taxa de imposto. Tente novamente ou peça ajuda ao Valetor.',
        taxCodeAlreadyExists: 'Este código fiscal já está em uso',
        taxRateAlreadyExists: 'Este nome de imposto já está em uso',
        updateFailureMessage: 'Ocorreu um erro ao atualizar a taxa de imposto. Tente novamente ou peça ajuda ao Valetor.',
        updateTaxClaimableFailureMessage: 'A parcela recuperável deve ser menor que o valor da taxa de distância',
        valuePercentageRange: 'Por favor, insira uma porcentagem válida entre 0 e 100',
    },
    findTaxRate: 'Buscar taxa de imposto',
    foreignDefault: 'Padrão para moedas estrangeiras',
    // The whole phrase with the connection name is clickable, and the caller supplies both the
    // name and the address.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Os impostos abaixo são importados das <a href="${settingsLink}">configurações do ${connectionName}</a>.`,
    subtitle: 'Adicione nomes e taxas de impostos e defina os padrões.',
    taxCode: 'Código fiscal',
    taxRate: 'Taxa de imposto',
    taxReclaimableOn: 'Imposto recuperável em',
    updateTaxCodeFailureMessage: 'Ocorreu um erro ao atualizar o código fiscal, por favor, tente novamente.',
    value: 'Valor',
    workspaceDefault: 'Padrão para a moeda do espaço',
} satisfies TranslationTable['workspace']['taxes'];
