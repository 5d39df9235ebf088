/*
 * Supplies the Brazilian Portuguese texts for workspace rules, covering categories, custom rules,
 * whole reports and single expenses. Fixed wording is stored as strings, while sentences that need
 * a name, amount, link or count are functions that the caller runs with those values. Nothing is
 * validated or formatted here: arguments go into the text as given. Links come in two notations,
 * Markdown in some entries and HTML anchors in others, so each text has to reach a renderer that
 * understands its notation.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The closing satisfies clause gives the function parameters their types from the shared
 * translation shape, which is why none is annotated here. Renaming a destructured field therefore
 * has to happen in that shape as well.
 */
export const rules = {
    categoryRules: {
        approver: 'Aprovador',
        defaultTaxRate: 'Taxa de imposto padrão',
        descriptionHint: 'Dica de descrição',
        // The category name goes between typographic quotes, so pass it bare: 'Viagens' gives
        // 'gastos com “Viagens”'.
        descriptionHintDescription: ({categoryName}) =>
            `Lembre os funcionários de fornecer informações adicionais para gastos com “${categoryName}”. Esta dica aparece no campo de descrição das despesas.`,
        descriptionHintLabel: 'Dica',
        descriptionHintSubtitle: 'Quanto mais curta, melhor!',
        // Uses a Markdown link, with the address supplied by the caller. The brackets and
        // parentheses must stay adjacent, or the link turns into plain text.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Vá para [Mais recursos](${moreFeaturesLink}), ative os fluxos de trabalho e adicione aprovações para liberar este recurso.`,
        expenseLimitTypes: {
            daily: 'Total da categoria',
            dailySubtitle: 'Sinalize o total gasto na categoria por relatório de despesas.',
            expense: 'Despesa individual',
            expenseSubtitle:
                'Sinalize valores de despesas por categoria. Esta regra substitui a regra geral de valor máximo do espaço de trabalho.',
        },
        flagAmountsOver: 'Sinalizar valores acima de',
        // Names the one category the amount applies to; the subtitle that follows explains that
        // this amount takes precedence over the general maximum.
        flagAmountsOverDescription: ({categoryName}) => `Vale para a categoria “${categoryName}”.`,
        flagAmountsOverSubtitle: 'Isso substitui o valor máximo geral das despesas.',
        maxAmount: 'Valor máximo',
        requireDescription: 'Exigir descrição',
        requireReceiptsOver: 'Exigir recibos acima de',
        requireReceiptsOverList: {
            always: 'Sempre exigir recibos',
            // Shows the inherited amount beside the word for default. The amount is inserted
            // untouched, so it should arrive already formatted: 'R$ 75,00' gives 'R$ 75,00 •
            // Padrão'.
            default: ({defaultAmount}) => `${defaultAmount} • Padrão`,
            never: 'Nunca exigir recibos',
        },
        title: 'Regras da categoria',
    },
    customRules: {
        cardSubtitle: 'Aqui ficam as regras da sua equipe, para que todos saibam o que é coberto.',
        title: 'Regras personalizadas',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Defina quais relatórios de despesas podem ser aprovados automaticamente.',
        autoApproveCompliantReportsTitle: 'Aprovar automaticamente relatórios em conformidade',
        autoApproveReportsUnderDescription:
            'Relatórios de despesas em total conformidade abaixo deste valor serão aprovados automaticamente.',
        autoApproveReportsUnderTitle: 'Aprovar automaticamente relatórios abaixo de',
        // Both defaults let the message work without an argument or without a currency; the number
        // then stands alone instead of following the word undefined. With 'R$' it ends in
        // 'R$20.000', where the dot is the Brazilian thousands separator, meaning twenty thousand.
        // The limit is written into the sentence and not passed in, so a different limit needs an
        // edit here.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Por favor, insira um valor menor que ${currency}20.000`,
        autoPayApprovedReportsLockedSubtitle:
            'Acesse mais recursos, ative os fluxos de trabalho e adicione pagamentos para liberar este recurso.',
        autoPayApprovedReportsSubtitle: 'Defina quais relatórios de despesas podem ser pagos automaticamente.',
        autoPayApprovedReportsTitle: 'Pagar automaticamente relatórios aprovados',
        autoPayReportsUnderDescription: 'Relatórios de despesas em total conformidade abaixo deste valor serão pagos automaticamente.',
        autoPayReportsUnderTitle: 'Pagar automaticamente relatórios abaixo de',
        // For a feature that is switched on directly. The name lands in mid-sentence after
        // 'ative', so a lowercase noun reads best.
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Acesse [mais recursos](${moreFeaturesLink}) e ative ${featureName} para liberar este recurso.`,
        preventSelfApprovalsSubtitle: 'Impeça que os membros do espaço de trabalho aprovem os próprios relatórios de despesas.',
        preventSelfApprovalsTitle: 'Impedir autoaprovações',
        randomReportAuditDescription: 'Exija a aprovação manual de alguns relatórios, mesmo que possam ser aprovados automaticamente.',
        randomReportAuditTitle: 'Auditoria aleatória de relatórios',
        steps: {approvals: 'aprovações', payments: 'pagamentos'},
        subtitle: 'Automatize a conformidade, as aprovações e o pagamento dos relatórios de despesas.',
        title: 'Relatórios de despesas',
        // Differs from enableFeatureSubtitle in asking for two steps: workflows first, then the
        // feature on top. With featureName 'pagamentos' it reads 'ative os fluxos de trabalho e
        // adicione pagamentos', a form that the lowercase nouns under steps also fit.
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Acesse [mais recursos](${moreFeaturesLink}), ative os fluxos de trabalho e adicione ${featureName} para liberar este recurso.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Entretenimento adulto',
        alcohol: 'Álcool',
        alwaysNonReimbursable: 'Nunca reembolsável',
        alwaysNonReimbursableDescription: 'As despesas nunca são reembolsadas aos funcionários',
        alwaysReimbursable: 'Sempre reembolsável',
        alwaysReimbursableDescription: 'As despesas são sempre reembolsadas aos funcionários',
        attendeeTracking: 'Controle de participantes',
        attendeeTrackingHint: 'Acompanhe o custo por pessoa de cada despesa.',
        billable: 'Faturável',
        billableDefault: 'Faturável por padrão',
        // Written as HTML, unlike the Markdown entries above: the muted-text element wraps the
        // whole sentence and the anchor takes the tags page address from the caller. Keep the
        // opening and closing elements paired when rewording.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Escolha se as despesas em dinheiro e no cartão de crédito são faturáveis por padrão. As despesas faturáveis são ativadas ou desativadas em <a href="${tagsPageLink}">tags</a>.</muted-text>`,
        billableDescription: 'As despesas costumam ser repassadas aos clientes',
        cashExpenseDefault: 'Padrão para despesas em dinheiro',
        cashExpenseDefaultDescription:
            'Escolha como as despesas em dinheiro são criadas. É considerada em dinheiro toda despesa que não seja uma transação importada de cartão corporativo. Isso inclui despesas manuais, recibos, diárias, distância e tempo.',
        days: 'dias',
        eReceipts: 'eReceipts',
        // Combines a Markdown link with an address from CONST, so the caller passes nothing. The
        // address is looked up on each call.
        eReceiptsHint: () =>
            `Os recibos eletrônicos são criados automaticamente [para a maioria das transações de crédito em dólares](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: 'Jogos de azar',
        hotelIncidentals: 'Despesas incidentais de hotel',
        maxAge: 'Prazo máximo',
        maxExpenseAge: 'Prazo máximo da despesa',
        // Returns the singular and plural forms as functions and leaves the choice between them to
        // the caller, since no count is known at this point. Once chosen, the form receives the
        // number: one(1) gives '1 dia' and other(30) gives '30 dias'.
        maxExpenseAgeDays: () => ({one: (count) => `${count} dia`, other: (count) => `${count} dias`}),
        maxExpenseAgeDescription: 'Sinalize gastos feitos há mais de certo número de dias.',
        maxExpenseAmount: 'Valor máximo da despesa',
        maxExpenseAmountDescription: 'Sinalize gastos acima deste valor, a menos que uma regra de categoria defina outro.',
        nonBillable: 'Não faturável',
        nonBillableDescription: 'As despesas são ocasionalmente repassadas aos clientes',
        nonReimbursableDefault: 'Não reembolsável',
        nonReimbursableDefaultDescription: 'As despesas são ocasionalmente reembolsadas aos funcionários',
        prohibitedDefaultDescription:
            'Sinalize recibos com álcool, jogos de azar ou outros itens restritos. As despesas com esses itens no recibo exigirão revisão manual.',
        prohibitedExpenses: 'Despesas proibidas',
        receiptRequiredAmount: 'Valor que exige recibo',
        receiptRequiredAmountDescription: 'Exija recibos para gastos acima deste valor, a menos que uma regra de categoria defina outro.',
        reimbursableDefault: 'Reembolsável',
        reimbursableDefaultDescription: 'As despesas costumam ser reembolsadas aos funcionários',
        // Needs both page addresses, one for each anchor. A missing one would not raise an error
        // at runtime; the template would write the word undefined into the href.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Defina controles de gastos e padrões para cada despesa. Você também pode criar regras para <a href="${categoriesPageLink}">categorias</a> e <a href="${tagsPageLink}">tags</a>.</muted-text>`,
        title: 'Despesas',
        tobacco: 'Tabaco',
    },
} satisfies TranslationTable['workspace']['rules'];
