/*
 * Supplies the Italian wording for workspace rules: category rules, a spending policy, expense
 * report rules and rules for single expenses. Fixed labels are strings, while sentences that need
 * a name, an amount or a link are functions that insert their arguments into a template. Two link
 * styles are in use, HTML anchors inside a muted-text element and square-bracket Markdown links,
 * so each message must go to a renderer that understands its own style. Arguments are inserted as
 * given, which means callers pass amounts and names ready for display.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Several texts describe precedence and must stay consistent with each other: the category texts
 * say they prevail over the general maximum, and the maximum and receipt texts under
 * individualExpenseRules say they apply unless a category rule differs. The satisfies check at the
 * end also gives the function parameters their types, which is why none are annotated here.
 */
export const rules = {
    categoryRules: {
        approver: 'Approvatore',
        defaultTaxRate: 'Aliquota predefinita',
        descriptionHint: 'Suggerimento per la descrizione',
        // The category name appears inside curly quotation marks, so it should be passed without
        // quotes of its own. With "Viaggi" the first sentence ends in “Viaggi”.
        descriptionHintDescription: ({categoryName}) =>
            `Ricorda ai dipendenti di fornire informazioni aggiuntive per la spesa di “${categoryName}”. Questo suggerimento appare nel campo descrizione delle spese.`,
        descriptionHintLabel: 'Suggerimento',
        descriptionHintSubtitle: 'Un consiglio: più è breve, meglio è!',
        // The link argument becomes the target of a Markdown link, so the brackets and parentheses
        // around it must stay adjacent or the link is no longer recognised.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Vai su [Più funzionalità](${moreFeaturesLink}) e attiva i flussi di lavoro, quindi aggiungi le approvazioni per sbloccare questa funzionalità.`,
        expenseLimitTypes: {
            daily: 'Totale della categoria',
            dailySubtitle: 'Segnala la spesa totale della categoria per ogni report di spesa.',
            expense: 'Singola spesa',
            expenseSubtitle:
                "Segnala gli importi delle spese per categoria. Questa regola prevale su quella generale dello spazio di lavoro sull'importo massimo.",
        },
        flagAmountsOver: 'Segnala gli importi superiori a',
        // Straight double quotes surround the name here, which is why the template uses backticks
        // and needs no escaping. "Pasti" gives: Si applica alla categoria "Pasti".
        flagAmountsOverDescription: ({categoryName}) => `Si applica alla categoria "${categoryName}".`,
        flagAmountsOverSubtitle: "Prevale sull'importo massimo valido per tutte le spese.",
        maxAmount: 'Importo massimo',
        requireDescription: 'Richiedi la descrizione',
        requireReceiptsOver: 'Richiedi le ricevute oltre',
        requireReceiptsOverList: {
            always: 'Richiedi sempre le ricevute',
            // Adds only the marker for the default choice, leaving the amount untouched. An
            // argument of "25 €" gives "25 € • Predefinito", so the currency symbol must already
            // be part of it.
            default: ({defaultAmount}) => `${defaultAmount} • Predefinito`,
            never: 'Non richiedere mai ricevute',
        },
        title: 'Regole della categoria',
    },
    customRules: {
        cardSubtitle: 'Qui trovi le regole del tuo team, così tutti sanno cosa è coperto.',
        title: 'Politica di spesa',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Configura quali report di spesa possono essere approvati automaticamente.',
        autoApproveCompliantReportsTitle: 'Approva automaticamente i report conformi',
        autoApproveReportsUnderDescription:
            'I report di spesa del tutto conformi e inferiori a questo importo verranno approvati automaticamente.',
        autoApproveReportsUnderTitle: 'Approva automaticamente i report sotto',
        // Both defaults matter: the outer one allows a call with no argument, and the inner one
        // prevents the word "undefined" from appearing before the number. With "€" the text ends
        // in "€20.000", and without a currency it ends in "20.000". The dot is the Italian
        // thousands separator, so the limit is twenty thousand. The figure is fixed in the text
        // and does not follow any setting, so a different limit means editing this string.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Per favore inserisci un importo inferiore a ${currency}20.000`,
        autoPayApprovedReportsLockedSubtitle:
            'Vai su Più funzionalità e attiva i flussi di lavoro, quindi aggiungi i pagamenti per sbloccare questa funzionalità.',
        autoPayApprovedReportsSubtitle: 'Configura quali report di spesa possono essere pagati automaticamente.',
        autoPayApprovedReportsTitle: 'Paga automaticamente i report approvati',
        autoPayReportsUnderDescription:
            'I report di spesa del tutto conformi e inferiori a questo importo verranno pagati automaticamente.',
        autoPayReportsUnderTitle: 'Paga automaticamente i report sotto',
        // The feature name follows the verb "attiva" directly, so it has to fit the sentence with
        // its article included. Passing "i flussi di lavoro" gives "attiva i flussi di lavoro per
        // sbloccare questa funzionalità".
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Vai su [più funzionalità](${moreFeaturesLink}) e attiva ${featureName} per sbloccare questa funzionalità.`,
        preventSelfApprovalsSubtitle: 'Impedisci ai membri dello spazio di lavoro di approvare i propri report di spesa.',
        preventSelfApprovalsTitle: "Impedisci l'autoapprovazione",
        randomReportAuditDescription: "Richiedi l'approvazione manuale di alcuni report, anche se idonei a quella automatica.",
        randomReportAuditTitle: 'Controllo a campione dei report',
        steps: {approvals: 'le approvazioni', payments: 'i pagamenti'},
        subtitle: 'Automatizza conformità, approvazione e pagamento dei report di spesa.',
        title: 'Report di spesa',
        // Unlike enableFeatureSubtitle, this names workflows itself and uses featureName for the
        // second step, after "aggiungi". The phrases in steps carry their article and fit this
        // slot: "le approvazioni" gives "quindi aggiungi le approvazioni per sbloccare questa
        // funzionalità". Removing the article from steps would break the sentence.
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Vai su [più funzionalità](${moreFeaturesLink}) e attiva i flussi di lavoro, quindi aggiungi ${featureName} per sbloccare questa funzionalità.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Intrattenimento per adulti',
        alcohol: 'Alcol',
        alwaysNonReimbursable: 'Mai rimborsabile',
        alwaysNonReimbursableDescription: 'Le spese non vengono mai rimborsate ai dipendenti',
        alwaysReimbursable: 'Sempre rimborsabile',
        alwaysReimbursableDescription: 'Le spese vengono sempre rimborsate ai dipendenti',
        attendeeTracking: 'Tracciamento dei partecipanti',
        attendeeTrackingHint: 'Traccia il costo a persona di ogni spesa.',
        billable: 'Fatturabile',
        billableDefault: 'Fatturabilità predefinita',
        // The argument becomes the href of an HTML anchor around the word "tag", so the result
        // needs an HTML-aware renderer. The surrounding quotes are part of the markup and must be
        // kept when the sentence is reworded.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Scegli se le spese in contanti e con carta di credito devono essere fatturabili per impostazione predefinita. Le spese fatturabili si abilitano o disabilitano nei <a href="${tagsPageLink}">tag</a>.</muted-text>`,
        billableDescription: 'Le spese vengono per lo più rifatturate ai clienti',
        cashExpenseDefault: 'Impostazione predefinita per le spese in contanti',
        cashExpenseDefaultDescription:
            'Scegli come creare le spese in contanti. È considerata in contanti ogni spesa che non sia una transazione importata da una carta aziendale: spese create manualmente, ricevute, diarie, distanze e spese a tempo.',
        days: 'giorni',
        eReceipts: 'Ricevute elettroniche',
        // Written as a function although it takes no argument, so the link constant is read at
        // call time. The link is in Markdown form, unlike the HTML anchor in
        // billableDefaultDescription, so the two texts cannot share a renderer that handles just
        // one style.
        eReceiptsHint: () =>
            `Le ricevute elettroniche vengono create automaticamente [per la maggior parte delle transazioni di credito in USD](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: "Gioco d'azzardo",
        hotelIncidentals: "Spese accessorie dell'hotel",
        maxAge: 'Anzianità massima',
        maxExpenseAge: 'Anzianità massima della spesa',
        // Returns a set of plural forms rather than finished text. The caller's side picks the
        // form: one is a ready string for a single day, and other is a function that takes the
        // count, so 30 gives "30 giorni". The number 1 is written into the singular form, which
        // therefore needs no count.
        maxExpenseAgeDays: () => ({one: '1 giorno', other: (count) => `${count} giorni`}),
        maxExpenseAgeDescription: 'Segnala le spese più vecchie di un certo numero di giorni.',
        maxExpenseAmount: 'Importo massimo della spesa',
        maxExpenseAmountDescription: 'Segnala le spese che superano questo importo, salvo diversa regola di categoria.',
        nonBillable: 'Non fatturabile',
        nonBillableDescription: 'Le spese vengono rifatturate ai clienti solo ogni tanto',
        nonReimbursableDefault: 'Non rimborsabile',
        nonReimbursableDefaultDescription: 'Le spese vengono rimborsate ai dipendenti solo ogni tanto',
        prohibitedDefaultDescription:
            "Segnala le ricevute in cui compaiono alcol, gioco d'azzardo o altre voci vietate. Le spese con queste voci richiederanno una revisione manuale.",
        prohibitedExpenses: 'Spese vietate',
        receiptRequiredAmount: "Soglia per l'obbligo di ricevuta",
        receiptRequiredAmountDescription: 'Richiedi la ricevuta quando la spesa supera questo importo, salvo diversa regola di categoria.',
        reimbursableDefault: 'Rimborsabile',
        reimbursableDefaultDescription: 'Le spese vengono per lo più rimborsate ai dipendenti',
        // Takes two separate links and places each around its own word, categories first and tags
        // second. Because the arguments are named, a translation may reorder the words freely as
        // long as each link stays with its own label.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Imposta controlli di spesa e valori predefiniti per le singole spese. Puoi anche creare regole per <a href="${categoriesPageLink}">categorie</a> e <a href="${tagsPageLink}">tag</a>.</muted-text>`,
        title: 'Spese',
        tobacco: 'Tabacco',
    },
} satisfies TranslationTable['workspace']['rules'];
