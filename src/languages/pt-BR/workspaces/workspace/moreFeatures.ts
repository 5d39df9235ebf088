/*
 * Supplies the Brazilian Portuguese text for the page where optional workspace features are
 * switched on, and for the warnings shown when one cannot simply be switched off. Entries are
 * grouped by feature, typically as a title with a subtitle, while company cards carry a much
 * larger set covering feeds, assignment and export. The few entries that depend on a bank, feed or
 * accounting connection are functions that insert the caller's values. Their parameter types come
 * from the satisfies clause at the end, so removing it would leave those parameters untyped.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some strings are deliberately incomplete sentences and must keep their open ending. In
 * companyCards, bankConnectionDescription stops at "você pode" and pendingFeedDescription stops at
 * "contato via", each expecting more text after it. The same wording also appears under more than
 * one key: corporate matches cardFeedRestrictDeletingTransaction, and personal matches
 * cardFeedAllowDeletingTransaction, so a change to one usually calls for the same change to its
 * twin. The disableCard entries exist separately under companyCards and tallivoCard with different
 * prompts, so editing one group leaves the other as it was.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Acompanhe e organize os gastos.',
        title: 'Categorias',
    },
    companyCards: {
        assignCard: 'Atribuir cartão',
        bankConnectionDescription: 'Tente adicionar seus cartões novamente. Caso contrário, você pode',
        bankConnectionError: 'Problema na conexão bancária',
        cardDetails: 'Detalhes do cartão corporativo',
        cardFeedAllowDeletingTransaction: 'Permitir excluir transações',
        cardFeedName: 'Nome do feed de cartão',
        cardFeedNameDescription: 'Dê ao feed de cartão um nome único para diferenciá-lo dos outros.',
        cardFeedRestrictDeletingTransaction: 'Restringir a exclusão de transações',
        cardFeedTransaction: 'Excluir transações',
        cardFeedTransactionDescription:
            'Escolha se os portadores de cartão podem excluir transações. As novas transações seguirão estas regras.',
        cardName: 'Nome do cartão',
        cardNumber: 'Número do cartão',
        cardholder: 'Titular do cartão',
        connectWithPlaid: 'conectar via Plaid',
        connectWithTallivoCard: 'experimente o Cartão Tallivo.',
        corporate: 'Restringir a exclusão de transações',
        defaultCard: 'Cartão padrão',
        disableCardButton: 'Converse com o Valetor',
        disableCardPrompt:
            'Você não pode desativar os cartões da empresa porque o recurso está em uso. Entre em contato com o Valetor para saber os próximos passos.',
        disableCardTitle: 'Desativar cartões corporativos',
        emptyAddedFeedDescription: 'Comece atribuindo seu primeiro cartão a um membro.',
        emptyAddedFeedTitle: 'Atribua cartões corporativos',
        error: {
            feedNameRequired: 'O nome do feed de cartão é obrigatório',
            statementCloseDateRequired: 'Favor selecionar uma data de fechamento do extrato.',
        },
        feed: {
            features: {
                assignCards: 'Atribua cartões a toda a equipe',
                automaticImport: 'Importação automática de transações',
                support: 'Compatível com os principais provedores de cartão',
            },
            title: 'Importar cartões corporativos',
        },
        giveItNameInstruction: 'Dê ao cartão um nome que o diferencie dos outros.',
        // The export type is optional. With type "Fatura" and integration "NetSuite" the result is
        // "Exportação de fatura para NetSuite"; with an undefined or empty type it is "Exportação
        // para NetSuite". The space before "de" lives inside the conditional part, so leaving the
        // type out does not produce a double space. The type is lowercased because it lands in the
        // middle of the label, while the integration name keeps its own capitals.
        integrationExport: ({integration, type}) => `Exportação${type ? ` de ${type.toLowerCase()}` : ''} para ${integration}`,
        // Returns markup, not plain text: exportPageLink goes straight into the href attribute and
        // the words "opção de exportação" become the link. The caller must therefore pass an
        // address that is ready to use in an attribute, and the output has to be rendered as HTML
        // for the link to work. Keep the tag around the translated words when rewording the
        // sentence.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Escolha a conta ${integration} para onde as transações devem ser exportadas. Selecione outra <a href="${exportPageLink}">opção de exportação</a> para mudar as contas disponíveis.`,
        // Carries the same first sentence as integrationExportTitle but has no link, so it takes
        // only the integration name and contains no markup. Changes to the shared wording need to
        // be made in both entries.
        integrationExportTitleXero: ({integration}) => `Escolha a conta ${integration} para onde as transações devem ser exportadas.`,
        lastUpdated: 'Última atualização',
        noAccountsFound: 'Nenhuma conta encontrada',
        // The connection name appears once, as the place where the account has to be added. It is
        // printed as given, so callers should pass a display name rather than an internal key.
        noAccountsFoundDescription: ({connection}) => `Por favor, adicione a conta em ${connection} e sincronize a conexão novamente.`,
        // Ends with a comma and a space because the sentence goes on in pendingBankLink, which
        // starts in lower case with "por favor, clique aqui". Read together they say that if no
        // window opened, the user should click there. Trimming the trailing space or capitalising
        // the link text would break the joined sentence.
        pendingBankDescription: ({bankName}) =>
            `Por favor, conecte-se ao ${bankName} através da janela do navegador que acabou de abrir. Se nenhuma tiver sido aberta, `,
        pendingBankLink: 'por favor, clique aqui',
        pendingBankTitle: 'Confira a janela do navegador',
        pendingFeedDescription: 'Estamos analisando os dados do seu feed. Quando terminarmos, entraremos em contato via',
        pendingFeedTitle: 'Estamos analisando sua solicitação...',
        personal: 'Permitir excluir transações',
        removeCardFeed: 'Remover feed de cartão',
        removeCardFeedDescription: 'Tem certeza de que deseja remover este feed de cartão? Todos os cartões serão desatribuídos.',
        // A feed named Viagens gives "Remover feed Viagens". An empty name would leave a trailing
        // space after "feed".
        removeCardFeedTitle: ({feedName}) => `Remover feed ${feedName}`,
        setFeedNameDescription: 'Dê ao feed de cartão um nome único para diferenciá-lo dos outros',
        setTransactionLiabilityDescription:
            'Quando ativado, os portadores de cartão podem excluir transações. As novas transações seguirão esta regra.',
        statementCloseDateDescription: 'Informe quando o extrato do seu cartão fecha, e criaremos um extrato correspondente na Tallivo.',
        statementCloseDateTitle: 'Data de fechamento do extrato',
        subtitle: 'Importe gastos dos cartões corporativos que você já tem.',
        tallivoCardBannerLearnMoreButton: 'Saiba mais',
        tallivoCardBannerSubtitle:
            'Aproveite cashback em todas as compras nos EUA, cartões virtuais ilimitados e limites de gastos personalizados.',
        tallivoCardBannerTitle: 'Obtenha o Cartão Tallivo',
        title: 'Cartões corporativos',
        transactionStartDate: 'Data de início das transações',
        unassign: 'Desatribuir',
        unassignCard: 'Desatribuir cartão',
        unassignCardDescription:
            'Ao desatribuir este cartão, todas as transações em relatórios em rascunho serão removidas da conta do titular.',
        updateCard: 'Atualizar cartão',
        updating: 'Atualizando...',
    },
    connections: {
        subtitle: 'Sincronize seu plano de contas e muito mais.',
        title: 'Contabilidade',
    },
    connectionsWarningModal: {
        disconnectText: 'Para desativar a contabilidade, desconecte a conexão contábil do seu espaço de trabalho.',
        featureEnabledText: 'Para ativar ou desativar este recurso, altere as configurações de importação da contabilidade.',
        featureEnabledTitle: 'Não tão rápido...',
        manageSettings: 'Gerenciar configurações',
    },
    distanceRates: {
        subtitle: 'Adicione, atualize e aplique taxas.',
        title: 'Taxas de distância',
    },
    earnSection: {
        subtitle: 'Simplifique suas receitas e receba mais rápido.',
        title: 'Receber',
    },
    integrateSection: {
        subtitle: 'Conecte o Tallivo a produtos financeiros populares.',
        title: 'Integrar',
    },
    invoices: {
        subtitle: 'Envie e receba faturas.',
        title: 'Faturas',
    },
    manageSection: {
        subtitle: 'Adicione controles que ajudam a manter os gastos dentro do orçamento.',
        title: 'Gerenciar',
    },
    organizeSection: {
        subtitle: 'Agrupe e analise gastos e registre cada imposto pago.',
        title: 'Organizar',
    },
    perDiem: {
        subtitle: 'Defina taxas de diárias para controlar os gastos diários dos funcionários.',
        title: 'Diárias',
    },
    receiptPartners: {
        subtitle: 'Importe recibos automaticamente.',
        title: 'Parceiros de recibos',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Entendi',
        description: 'Tem certeza de que deseja desconectar esta integração?',
        disconnectText: 'Para desativar este recurso, desconecte primeiro a integração com o Uber for Business.',
        featureEnabledTitle: 'Desconectar Uber',
    },
    reportFields: {
        subtitle: 'Configure campos personalizados para os gastos.',
        title: 'Campos do relatório',
    },
    rules: {
        subtitle: 'Exija recibos, sinalize gastos altos e muito mais.',
        title: 'Regras',
    },
    spendSection: {
        subtitle: 'Ative recursos que ajudam sua equipe a crescer.',
        title: 'Gastos',
    },
    subtitle: 'Ative abaixo mais recursos à medida que você cresce. Cada um aparecerá no menu de navegação, onde poderá ser personalizado.',
    tags: {
        subtitle: 'Classifique custos e acompanhe despesas faturáveis.',
        title: 'Tags',
    },
    tallivoCard: {
        disableCardButton: 'Converse com o Valetor',
        disableCardPrompt:
            'Você não pode desativar o Tallivo Card porque ele já está em uso. Entre em contato com o Valetor para saber os próximos passos.',
        disableCardTitle: 'Desativar Tallivo Card',
        feed: {
            ctaTitle: 'Emitir novo cartão',
            features: {
                cashBack: 'Cashback em todas as compras nos EUA',
                spend: 'Controles de gastos e limites personalizados',
                unlimited: 'Cartões virtuais ilimitados',
            },
            subTitle: 'Dê à sua equipe cartões com os limites que você definir e veja cada compra na hora.',
            title: 'Obtenha o Cartão Tallivo',
        },
        subtitle: 'Obtenha insights e controle sobre os gastos.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Documente e recupere impostos elegíveis.',
        title: 'Impostos',
    },
    workflowWarningModal: {
        confirmText: 'Ir para Cartões Tallivo',
        featureEnabledText:
            'Os Cartões Tallivo deste espaço de trabalho dependem dos fluxos de aprovação para definir seus Limites Inteligentes.\n\nPor favor, altere o tipo de limite dos cartões com Limites Inteligentes antes de desativar os fluxos de trabalho.',
        featureEnabledTitle: 'Não tão rápido...',
    },
    workflows: {
        disableApprovalPrompt:
            'Os cartões Tallivo deste espaço de trabalho dependem de aprovação para definir seus Limites Inteligentes. Por favor, altere o tipo de limite dos cartões Tallivo com Limites Inteligentes antes de desativar as aprovações.',
        subtitle: 'Configure como os gastos são aprovados e pagos.',
        title: 'Fluxos de Trabalho',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
