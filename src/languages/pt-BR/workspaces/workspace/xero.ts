/*
 * Holds the Brazilian Portuguese texts for linking a workspace to Xero: what is imported, how
 * reports and invoices are exported, and which accounts payments pass through. Most entries are
 * plain strings, while the two about mapping a tracking category are functions that build their
 * text from its name. Settings with a fixed set of choices nest a label, a description and one
 * text per choice, so a lookup goes down key by key, as in exportDate, values, LAST_EXPENSE,
 * label. The object keeps no state and its entries don't depend on each other.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check compares keys and parameters with the shared table type, yet the object
 * keeps its own narrower type, and categoryName gets its type without an annotation. Keys in
 * capitals stand for the chosen value, so translate the text beside them and leave the key alone.
 * CASH, for example, is 'Caixa' under values and a whole sentence under alternateText, and the two
 * have to go on describing the same choice.
 */
export const xero = {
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
    accountsDescription: 'Seu plano de contas do Xero será importado para o Tallivo como categorias.',
    accountsSwitchDescription: 'As categorias ativadas ficarão disponíveis para os membros ao criar despesas.',
    accountsSwitchTitle: 'Escolha se as novas contas são importadas como categorias ativadas ou desativadas.',
    advancedConfig: {
        autoSyncDescription: 'A Tallivo sincronizará automaticamente com o Xero todos os dias.',
        invoiceAccountSelectorDescription: 'Escolha onde receber os pagamentos de faturas, e criaremos o pagamento no Xero.',
        purchaseBillStatusTitle: 'Status da fatura de compra',
        reimbursedReportsDescription:
            'Sempre que um relatório for pago com Tallivo ACH, o pagamento de fatura correspondente será criado na conta do Xero abaixo.',
        xeroBillPaymentAccount: 'Conta de pagamento de faturas do Xero',
        xeroBillPaymentAccountDescription: 'Escolha de onde pagar as faturas, e criaremos o pagamento no Xero.',
        xeroInvoiceDaruzuzionAccount: 'Conta de recebimento de faturas do Xero',
    },
    bankTransactions: 'Transações bancárias',
    customers: 'Refaturar a clientes',
    customersDescription:
        'Escolha se quer refaturar a clientes no Tallivo. Seus contatos de clientes do Xero podem ser usados como tags nas despesas, que serão exportadas para o Xero como fatura de vendas.',
    exportDate: {
        description: 'Use esta data ao exportar relatórios para o Xero.',
        label: 'Data da fatura de compra',
        values: {
            LAST_EXPENSE: {
                description: 'Data da despesa mais recente no relatório.',
                label: 'Data da última despesa',
            },
            REPORT_EXPORTED: {
                description: 'Data em que o relatório foi exportado para o Xero.',
                label: 'Data de exportação',
            },
            REPORT_SUBMITTED: {
                description: 'Data em que o relatório foi enviado para aprovação.',
                label: 'Data de envio',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'As despesas exportadas serão lançadas como transações bancárias na conta do Xero abaixo, com as mesmas datas do seu extrato bancário.',
    exportDescription: 'Configure como os dados do Tallivo são exportados para o Xero.',
    exportExpensesDescription: 'Os relatórios serão exportados como fatura de compra, com a data e o status selecionados abaixo.',
    exportInvoices: 'Exportar faturas como',
    exportInvoicesDescription: 'As faturas de vendas sempre mostram a data em que foram enviadas.',
    importDescription: 'Escolha quais configurações de classificação importar do Xero para o Tallivo.',
    invoiceStatus: {
        description: 'Use este status ao exportar faturas de compra para o Xero.',
        label: 'Status da fatura de compra',
        values: {
            AWT_APPROVAL: 'Aguardando aprovação',
            AWT_PAYMENT: 'Aguardando pagamento',
            DRAFT: 'Rascunho',
        },
    },
    // For 'Região' this gives 'Mapear Região do Xero para', which ends in a preposition because
    // the target is not part of the text. The name goes in as received: translateHTML escapes
    // string parameters before an entry sees them, so escaping here too would show entities to the
    // reader.
    mapTrackingCategoryTo: ({categoryName}) => `Mapear ${categoryName} do Xero para`,
    // The same name inside a full sentence: 'Região' gives 'Escolha onde mapear Região ao exportar
    // para Xero.' The name stands without an article, since its gender can't be known here.
    mapTrackingCategoryToDescription: ({categoryName}) => `Escolha onde mapear ${categoryName} ao exportar para Xero.`,
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Por favor, adicione a conta no Xero e sincronize a conexão novamente.',
    notConfigured: 'Não configurado',
    notImported: 'Não importado',
    organization: 'Organização do Xero',
    organizationDescription: 'Escolha a organização do Xero da qual você quer importar dados.',
    purchaseBill: 'Fatura de compra',
    purchaseBillDate: 'Data da fatura de compra',
    salesInvoice: 'Fatura de vendas',
    taxesDescription: 'Escolha como tratar os impostos do Xero no Tallivo.',
    trackingCategories: 'Categorias de rastreamento',
    trackingCategoriesDescription: 'Escolha como tratar as categorias de rastreamento do Xero no Tallivo.',
    trackingCategoriesOptions: {
        DEFAULT: 'Contato padrão do Xero',
        REPORT_FIELD: 'Campos do relatório',
        TAG: 'Tags',
    },
    xeroBankAccount: 'Conta bancária do Xero',
    xeroBankAccountDescription: 'Escolha onde as despesas serão lançadas como transações bancárias.',
} satisfies TranslationTable['workspace']['xero'];
