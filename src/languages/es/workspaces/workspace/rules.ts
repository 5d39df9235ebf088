/*
 * Holds the Spanish texts for workspace rules at three levels: single expenses, expense categories
 * and whole expense reports, plus a short section for custom rules. Texts that depend on a
 * category, an amount, a currency or a page link are functions that only insert what they receive;
 * formatting and choosing those values is left to the caller. Links come in two notations,
 * Markdown and anchor tags, so each text has to reach a renderer for its own kind.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Precedence between rules is stated in several places: a category amount overrides the general
 * maximum. `expenseSubtitle`, `flagAmountsOverSubtitle`, `maxExpenseAmountDescription` and
 * `receiptRequiredAmountDescription` all rely on it, so they must change together. The
 * reimbursement choices form a scale from always, through almost always (`reimbursableDefault`)
 * and now and then (`nonReimbursableDefault`), to never, and the wording has to keep these four
 * apart.
 */
export const rules = {
    categoryRules: {
        approver: 'Aprobador',
        defaultTaxRate: 'Tasa de impuesto predeterminada',
        descriptionHint: 'Sugerencia de descripción',
        // The category name goes between typographic quotes, which don't clash with the template's
        // backticks. It is inserted unchanged, so "Viajes" reads “Viajes”.
        descriptionHintDescription: ({categoryName}) =>
            `Recuerda a los empleados que deben proporcionar información adicional para los gastos de “${categoryName}”. Esta sugerencia aparece en el campo de descripción en los gastos.`,
        descriptionHintLabel: 'Sugerencia',
        descriptionHintSubtitle: 'Consejo: ¡Cuanto más corta, mejor!',
        // Uses Markdown for the link, unlike the anchor tags in `individualExpenseRules`. The
        // brackets and parentheses must stay adjacent or the link turns into plain text.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Ve a [Más características](${moreFeaturesLink}) y habilita los flujos de trabajo, luego añade aprobaciones para desbloquear esta función.`,
        expenseLimitTypes: {
            daily: 'Total por categoría',
            dailySubtitle: 'Señala el gasto total de la categoría en cada informe de gastos.',
            expense: 'Gasto individual',
            expenseSubtitle:
                'Señala importes de gastos por categoría. Esta regla prevalece sobre el importe máximo general del espacio de trabajo.',
        },
        flagAmountsOver: 'Señala importes superiores a',
        // Names the category the limit applies to; the amount itself is not part of this text.
        flagAmountsOverDescription: ({categoryName}) => `Aplica a la categoría “${categoryName}”.`,
        flagAmountsOverSubtitle: 'Esto prevalece sobre el importe máximo de todos los gastos.',
        maxAmount: 'Importe máximo',
        requireDescription: 'Requerir descripción',
        requireReceiptsOver: 'Requerir recibos para importes superiores a',
        requireReceiptsOverList: {
            always: 'Requerir recibos siempre',
            // Joins the amount, a separator and the word for "default". The amount is not
            // formatted here, so it must arrive with its currency, as in "25 €"; a bare 25 would
            // be shown without one.
            default: ({defaultAmount}) => `${defaultAmount} ${CONST.DOT_SEPARATOR} Predeterminado`,
            never: 'Nunca requerir recibos',
        },
        title: 'Reglas de categoría',
    },
    customRules: {
        cardSubtitle: 'Aquí es donde se definen las reglas de tu equipo, para que todos sepan lo que está cubierto.',
        title: 'Reglas personalizadas',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Configura qué informes de gastos se pueden aprobar automáticamente.',
        autoApproveCompliantReportsTitle: 'Aprobación automática de informes conformes',
        autoApproveReportsUnderDescription:
            'Los informes de gastos totalmente conformes por debajo de este importe se aprobarán automáticamente.',
        autoApproveReportsUnderTitle: 'Aprobar automáticamente informes por debajo de',
        // Both defaults guard against a missing value: with no argument, or with `currency`
        // undefined, the limit reads "20,000", and with "$" it reads "$20,000". A null currency is
        // not replaced by the default and would be printed as "null". The figure is fixed text and
        // is neither converted nor reformatted for the currency.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Por favor, introduce un monto menor a ${currency}20,000`,
        autoPayApprovedReportsLockedSubtitle:
            'Ve a Más características y habilita los flujos de trabajo, luego agrega pagos para desbloquear esta función.',
        autoPayApprovedReportsSubtitle: 'Configura qué informes de gastos se pueden pagar automáticamente.',
        autoPayApprovedReportsTitle: 'Pago automático de informes aprobados',
        autoPayReportsUnderDescription:
            'Los informes de gastos totalmente conformes por debajo de este importe se pagarán automáticamente.',
        autoPayReportsUnderTitle: 'Pagar automáticamente informes por debajo de',
        // Asks the user to enable the named feature itself, whereas
        // `unlockFeatureEnableWorkflowsSubtitle` asks for workflows first and the feature second.
        // The name lands in mid-sentence, so it should be lowercase.
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Ve a [Más características](${moreFeaturesLink}) y habilita ${featureName} para desbloquear esta función.`,
        preventSelfApprovalsSubtitle: 'Evita que los miembros del espacio de trabajo aprueben sus propios informes de gastos.',
        preventSelfApprovalsTitle: 'Evitar autoaprobaciones',
        randomReportAuditDescription: 'Exige que algunos informes se aprueben manualmente, aunque puedan aprobarse de forma automática.',
        randomReportAuditTitle: 'Auditoría aleatoria de informes',
        steps: {approvals: 'aprobaciones', payments: 'pagos'},
        subtitle: 'Automatiza el cumplimiento, la aprobación y el pago de los informes de gastos.',
        title: 'Informes de gastos',
        // The lowercase words in `steps` fit here as `featureName`: "pagos" gives "luego agrega
        // pagos para desbloquear esta función". `autoPayApprovedReportsLockedSubtitle` carries the
        // same payments sentence as fixed text without a link, so keep the two in step.
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Ve a [Más características](${moreFeaturesLink}) y habilita los flujos de trabajo, luego agrega ${featureName} para desbloquear esta función.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Entretenimiento para adultos',
        alcohol: 'Alcohol',
        alwaysNonReimbursable: 'Siempre no reembolsable',
        alwaysNonReimbursableDescription: 'Los gastos nunca se reembolsan a los empleados',
        alwaysReimbursable: 'Siempre reembolsable',
        alwaysReimbursableDescription: 'Los gastos siempre se reembolsan a los empleados',
        attendeeTracking: 'Seguimiento de asistentes',
        attendeeTrackingHint: 'Haz un seguimiento del coste por persona de cada gasto.',
        billable: 'Facturable',
        billableDefault: 'Valor predeterminado facturable',
        // Needs the link to the tags page because billable expenses are switched on or off there,
        // not in this setting. The link goes into a quoted href as given.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Elige si los gastos en efectivo y con tarjeta de crédito deben ser facturables por defecto. Los gastos facturables se activan o desactivan en <a href="${tagsPageLink}">etiquetas</a>.</muted-text>`,
        billableDescription: 'Los gastos casi siempre se refacturan a los clientes',
        cashExpenseDefault: 'Valor predeterminado para gastos en efectivo',
        cashExpenseDefaultDescription:
            'Elige cómo se crean los gastos en efectivo. Se considera gasto en efectivo todo el que no sea una transacción importada de una tarjeta de empresa. Esto incluye los gastos creados manualmente, los recibos y los gastos per diem, de distancia y de tiempo.',
        days: 'días',
        eReceipts: 'Recibos electrónicos',
        // Takes no argument because its link is a constant, read when the function is called. The
        // link is written in Markdown.
        eReceiptsHint: () =>
            `Los recibos electrónicos se crean automáticamente [para la mayoría de las transacciones en USD](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: 'Juegos de apuestas',
        hotelIncidentals: 'Gastos adicionales de hotel',
        maxAge: 'Antigüedad máxima',
        maxExpenseAge: 'Antigüedad máxima de los gastos',
        // The two forms differ in type: `one` is a finished string with its number written in,
        // while `other` is a function that still needs the count. A count of 1 should give "1 día"
        // and 30 gives "30 días"; calling `other` with 1 would produce "1 días".
        maxExpenseAgeDays: () => ({one: '1 día', other: (count) => `${count} días`}),
        maxExpenseAgeDescription: 'Marca los gastos con más de un número determinado de días.',
        maxExpenseAmount: 'Importe máximo del gasto',
        maxExpenseAmountDescription: 'Marca los gastos que superen este importe, salvo que una regla de categoría indique otra cosa.',
        nonBillable: 'No facturable',
        nonBillableDescription: 'Los gastos se refacturan a los clientes de vez en cuando',
        nonReimbursableDefault: 'No reembolsable',
        nonReimbursableDefaultDescription: 'Los gastos se reembolsan a los empleados de vez en cuando',
        prohibitedDefaultDescription:
            'Marque cualquier recibo donde aparezcan alcohol, apuestas u otros artículos restringidos. Los gastos con recibos que incluyan estos conceptos requerirán una revisión manual.',
        prohibitedExpenses: 'Gastos prohibidos',
        receiptRequiredAmount: 'Recibo obligatorio por encima de',
        receiptRequiredAmountDescription:
            'Exige recibos cuando el gasto supere este importe, salvo que una regla de categoría indique otra cosa.',
        reimbursableDefault: 'Reembolsable',
        reimbursableDefaultDescription: 'Los gastos casi siempre se reembolsan a los empleados',
        // Takes two separate links, one for categories and one for tags. Both are plain strings,
        // so swapping them would pass type checking and send the user to the wrong page.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Establece controles y valores predeterminados para gastos individuales. También puedes crear reglas para <a href="${categoriesPageLink}">categorías</a> y <a href="${tagsPageLink}">etiquetas</a>.</muted-text>`,
        title: 'Gastos',
        tobacco: 'Tabaco',
    },
} satisfies TranslationTable['workspace']['rules'];
