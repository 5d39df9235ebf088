/*
 * Wording for managing spend categories: creating, editing, disabling, deleting, importing and
 * exporting them. Actions on one category and on several have separate keys, because Portuguese
 * changes both noun and determiner; the caller picks by the number selected. Entries for an
 * accounting connection take its name or link as input.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Each kind of failed save has its own message (name, GL code, payroll code), so the user learns
 * which field was not stored. cannotDeleteOrDisableAllCategories explains a rule: a workspace that
 * requires categories must keep at least one enabled.
 */
export const categories = {
    addCategory: 'Adicionar categoria',
    cannotDeleteOrDisableAllCategories: {
        description: 'Pelo menos uma categoria deve ficar ativada, pois seu espaço de trabalho exige categorias.',
        title: 'Não é possível excluir ou desativar todas as categorias',
    },
    categoryName: 'Nome da categoria',
    categoryRequiredError: 'O nome da categoria é obrigatório',
    createFailureMessage: 'Ocorreu um erro ao criar a categoria, por favor, tente novamente.',
    defaultSpendCategories: 'Categorias de gastos padrão',
    deleteCategories: 'Excluir categorias',
    deleteCategoriesPrompt: 'Tem certeza de que deseja excluir estas categorias?',
    deleteCategory: 'Excluir categoria',
    deleteCategoryPrompt: 'Tem certeza de que deseja excluir esta categoria?',
    deleteFailureMessage: 'Ocorreu um erro ao excluir a categoria, por favor, tente novamente.',
    disableCategories: 'Desativar categorias',
    disableCategory: 'Desativar categoria',
    editCategories: 'Editar categorias',
    editCategory: 'Editar categoria',
    emptyCategories: {
        subtitle: 'Adicione uma categoria para organizar seus gastos.',
        // Replaces the plain subtitle when categories come from an accounting connection, as they
        // are then changed there and not by adding one here. The title below fits both cases.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Suas categorias são importadas de uma conexão contábil. Acesse <a href="${accountingPageURL}">contabilidade</a> para fazer alterações.</centered-text></muted-text>`,
        title: 'Você ainda não criou categorias',
    },
    enableCategories: 'Ativar categorias',
    enableCategory: 'Ativar categoria',
    existingCategoryError: 'Já existe uma categoria com este nome',
    findCategory: 'Buscar categoria',
    glCode: 'Código GL',
    importCategories: 'Importar categorias',
    // settingsLink becomes the link target and connectionName the end of the link text: a
    // connection called 'X' shows 'configurações do X'.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `As categorias abaixo são importadas das <a href="${settingsLink}">configurações do ${connectionName}</a>.`,
    invalidCategoryName: 'Nome de categoria inválido',
    // Plain text without markup, unlike the two entries above that carry links.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Todas as despesas devem ser categorizadas para exportar para ${connectionName}.`,
    payrollCode: 'Código de folha de pagamento',
    requiresCategory: 'Os membros devem categorizar todas as despesas',
    spendCategoriesDescription:
        'Personalize como os gastos de cada comerciante são categorizados em transações de cartão de crédito e recibos digitalizados.',
    subtitle: 'Entenda melhor para onde vai o dinheiro. Use nossas categorias padrão ou adicione as suas.',
    updateFailureMessage: 'Ocorreu um erro ao atualizar a categoria, por favor, tente novamente.',
    updateGLCodeFailureMessage: 'Ocorreu um erro ao atualizar o código GL, por favor, tente novamente.',
    updatePayrollCodeFailureMessage: 'Ocorreu um erro ao atualizar o código de folha de pagamento, por favor, tente novamente.',
} satisfies TranslationTable['workspace']['categories'];
