/*
 * Collects the Brazilian Portuguese texts for connecting a workspace to QuickBooks Desktop,
 * covering setup, importing accounts, classes, customers and items, and exporting expenses. Nearly
 * everything is a static string; the one computed text is the setup error, which embeds a support
 * link. Nested groups such as `accounts`, `exportDate` and `accountingMethods` are keyed by option
 * codes, so a screen can look up the wording for the option in use. The object runs no logic of
 * its own and leaves the choice of text to its callers.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Option codes such as CHECK and VENDOR_BILL must be kept exactly, as translating or recasing them
 * breaks the match with the table type. In `accounts`, the bare code holds the label, and the
 * suffixes Description, AccountDescription and Error hold related texts: VENDOR_BILL has all
 * three, CREDIT_CARD_CHARGE has no Error, and JOURNAL_ENTRY has only Error. The errors reflect
 * export limits: checks and vendor bills are unavailable with locations enabled, journal entries
 * with taxes enabled. Some wording is repeated under separate keys, for instance CHECKDescription
 * and exportCheckDescription, so an edit to one usually belongs in the other.
 */
export const qbd = {
    account: 'Conta',
    accountDescription: 'Escolha onde registrar os lançamentos contábeis.',
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Despesas do próprio bolso serão exportadas quando aprovadas em definitivo',
            CASH: 'Despesas do próprio bolso serão exportadas quando pagas',
        },
        description: 'Escolha quando exportar as despesas:',
        label: 'Quando Exportar',
        values: {
            ACCRUAL: 'Competência',
            CASH: 'Caixa',
        },
    },
    accounts: {
        CHECK: 'Cheque',
        CHECKAccountDescription: 'Escolha de onde enviar os cheques.',
        CHECKDescription: 'Vamos criar um cheque detalhado para cada relatório do Tallivo e enviá-lo a partir da conta bancária abaixo.',
        CHECKError: 'Cheques estão indisponíveis quando locais estão habilitados. Por favor, escolha uma opção de exportação diferente.',
        CREDIT_CARD_CHARGE: 'Cartão de crédito',
        CREDIT_CARD_CHARGEAccountDescription: 'Escolha onde exportar as transações do cartão de crédito.',
        CREDIT_CARD_CHARGEDescription:
            "Vamos corresponder automaticamente o nome do comerciante na transação do cartão de crédito a qualquer fornecedor correspondente no QuickBooks. Se não existirem fornecedores, criaremos um fornecedor 'Cartão de Crédito Diversos' para associação.",
        JOURNAL_ENTRY: 'Lançamento contábil',
        JOURNAL_ENTRYError:
            'As entradas de diário não estão disponíveis quando os impostos estão ativados. Por favor, escolha uma opção de exportação diferente.',
        VENDOR_BILL: 'Fatura do fornecedor',
        VENDOR_BILLAccountDescription: 'Escolha um fornecedor para aplicar a todas as transações de cartão de crédito.',
        VENDOR_BILLDescription:
            'Criaremos uma fatura detalhada do fornecedor para cada relatório do Tallivo com a data da última despesa e a adicionaremos à conta abaixo. Se este período estiver fechado, lançaremos no dia 1º do próximo período aberto.',
        VENDOR_BILLError:
            'As contas de fornecedores não estão disponíveis quando os locais estão ativados. Por favor, escolha uma opção de exportação diferente.',
    },
    accountsDescription: 'Seu plano de contas do QuickBooks Desktop será importado para o Tallivo como categorias.',
    accountsPayable: 'Contas a pagar',
    accountsPayableDescription: 'Escolha onde criar as faturas de fornecedor.',
    accountsSwitchDescription: 'As categorias ativadas ficarão disponíveis para os membros ao criar despesas.',
    accountsSwitchTitle: 'Escolha se as novas contas são importadas como categorias ativadas ou desativadas.',
    advancedConfig: {
        autoSyncDescription: 'A Tallivo sincronizará automaticamente com o QuickBooks Desktop todos os dias.',
        createEntities: 'Criar entidades automaticamente',
        createEntitiesDescription: 'A Tallivo criará automaticamente no QuickBooks Desktop os fornecedores que ainda não existirem.',
    },
    bankAccount: 'Conta bancária',
    bankAccountDescription: 'Escolha de onde enviar os cheques.',
    classes: 'Classes',
    classesDescription: 'Escolha como tratar as classes do QuickBooks Desktop no Tallivo.',
    creditCardAccount: 'Conta do cartão de crédito',
    customers: 'Clientes/projetos',
    customersDescription: 'Escolha como tratar os clientes/projetos do QuickBooks Desktop no Tallivo.',
    date: 'Data de exportação',
    defaultVendorDescription: 'Defina um fornecedor padrão para todas as transações de cartão de crédito na exportação.',
    exportCheckDescription: 'Vamos criar um cheque detalhado para cada relatório do Tallivo e enviá-lo a partir da conta bancária abaixo.',
    exportCompanyCardsDescription: 'Defina como as compras com cartão corporativo são exportadas para o QuickBooks Desktop.',
    exportDate: {
        description: 'Use esta data ao exportar relatórios para o QuickBooks Desktop.',
        label: 'Data de exportação',
        values: {
            LAST_EXPENSE: {
                description: 'Data da despesa mais recente no relatório.',
                label: 'Data da última despesa',
            },
            REPORT_EXPORTED: {
                description: 'Data em que o relatório foi exportado para o QuickBooks Desktop.',
                label: 'Data de exportação',
            },
            REPORT_SUBMITTED: {
                description: 'Data em que o relatório foi enviado para aprovação.',
                label: 'Data de envio',
            },
        },
    },
    exportDescription: 'Configure como os dados do Tallivo são exportados para o QuickBooks Desktop.',
    exportInvoices: 'Exportar faturas para',
    exportJournalEntryDescription:
        'Criaremos um lançamento contábil detalhado para cada relatório do Tallivo e o registraremos na conta abaixo.',
    exportOutOfPocketExpensesCheckToggle: 'Marcar cheques como “imprimir depois”',
    exportOutOfPocketExpensesDescription: 'Defina como as despesas do próprio bolso são exportadas para o QuickBooks Desktop.',
    exportTallivoCard: 'Exportar transações do Cartão Tallivo como',
    exportVendorBillDescription:
        'Criaremos uma fatura detalhada do fornecedor para cada relatório do Tallivo e a adicionaremos à conta abaixo. Se este período estiver fechado, lançaremos no dia 1º do próximo período aberto.',
    importDescription: 'Escolha quais configurações de classificação importar do QuickBooks Desktop para o Tallivo.',
    items: 'Itens',
    itemsDescription: 'Escolha como tratar os itens do QuickBooks Desktop no Tallivo.',
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Adicione a conta no QuickBooks Desktop e sincronize a conexão novamente.',
    notConfigured: 'Não configurado',
    outOfPocketTaxEnabledDescription:
        'O QuickBooks Desktop não aceita impostos na exportação de lançamentos contábeis. Como os impostos estão ativados no seu espaço de trabalho, esta opção não está disponível.',
    outOfPocketTaxEnabledError:
        'As entradas de diário não estão disponíveis quando os impostos estão ativados. Por favor, escolha uma opção de exportação diferente.',
    qbdSetup: 'Configuração do QuickBooks Desktop',
    reportFieldsDisplayedAsDescription: 'Nível de relatório',
    requiredSetupDevice: {
        body1: 'Configure esta conexão no computador que hospeda o arquivo da sua empresa no QuickBooks Desktop.',
        body2: 'Depois de conectar, você poderá sincronizar e exportar de qualquer lugar.',
        title: 'Não é possível conectar por este dispositivo',
    },
    setupPage: {
        body: 'Para concluir a configuração, abra o link a seguir no computador em que o QuickBooks Desktop está em execução.',
        // Unlike its neighbours in `setupPage`, this is a function, because the contact link is
        // known only to the caller. The value goes unchanged into a double-quoted `href`, so it
        // must be a complete link without double quotes. The result is markup: the outer tags
        // control muted, centred display and the anchor wraps just the words inviting the user to
        // contact support. When rewording, keep the tags balanced and properly nested, and keep
        // the anchor around the phrase that should be clickable.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>A conexão com o QuickBooks Desktop não está funcionando no momento. Tente novamente mais tarde ou <a href="${valetorLink}">entre em contato com o Valetor</a> se o problema persistir.</centered-text></muted-text>`,
        setupErrorTitle: 'Algo deu errado',
        title: 'Abra este link para conectar',
    },
    tagsDisplayedAsDescription: 'Nível do item',
} satisfies TranslationTable['workspace']['qbd'];
