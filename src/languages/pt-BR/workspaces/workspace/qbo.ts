/*
 * Collects the Brazilian Portuguese texts for the QuickBooks Online connection, covering account
 * import, classes, customers, locations and taxes, export options, and automatic syncing and
 * payments. Every entry is a static string, so nothing is computed and no arguments are needed.
 * Groups keyed by option codes let callers find the label, explanation or error for a chosen
 * export type or date. Much of the wording parallels the QuickBooks Desktop table, but the two
 * objects are independent, and a change in one does not reach the other.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Export types use lowercase codes here (`bill`, `check`, `journal_entry`), unlike the uppercase
 * ones for Desktop, so keys cannot be copied between the tables. The `accounts` suffixes work
 * alike: `bill` plus Error gives `billError`. The codes `bill`, `check` and `journal_entry` recur
 * in the two `exportDestination` groups, one for an invalid account and one for an account still
 * to be set up; card types have no entry there. Taxes rule out journal entries, while locations
 * rule out bills and checks, so the texts that suggest an alternative must respect both limits.
 */
export const qbo = {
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
        bill: 'Fatura do fornecedor',
        billAccountDescription: 'Escolha um fornecedor para aplicar a todas as transações de cartão de crédito.',
        billDescription:
            'Criaremos uma fatura detalhada do fornecedor para cada relatório do Tallivo com a data da última despesa e a adicionaremos à conta abaixo. Se este período estiver fechado, lançaremos no dia 1º do próximo período aberto.',
        billError:
            'As contas de fornecedores não estão disponíveis quando os locais estão ativados. Por favor, escolha uma opção de exportação diferente.',
        check: 'Cheque',
        checkError: 'Cheques estão indisponíveis quando locais estão habilitados. Por favor, escolha uma opção de exportação diferente.',
        credit_card: 'Cartão de crédito',
        credit_cardAccountDescription: 'Escolha onde exportar as transações do cartão de crédito.',
        credit_cardDescription:
            "Vamos corresponder automaticamente o nome do comerciante na transação do cartão de crédito a qualquer fornecedor correspondente no QuickBooks. Se não existirem fornecedores, criaremos um fornecedor 'Cartão de Crédito Diversos' para associação.",
        debit_card: 'Cartão de débito',
        debit_cardAccountDescription: 'Escolha onde exportar as transações do cartão de débito.',
        debit_cardDescription:
            "Vamos corresponder automaticamente o nome do comerciante na transação do cartão de débito a quaisquer fornecedores correspondentes no QuickBooks. Se não existirem fornecedores, criaremos um fornecedor 'Cartão de Débito Diversos' para associação.",
        journal_entry: 'Lançamento contábil',
        journal_entryError:
            'As entradas de diário não estão disponíveis quando os impostos estão ativados. Por favor, escolha uma opção de exportação diferente.',
    },
    accountsDescription: 'Seu plano de contas do QuickBooks Online será importado para o Tallivo como categorias.',
    accountsPayable: 'Contas a pagar',
    accountsPayableDescription: 'Escolha onde criar as faturas de fornecedor.',
    accountsSwitchDescription: 'As categorias ativadas ficarão disponíveis para os membros ao criar despesas.',
    accountsSwitchTitle: 'Escolha se as novas contas são importadas como categorias ativadas ou desativadas.',
    advancedConfig: {
        accountSelectDescription: 'Escolha de onde pagar as faturas, e criaremos o pagamento no QuickBooks Online.',
        autoSyncDescription: 'A Tallivo sincronizará automaticamente com o QuickBooks Online todos os dias.',
        createEntities: 'Criar entidades automaticamente',
        createEntitiesDescription:
            'A Tallivo criará automaticamente no QuickBooks Online os fornecedores que ainda não existirem e, ao exportar faturas, também os clientes.',
        inviteEmployees: 'Convidar funcionários',
        inviteEmployeesDescription: 'Importe os registros de funcionários do QuickBooks Online e convide-os para este espaço de trabalho.',
        invoiceAccountSelectorDescription: 'Escolha onde receber os pagamentos de faturas, e criaremos o pagamento no QuickBooks Online.',
        qboBillPaymentAccount: 'Conta de pagamento de faturas do QuickBooks',
        qboInvoiceDaruzuzionAccount: 'Conta de recebimento de faturas do QuickBooks',
        reimbursedReportsDescription:
            'Sempre que um relatório for pago com Tallivo ACH, o pagamento de fatura correspondente será criado na conta do QuickBooks Online abaixo.',
    },
    archive: 'Arquivo de contas a receber',
    bankAccount: 'Conta bancária',
    bankAccountDescription: 'Escolha de onde enviar os cheques.',
    classes: 'Classes',
    classesDescription: 'Escolha como tratar as classes do QuickBooks Online no Tallivo.',
    companyCardsLocationEnabledDescription:
        'O QuickBooks Online não aceita locais na exportação de faturas de fornecedor. Como os locais estão ativados no seu espaço de trabalho, esta opção não está disponível.',
    connectedTo: 'Conectado a',
    creditCardAccount: 'Conta do cartão de crédito',
    customers: 'Clientes/projetos',
    customersDescription: 'Escolha como tratar os clientes/projetos do QuickBooks Online no Tallivo.',
    date: 'Data de exportação',
    defaultVendorDescription: 'Defina um fornecedor padrão para todas as transações de cartão de crédito na exportação.',
    exportCheckDescription: 'Vamos criar um cheque detalhado para cada relatório do Tallivo e enviá-lo a partir da conta bancária abaixo.',
    exportCompanyCardsDescription: 'Defina como as compras com cartão corporativo são exportadas para o QuickBooks Online.',
    exportDate: {
        description: 'Use esta data ao exportar relatórios para o QuickBooks Online.',
        label: 'Data de exportação',
        values: {
            LAST_EXPENSE: {
                description: 'Data da despesa mais recente no relatório.',
                label: 'Data da última despesa',
            },
            REPORT_EXPORTED: {
                description: 'Data em que o relatório foi exportado para o QuickBooks Online.',
                label: 'Data de exportação',
            },
            REPORT_SUBMITTED: {
                description: 'Data em que o relatório foi enviado para aprovação.',
                label: 'Data de envio',
            },
        },
    },
    exportDescription: 'Configure como os dados do Tallivo são exportados para o QuickBooks Online.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Escolha uma conta válida para exportação de fatura do fornecedor',
        check: 'Escolha uma conta válida para exportação de cheques',
        journal_entry: 'Escolha uma conta válida para exportação de lançamento contábil',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Para usar a exportação de fatura de fornecedor, configure uma conta a pagar no QuickBooks Online.',
        check: 'Para usar a exportação de cheques, configure uma conta bancária no QuickBooks Online',
        journal_entry: 'Para usar a exportação de lançamentos contábeis, configure uma conta de diário no QuickBooks Online',
    },
    exportInvoices: 'Exportar faturas para',
    exportInvoicesDescription: 'Use esta conta ao exportar faturas para o QuickBooks Online.',
    exportJournalEntryDescription:
        'Criaremos um lançamento contábil detalhado para cada relatório do Tallivo e o registraremos na conta abaixo.',
    exportOutOfPocketExpensesDescription: 'Defina como as despesas do próprio bolso são exportadas para o QuickBooks Online.',
    exportTallivoCard: 'Exportar transações do Cartão Tallivo como',
    exportVendorBillDescription:
        'Criaremos uma fatura detalhada do fornecedor para cada relatório do Tallivo e a adicionaremos à conta abaixo. Se este período estiver fechado, lançaremos no dia 1º do próximo período aberto.',
    importDescription: 'Escolha quais configurações de classificação importar do QuickBooks Online para o Tallivo.',
    locations: 'Locais',
    locationsDescription: 'Escolha como tratar os locais do QuickBooks Online no Tallivo.',
    locationsLineItemsRestrictionDescription:
        'O QuickBooks Online não aceita locais por item em cheques ou faturas de fornecedor. Para ter locais por item, use lançamentos contábeis e despesas de cartão de crédito/débito.',
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Adicione a conta no QuickBooks Online e sincronize a conexão novamente.',
    notConfigured: 'Não configurado',
    outOfPocketTaxEnabledDescription:
        'O QuickBooks Online não aceita impostos na exportação de lançamentos contábeis. Como os impostos estão ativados no seu espaço de trabalho, esta opção não está disponível.',
    outOfPocketTaxEnabledError:
        'As entradas de diário não estão disponíveis quando os impostos estão ativados. Por favor, escolha uma opção de exportação diferente.',
    receivable: 'Contas a receber',
    taxesDescription: 'Escolha como tratar os impostos do QuickBooks Online no Tallivo.',
    taxesJournalEntrySwitchNote:
        'O QuickBooks Online não aceita impostos em lançamentos contábeis. Por favor, mude a opção de exportação para fatura de fornecedor ou cheque.',
    vendor: 'Fornecedor',
} satisfies TranslationTable['workspace']['qbo'];
