/*
 * Provides the Brazilian Portuguese text for connecting Sage Intacct and choosing how its data is
 * imported. A small lookup table turns mapping keys into Portuguese nouns, and mappingTitle reads
 * it with a generic fallback. The resulting noun is suited to the mappingTitle parameter of
 * toggleImportTitle.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup with an unlisted key come out as string or undefined, so the type system
 * keeps the fallback in mappingTitle meaningful. Keys are identifiers and stay in English.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'departamentos',
    classes: 'classes',
    locations: 'locais',
    customers: 'clientes',
    projects: 'projetos',
};

/**
 * detailedInstructionsRestOfSentence starts with a space because it continues the sentence begun
 * by detailedInstructionsLink; trimming it would run the two together.
 */
export const intacct = {
    accountTypesDescription: 'Seu plano de contas do Sage Intacct será importado para o Tallivo como categorias.',
    addAUserDefinedDimension: 'Adicione uma dimensão definida pelo usuário',
    addUserDefinedDimension: 'Adicionar dimensão definida pelo usuário',
    detailedInstructionsLink: 'Ver instruções detalhadas',
    detailedInstructionsRestOfSentence: ' sobre a adição de dimensões definidas pelo usuário.',
    dimensionExists: 'Já existe uma dimensão com este nome.',
    displayedAsReportFieldDescription: 'O departamento selecionado valerá para todas as despesas do relatório de um funcionário.',
    displayedAsTagDescription: 'O departamento poderá ser selecionado em cada despesa do relatório de um funcionário.',
    downloadTallivoPackage: 'Baixe o pacote do Tallivo para o Sage Intacct',
    employeeDefault: 'Padrão do funcionário no Sage Intacct',
    employeeDefaultDescription: 'O departamento padrão do funcionário, se houver, será aplicado às despesas dele no Sage Intacct.',
    enterCredentials: 'Insira suas credenciais do Sage Intacct',
    entity: 'Entidade',
    expenseTypes: 'Tipos de despesa',
    expenseTypesDescription: 'Seus tipos de despesa do Sage Intacct serão importados para o Tallivo como categorias.',
    followSteps: 'Siga as etapas do nosso guia para conectar o Sage Intacct',
    importTaxDescription: 'Importe do Sage Intacct as taxas de imposto sobre compras.',
    integrationName: 'Nome da integração',
    // The key projects gives "projetos"; a key missing from the table gives "mapeamentos".
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mapeamentos',
    prerequisitesTitle: 'Antes de conectar...',
    removeDimension: 'Remover dimensão definida pelo usuário',
    removeDimensionPrompt: 'Tem certeza de que deseja remover esta dimensão definida pelo usuário?',
    sageIntacctSetup: 'Configuração do Sage Intacct',
    // The title is placed inside a strong tag without escaping, so the result is markup rather
    // than plain text.
    toggleImportTitle: ({mappingTitle}) => `Escolha como tratar no Tallivo os dados do Sage Intacct: <strong>${mappingTitle}</strong>.`,
    userDefinedDimension: 'Dimensão definida pelo usuário',
    userDefinedDimensions: 'Dimensões definidas pelo usuário',
    // Both forms are functions of the count: 1 through one gives "1 UDD adicionado", 3 through
    // other gives "3 UDDs adicionados".
    userDimensionsAdded: () => ({one: (count) => `${count} UDD adicionado`, other: (count) => `${count} UDDs adicionados`}),
} satisfies TranslationTable['workspace']['intacct'];
