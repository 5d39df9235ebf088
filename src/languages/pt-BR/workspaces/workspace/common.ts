/*
 * Collects the wording shared across workspace screens: menu names, roles, card and accounting
 * connections, deletion warnings and sharing. Most entries are fixed strings; the functions insert
 * names, links or counts supplied by the caller. Some connection entries pass the name through
 * friendlyName first, while others print what they are given. Addresses come from shared
 * constants, so they stay equal in all languages.
 */
import CONST from '@src/constants/CONST';
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

/**
 * Deletion has several prompts by situation: an invoice balance, an unpaid card balance, assigned
 * cards, or none of these. The first two explain what must happen before deletion, and the other
 * two ask for confirmation. In the frequency group, immediate is labelled 'Diário' and instant
 * 'Instantâneo', so check the label before choosing a key.
 */
export const common = {
    accounting: 'Contabilidade',
    adminAlternateText: 'Os administradores podem editar todos os relatórios e as configurações do espaço de trabalho.',
    appliedOnExport: 'Não importado para o Tallivo, aplicado na exportação',
    auditorAlternateText: 'Os auditores podem ver e comentar relatórios.',
    // Prints connectionName as received, so the caller has to pass a name fit for display.
    authenticationError: ({connectionName}) => `Não é possível conectar a ${connectionName} devido a um erro de autenticação.`,
    bankAccount: 'Conta bancária',
    bills: 'Contas',
    card: 'Cartões',
    categories: 'Categorias',
    clearFilter: 'Limpar filtro',
    companyCards: 'Cartões corporativos',
    // friendlyName turns the connection key into a display name. The fallback to an empty string
    // keeps the word 'undefined' out of the label when there is no name, leaving just 'Conectar a
    // '.
    connectTo: ({connectionName}) => `Conectar a ${friendlyName(connectionName) ?? ''}`,
    createNewConnection: 'Criar nova conexão',
    customField1: 'Campo personalizado 1',
    customField2: 'Campo personalizado 2',
    customFieldHint: 'Adicione uma classificação personalizada que valha para todos os gastos deste membro.',
    // The curly quotes set off the name of the account that the integration creates, and the link
    // explains it.
    deepDiveTallivoCard: () =>
        `<muted-text-label>As transações do cartão Tallivo serão exportadas automaticamente para uma “Conta de responsabilidade do cartão Tallivo” criada com <a href="${CONST.DEEP_DIVE_TALLIVO_CARD}">nossa integração</a>.</muted-text-label>`,
    defaultCategory: 'Categoria padrão',
    defaultDescription: 'Um só lugar para todos os seus recibos e despesas.',
    // The receipts address comes from a constant, so the note follows any change made there.
    defaultNote: () => `Os recibos enviados para ${CONST.EMAIL.RECEIPTS} aparecerão neste espaço de trabalho.`,
    delete: 'Excluir espaço de trabalho',
    deleteWithBalance:
        'Este espaço de trabalho ainda tem saldo de faturas. Escolha antes uma conta bancária padrão em Faturas para recebê-lo.',
    deleteWithCardBalance:
        'Este espaço de trabalho ainda deve o saldo dos seus Cartões Tallivo. Você poderá excluí-lo quando ele for pago pela conta de liquidação.',
    deleteConfirmation: 'Tem certeza de que deseja excluir este espaço de trabalho?',
    deleteWithCardsConfirmation:
        'Tem certeza de que deseja excluir este espaço de trabalho? Todos os feeds de cartão e cartões atribuídos serão removidos.',
    descriptionHint: 'Compartilhe informações sobre este espaço de trabalho com todos os membros.',
    disabled: 'Desativado',
    displayedAs: 'Exibido como',
    distanceRates: 'Taxas de distância',
    duplicateWorkspace: 'Duplicar espaço de trabalho',
    duplicateWorkspacePrefix: 'Cópia de',
    edit: 'Editar espaço de trabalho',
    enabled: 'Ativado',
    everyone: 'Todos',
    existingConnections: 'Conexões existentes',
    // Used when an earlier connection exists, to offer the choice between reusing it and making a
    // new one. It has the same empty-string fallback as connectTo.
    existingConnectionsDescription: ({connectionName}) =>
        `Como você já se conectou ao ${friendlyName(connectionName) ?? ''} antes, você pode optar por reutilizar uma conexão existente ou criar uma nova.`,
    // Shares the name lookup with connectTo, so both show the same label for one connection.
    exportIntegrationSelected: ({connectionName}) => `Exportar para ${friendlyName(connectionName) ?? ''}`,
    findWorkspace: 'Buscar espaço de trabalho',
    frequency: {
        immediate: 'Diário',
        instant: 'Instantâneo',
        manual: 'Manualmente',
        monthly: 'Mensalmente',
        semimonthly: 'Duas vezes por mês',
        trip: 'Por viagem',
        weekly: 'Semanalmente',
    },
    goToWorkspace: 'Ir para o espaço de trabalho',
    goToWorkspaces: 'Ir para os espaços de trabalho',
    invoices: 'Faturas',
    issueAndManageCards: 'Emitir e gerenciar cartões',
    // formattedDate must already be text in the user's format, because no date handling happens
    // here. 'X' and '3 de maio' give 'X - Última sincronização em 3 de maio'.
    lastSyncDate: ({connectionName, formattedDate}) => `${connectionName} - Última sincronização em ${formattedDate}`,
    learnMore: 'Saiba mais',
    letsDoubleCheck: 'Vamos conferir se está tudo certo.',
    lineItemLevel: 'Nível do item',
    markAsEntered: 'Marcar como lançado manualmente',
    markAsExported: 'Marcar como exportado',
    memberAlternateText: 'Os membros podem enviar e aprovar relatórios.',
    memberNotFound:
        'Membro não encontrado. Para convidar um novo membro para o espaço de trabalho, por favor, use o botão de convite acima.',
    members: 'Membros',
    moreFeatures: 'Mais recursos',
    mustBeOnlineToViewMembers: 'Você precisa estar online para ver os membros deste espaço de trabalho.',
    // Points first to the workspace owner, who can add the user as a member, and only then to the
    // support address.
    notAuthorized: () =>
        `Você não tem acesso a esta página. Se você está tentando entrar neste espaço de trabalho, basta pedir ao proprietário do espaço de trabalho para adicioná-lo como membro. Algo mais? Entre em contato com ${CONST.EMAIL.VALETOR}.`,
    perDiem: 'Diárias',
    plan: 'Plano',
    // displayName follows 'Despesas de', which works for both people and groups.
    policyExpenseChatName: ({displayName}) => `Despesas de ${displayName}`,
    profile: 'Visão geral',
    receiptPartners: 'Parceiros de recibos',
    reconcileCards: 'Reconciliar cartões',
    reimburse: 'Reembolsos',
    reportField: 'Campo do relatório',
    reportFields: 'Campos do relatório',
    reportLevel: 'Nível de relatório',
    reportTitle: 'Título do relatório',
    reports: 'Relatórios',
    requested: 'Solicitado',
    reuseExistingConnection: 'Reutilizar conexão existente',
    // Translates a role key into its label. The empty default allows a call without an argument,
    // in which case role is undefined.
    roleName: ({role} = {}) => {
        switch (role) {
            // The label names the function, 'Administração', and not the person, so it carries no
            // gender.
            case 'admin':
                return 'Administração';
            case 'auditor':
                return 'Auditor';
            // Catches an undefined role and each key other than the two above, so a newly added
            // role would read 'Membro' until it gets its own case.
            default:
                return 'Membro';
        }
    },
    rules: 'Regras',
    selectAll: 'Selecionar tudo',
    // Returns an object of plural forms instead of a string; the consumer picks one or other and
    // passes the count. The one form with 1 gives '1 selecionado', and the other form with 5 gives
    // '5 selecionado(s)'.
    selected: () => ({one: (count) => `${count} selecionado`, other: (count) => `${count} selecionado(s)`}),
    setAsDefault: 'Definir como espaço de trabalho padrão',
    settings: 'Configurações',
    settlementFrequency: 'Frequência de liquidação',
    shareNote: {
        // adminsRoomLink is used as the link target only; the visible text '#admins' is fixed,
        // since it is a room name and is not translated.
        content: ({adminsRoomLink}) =>
            `Compartilhe este código QR ou copie o link abaixo para que os membros peçam acesso ao seu espaço de trabalho com facilidade. Todos os pedidos de entrada aparecerão na sala <a href="${adminsRoomLink}">#admins</a> para sua análise.`,
        header: 'Compartilhe seu espaço de trabalho com outros membros',
    },
    submitExpense: 'Envie suas despesas abaixo:',
    tags: 'Tags',
    tallivoCard: 'Tallivo Card',
    taxes: 'Impostos',
    testTransactions: 'Transações de teste',
    topLevel: 'Nível superior',
    travel: 'Viagens',
    unavailable: 'Espaço de trabalho indisponível',
    viewTransactions: 'Ver transações',
    welcomeNote: 'Por favor, use o Tallivo para enviar seus recibos para reembolso. Obrigado!',
    workflows: 'Fluxos de Trabalho',
    workspace: 'Espaço de trabalho',
    workspaceAvatar: 'Avatar do espaço de trabalho',
    workspaceName: 'Nome do espaço de trabalho',
    workspaceOwner: 'Proprietário',
    workspaceType: 'Tipo de espaço de trabalho',
} satisfies TranslationTable['workspace']['common'];
