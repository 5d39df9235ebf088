/*
 * Supplies the French wording for workspace spending rules, covering category rules, custom rules,
 * automated handling of expense reports and limits on single expenses. Plain strings serve fixed
 * text, and functions insert names, amounts or links given by the caller. Category texts state
 * that their limits replace the general ones, and the general limits carry the matching exception,
 * so the two groups must stay consistent. Links are written in two syntaxes, Markdown in some
 * texts and HTML anchors in others, and each text has to keep its own.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Paired keys carry the precedence rule: flagAmountsOverSubtitle says the category amount replaces
 * the general maximum, and maxExpenseAmountDescription says the general amount applies unless a
 * category rule differs. Change one and the other needs checking.
 */
export const rules = {
    categoryRules: {
        approver: 'Approbateur',
        defaultTaxRate: 'Taux de taxe par défaut',
        descriptionHint: 'Indice de description',
        // The name goes between French quotation marks as given, so it needs no article or quotes
        // of its own.
        descriptionHintDescription: ({categoryName}) =>
            `Rappelez aux employés de fournir des informations supplémentaires pour les dépenses de « ${categoryName} ». Cet indice apparaît dans le champ de description des dépenses.`,
        descriptionHintLabel: 'Indice',
        descriptionHintSubtitle: "Astuce : plus c'est court, mieux c'est !",
        // The link is in Markdown form, so brackets and parentheses must stay adjacent. The text
        // names two steps in order: enable workflows, then add approvals.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Accédez à [Plus de fonctionnalités](${moreFeaturesLink}) et activez les flux de travail, puis ajoutez des approbations pour débloquer cette fonctionnalité.`,
        expenseLimitTypes: {
            daily: 'Total de la catégorie',
            dailySubtitle: 'Signalez le total des dépenses de la catégorie par rapport de dépenses.',
            expense: 'Dépense individuelle',
            expenseSubtitle:
                "Signalez les montants des dépenses par catégorie. Cette règle remplace la règle générale de l'espace de travail sur le montant maximum.",
        },
        flagAmountsOver: 'Signaler les montants supérieurs à',
        // Names the category the threshold applies to: "Repas" gives "S'applique à la catégorie «
        // Repas »."
        flagAmountsOverDescription: ({categoryName}) => `S'applique à la catégorie « ${categoryName} ».`,
        flagAmountsOverSubtitle: 'Ce montant remplace le montant maximum défini pour toutes les dépenses.',
        maxAmount: 'Montant maximum',
        requireDescription: 'Description requise',
        requireReceiptsOver: 'Exiger des reçus au-dessus de',
        requireReceiptsOverList: {
            always: 'Toujours exiger des reçus',
            // Prints defaultAmount as received, so currency formatting has to happen before the
            // call: "25 €" gives "25 € • Par défaut", while a bare 25 would show no currency.
            default: ({defaultAmount}) => `${defaultAmount} • Par défaut`,
            never: 'Ne jamais exiger de reçus',
        },
        title: 'Règles de catégorie',
    },
    customRules: {
        cardSubtitle: 'Voici où se trouve la politique de dépenses de votre équipe, afin que tout le monde sache ce qui est couvert.',
        title: 'Règles personnalisées',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Définissez quels rapports de dépenses peuvent être approuvés automatiquement.',
        autoApproveCompliantReportsTitle: 'Approuver automatiquement les rapports conformes',
        autoApproveReportsUnderDescription:
            'Les rapports de dépenses entièrement conformes inférieurs à ce montant seront approuvés automatiquement.',
        autoApproveReportsUnderTitle: 'Approuver automatiquement les rapports sous',
        // Callable without an argument, in which case the message ends "inférieur à 20 000". The
        // currency is placed directly before the figure with no space, so "$" gives "$20 000". The
        // default covers undefined but not null, which would be printed as the word null. The
        // figure is part of the text, not a parameter, so a different limit means editing this
        // string.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Veuillez entrer un montant inférieur à ${currency}20 000`,
        autoPayApprovedReportsLockedSubtitle:
            'Allez dans plus de fonctionnalités et activez les flux de travail, puis ajoutez des paiements pour débloquer cette fonctionnalité.',
        autoPayApprovedReportsSubtitle: 'Définissez quels rapports de dépenses peuvent être payés automatiquement.',
        autoPayApprovedReportsTitle: 'Payer automatiquement les rapports approuvés',
        autoPayReportsUnderDescription:
            'Les rapports de dépenses entièrement conformes inférieurs à ce montant seront payés automatiquement.',
        autoPayReportsUnderTitle: 'Payer automatiquement les rapports sous',
        // featureName follows the verb "activez" directly, so it must bring its own article. The
        // values in steps are written that way: "les approbations" gives "activez les approbations
        // pour débloquer cette fonctionnalité."
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Accédez à [plus de fonctionnalités](${moreFeaturesLink}) et activez ${featureName} pour débloquer cette fonctionnalité.`,
        preventSelfApprovalsSubtitle: "Empêchez les membres de l'espace de travail d'approuver leurs propres rapports de dépenses.",
        preventSelfApprovalsTitle: 'Empêcher les auto-approbations',
        randomReportAuditDescription:
            "Exigez que certains rapports soient approuvés manuellement, même s'ils peuvent l'être automatiquement.",
        randomReportAuditTitle: 'Audit de rapport aléatoire',
        steps: {approvals: 'les approbations', payments: 'les paiements'},
        subtitle: "Automatisez la conformité, l'approbation et le paiement des rapports de dépenses.",
        title: 'Rapports de dépenses',
        // Differs from enableFeatureSubtitle in having two steps: workflows are enabled first, and
        // featureName is what gets added afterwards. With "les paiements" it reads "puis ajoutez
        // les paiements".
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Accédez à [plus de fonctionnalités](${moreFeaturesLink}) et activez les flux de travail, puis ajoutez ${featureName} pour débloquer cette fonctionnalité.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Divertissement pour adultes',
        alcohol: 'Alcool',
        alwaysNonReimbursable: 'Jamais remboursable',
        alwaysNonReimbursableDescription: 'Les dépenses ne sont jamais remboursées aux employés',
        alwaysReimbursable: 'Toujours remboursable',
        alwaysReimbursableDescription: 'Les dépenses sont toujours remboursées aux employés',
        attendeeTracking: 'Suivi des participants',
        attendeeTrackingHint: 'Suivez le coût par personne de chaque dépense.',
        billable: 'Facturable',
        billableDefault: 'Facturable par défaut',
        // Takes the tags page address from the caller, since billable expenses are switched on or
        // off there. The anchor is HTML inside muted-text, unlike the Markdown link in
        // eReceiptsHint.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Choisissez si les dépenses en espèces et par carte de crédit doivent être facturables par défaut. Les dépenses facturables sont activées ou désactivées dans les <a href="${tagsPageLink}">étiquettes</a>.</muted-text>`,
        billableDescription: 'Les dépenses sont le plus souvent refacturées aux clients',
        cashExpenseDefault: 'Dépense en espèces par défaut',
        cashExpenseDefaultDescription:
            "Choisissez comment créer les dépenses en espèces. Toute dépense qui n'est pas une transaction de carte d'entreprise importée est considérée comme une dépense en espèces : dépenses créées manuellement, reçus, per diem, distance et temps passé.",
        days: 'jours',
        eReceipts: 'Reçus électroniques',
        // Here the whole phrase about USD credit transactions is the link label. The address comes
        // from CONST at call time, so no argument is needed.
        eReceiptsHint: () =>
            `Les reçus électroniques sont créés automatiquement [pour la plupart des transactions de crédit en USD](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: "Jeux d'argent",
        hotelIncidentals: "Frais accessoires d'hôtel",
        maxAge: 'Âge maximal',
        maxExpenseAge: 'Âge maximal des dépenses',
        // Unlike the plural entries that return ready strings, both forms here are functions of
        // count, because the number is shown. The singular form prints count instead of a fixed 1,
        // since French plural rules also put 0 in the "one" category: 0 gives "0 jour", 1 gives "1
        // jour" and 30 gives "30 jours". Selecting a form is left to the caller, which must then
        // pass the count to it.
        maxExpenseAgeDays: () => ({one: (count) => `${count} jour`, other: (count) => `${count} jours`}),
        maxExpenseAgeDescription: "Signalez les dépenses datant de plus d'un certain nombre de jours.",
        maxExpenseAmount: 'Montant maximum de la dépense',
        maxExpenseAmountDescription: 'Signalez les dépenses qui dépassent ce montant, sauf règle de catégorie contraire.',
        nonBillable: 'Non-facturable',
        nonBillableDescription: 'Les dépenses sont parfois refacturées aux clients',
        nonReimbursableDefault: 'Non remboursable',
        nonReimbursableDefaultDescription: 'Les dépenses sont parfois remboursées aux employés',
        prohibitedDefaultDescription:
            "Signalez les reçus où figurent de l'alcool, des jeux d'argent ou d'autres articles interdits. Les dépenses concernées devront être examinées manuellement.",
        prohibitedExpenses: 'Dépenses interdites',
        receiptRequiredAmount: 'Reçu obligatoire au-delà de',
        receiptRequiredAmountDescription: 'Exigez un reçu lorsque la dépense dépasse ce montant, sauf règle de catégorie contraire.',
        reimbursableDefault: 'Remboursable',
        reimbursableDefaultDescription: 'Les dépenses sont le plus souvent remboursées aux employés',
        // Needs both addresses, one for categories and one for tags. They are passed by name, so
        // their order in the argument does not matter, but an omitted one would appear as the text
        // "undefined" in its href.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Définissez des contrôles de dépenses et des valeurs par défaut pour chaque dépense. Vous pouvez également créer des règles pour les <a href="${categoriesPageLink}">catégories</a> et les <a href="${tagsPageLink}">étiquettes</a>.</muted-text>`,
        title: 'Dépenses',
        tobacco: 'Tabac',
    },
} satisfies TranslationTable['workspace']['rules'];
