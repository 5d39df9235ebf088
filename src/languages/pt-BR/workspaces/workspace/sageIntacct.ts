/*
 * Supplies the Brazilian Portuguese texts for the Sage Intacct connection: what is exported, when,
 * by whom and to which account. Most entries are fixed strings, grouped so that a setting's
 * description sits beside the labels of its options. One function adapts its sentence to the kind
 * of expense. The module only holds wording; it neither reads nor changes the connection's
 * settings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The uppercase keys identify options and are not shown to users, so translate the values and
 * leave the keys alone. Under accountingMethods, ACCRUAL and CASH each appear twice, once with a
 * longer explanation in alternateText and once with a short label in values; a new method needs
 * both. VENDOR_BILL likewise appears under both reimbursable and non-reimbursable expenses with
 * the same label, so a change of wording should be made in both places.
 */
export const sageIntacct = {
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
    autoSync: 'Sincronização automática',
    autoSyncDescription: 'Tallivo irá sincronizar automaticamente com Sage Intacct todos os dias.',
    creditCardAccount: 'Conta do cartão de crédito',
    defaultVendor: 'Fornecedor padrão',
    // One sentence serves both vendor settings by switching a prefix. True gives 'despesas
    // reembolsáveis' and false gives 'despesas não-reembolsáveis'. The hyphen belongs to the
    // prefix and there is no space after it, so the two parts join into one word.
    defaultVendorDescription: ({isReimbursable}) =>
        `Defina um fornecedor padrão que será aplicado às despesas ${isReimbursable ? '' : 'não-'}reembolsáveis que não têm um fornecedor correspondente no Sage Intacct.`,
    exportDate: {
        description: 'Use esta data ao exportar relatórios para o Sage Intacct.',
        label: 'Data de exportação',
        values: {
            EXPORTED: {
                description: 'Data em que o relatório foi exportado para Sage Intacct.',
                label: 'Data de exportação',
            },
            LAST_EXPENSE: {
                description: 'Data da despesa mais recente no relatório.',
                label: 'Data da última despesa',
            },
            SUBMITTED: {
                description: 'Data em que o relatório foi enviado para aprovação.',
                label: 'Data de envio',
            },
        },
    },
    exportDescription: 'Configure como os dados do Tallivo são exportados para o Sage Intacct.',
    exportPreferredExporterNote:
        'O exportador preferido pode ser qualquer administrador do espaço de trabalho, mas também deve ser administrador do domínio se você definir contas de exportação diferentes para cada cartão corporativo nas configurações do domínio.',
    exportPreferredExporterSubNote: 'Depois de definido, o exportador preferido verá na própria conta os relatórios a exportar.',
    inviteEmployees: 'Convidar funcionários',
    inviteEmployeesDescription:
        'Importe os registros de funcionários do Sage Intacct e convide-os para este espaço de trabalho. Por padrão, o fluxo será de aprovação pelo gerente e poderá ser ajustado na página Membros.',
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Por favor, adicione a conta no Sage Intacct e sincronize a conexão novamente.',
    nonReimbursableExpenses: {
        description: 'Defina como as compras com cartão corporativo são exportadas para o Sage Intacct.',
        values: {
            CREDIT_CARD_CHARGE: 'Cartões de crédito',
            VENDOR_BILL: 'Faturas de fornecedores',
        },
    },
    notConfigured: 'Não configurado',
    paymentAccount: 'Conta de pagamento do Sage Intacct',
    preferredExporter: 'Exportador preferido',
    reimbursableExpenses: {
        description: 'Defina como as despesas do próprio bolso são exportadas para o Sage Intacct.',
        values: {
            EXPENSE_REPORT: 'Relatórios de despesas',
            VENDOR_BILL: 'Faturas de fornecedores',
        },
    },
    syncReimbursedReports: 'Sincronizar relatórios reembolsados',
    syncReimbursedReportsDescription:
        'Sempre que um relatório for pago com Tallivo ACH, o pagamento de fatura correspondente será criado na conta do Sage Intacct abaixo.',
    taxSolution: 'Solução fiscal',
} satisfies TranslationTable['workspace']['sageIntacct'];
