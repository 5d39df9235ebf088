/*
 * Supplies the Italian texts for the page where workspace features are switched on and off. Most
 * groups pair a title with a subtitle for one feature or section, while the card groups also cover
 * feeds, assignment and empty states. Separate warning groups explain what must be disconnected or
 * changed before a feature can be turned off. Functions are used where an integration, bank,
 * connection or feed name has to be inserted; they only build text and keep no state.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some wording under companyCards occurs twice and should be edited in pairs: corporate repeats
 * cardFeedRestrictDeletingTransaction, and personal repeats cardFeedAllowDeletingTransaction. The
 * two feed name descriptions differ by the final full stop. Some strings are deliberately
 * open-ended: bankConnectionDescription stops at "puoi" and pendingFeedDescription at "tramite",
 * both without a trailing space, so whatever completes them must supply the space. The satisfies
 * check verifies the keys but cannot notice a broken sentence, so read such pieces together with
 * what follows them.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Traccia e organizza le spese.',
        title: 'Categorie',
    },
    companyCards: {
        assignCard: 'Assegna carta',
        bankConnectionDescription: 'Riprova ad aggiungere le tue carte. Altrimenti, puoi',
        bankConnectionError: 'Problema di connessione con la banca',
        cardDetails: 'Dettagli della carta aziendale',
        cardFeedAllowDeletingTransaction: "Consenti l'eliminazione delle transazioni",
        cardFeedName: 'Nome del feed',
        cardFeedNameDescription: 'Dai al feed un nome univoco per distinguerlo dagli altri.',
        cardFeedRestrictDeletingTransaction: "Limita l'eliminazione delle transazioni",
        cardFeedTransaction: 'Eliminazione delle transazioni',
        cardFeedTransactionDescription:
            'Scegli se i titolari possono eliminare le transazioni delle carte. Le nuove transazioni seguiranno queste regole.',
        cardName: 'Nome della carta',
        cardNumber: 'Numero della carta',
        cardholder: 'Titolare della carta',
        connectWithPlaid: 'Connettiti tramite Plaid',
        connectWithTallivoCard: 'Prova la carta Tallivo.',
        corporate: "Limita l'eliminazione delle transazioni",
        defaultCard: 'Carta predefinita',
        disableCardButton: 'Chatta con Valetor',
        disableCardPrompt:
            'Non puoi disabilitare le carte aziendali perché questa funzione è in uso. Contatta Valetor per i prossimi passi.',
        disableCardTitle: 'Disabilita le carte aziendali',
        emptyAddedFeedDescription: 'Inizia assegnando la prima carta a un membro.',
        emptyAddedFeedTitle: 'Assegna le carte aziendali',
        error: {
            feedNameRequired: 'Il nome del feed è obbligatorio',
            statementCloseDateRequired: "Seleziona una data di chiusura dell'estratto conto.",
        },
        feed: {
            features: {
                assignCards: 'Assegna carte a tutto il team',
                automaticImport: 'Importazione automatica delle transazioni',
                support: 'Supporto per tutti i principali fornitori di carte',
            },
            title: 'Importa le carte aziendali',
        },
        giveItNameInstruction: 'Dai alla carta un nome che la distingua dalle altre.',
        // The type is optional. With "Carta" and "Xero" the result is "Esportazione di carta su
        // Xero"; with a missing or empty type the whole " di ..." part is dropped and it reads
        // "Esportazione su Xero". The leading space sits inside the conditional part, which is
        // what prevents a double space in the short form. The type is lowercased because it falls
        // in the middle of the phrase.
        integrationExport: ({integration, type}) => `Esportazione${type ? ` di ${type.toLowerCase()}` : ''} su ${integration}`,
        // Produces markup: exportPageLink goes straight into the href, so it must already be a
        // complete, usable address when passed in. The integration name appears as plain text
        // before it. The second sentence tells the user that the accounts on offer depend on the
        // export option chosen on the linked page.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Scegli il conto ${integration} in cui esportare le transazioni. Seleziona un'altra <a href="${exportPageLink}">opzione di esportazione</a> per cambiare i conti disponibili.`,
        // Variant without the link to other export options, so it needs no exportPageLink and
        // contains no markup. It also says "account" where the general text says "conto". The
        // integration name is still a parameter, despite the key naming one integration.
        integrationExportTitleXero: ({integration}) => `Scegli l'account ${integration} in cui esportare le transazioni.`,
        lastUpdated: 'Ultimo aggiornamento',
        noAccountsFound: 'Nessun conto trovato',
        // Completes the noAccountsFound heading by telling the user how to recover: add the
        // account in the connected system, then sync again. The connection name follows "in", so
        // pass a display name rather than an internal key.
        noAccountsFoundDescription: ({connection}) =>
            `Per favore, aggiungi l'account in ${connection} e sincronizza nuovamente la connessione.`,
        // Ends mid-sentence with a comma and a space, because pendingBankLink carries the rest:
        // "Se non si è aperta, per favore clicca qui". Trimming the trailing space would make the
        // two run together when they are placed side by side. Keeping the link words separate lets
        // them be made clickable on their own.
        pendingBankDescription: ({bankName}) =>
            `Si prega di connettersi a ${bankName} tramite la finestra del browser che si è appena aperta. Se non si è aperta, `,
        pendingBankLink: 'per favore clicca qui',
        pendingBankTitle: 'Controlla la finestra del browser',
        pendingFeedDescription: 'Attualmente stiamo esaminando i dettagli del tuo feed. Una volta completato, ti contatteremo tramite',
        pendingFeedTitle: 'Stiamo esaminando la tua richiesta...',
        personal: "Consenti l'eliminazione delle transazioni",
        removeCardFeed: 'Rimuovi feed delle carte',
        removeCardFeedDescription: "Sei sicuro di voler rimuovere questo feed? L'assegnazione di tutte le carte verrà revocata.",
        // "Visa" gives "Rimuovi feed Visa". The matching description warns that removing the feed
        // also revokes the assignment of its cards, so the two belong in the same confirmation.
        removeCardFeedTitle: ({feedName}) => `Rimuovi feed ${feedName}`,
        setFeedNameDescription: 'Dai al feed un nome univoco per distinguerlo dagli altri',
        setTransactionLiabilityDescription:
            'Se abilitato, i titolari possono eliminare le transazioni delle carte. Le nuove transazioni seguiranno questa regola.',
        statementCloseDateDescription: "Dicci quando si chiude l'estratto conto della carta e ne creeremo uno corrispondente in Tallivo.",
        statementCloseDateTitle: "Data di chiusura dell'estratto conto",
        subtitle: 'Importa le spese dalle carte aziendali esistenti.',
        tallivoCardBannerLearnMoreButton: 'Scopri di più',
        tallivoCardBannerSubtitle:
            'Approfitta del cashback su ogni acquisto negli USA, di carte virtuali illimitate e di limiti di spesa personalizzati.',
        tallivoCardBannerTitle: 'Ottieni la Tallivo Card',
        title: 'Carte aziendali',
        transactionStartDate: 'Data di inizio delle transazioni',
        unassign: 'Revoca',
        unassignCard: 'Revoca assegnazione',
        unassignCardDescription:
            "Revocando l'assegnazione di questa carta, tutte le transazioni nei report in bozza verranno rimosse dall'account del titolare.",
        updateCard: 'Aggiorna carta',
        updating: 'Aggiornamento...',
    },
    connections: {
        subtitle: 'Sincronizza il piano dei conti e altro ancora.',
        title: 'Contabilità',
    },
    connectionsWarningModal: {
        disconnectText: 'Per disabilitare la contabilità devi rimuovere la connessione contabile dal tuo spazio di lavoro.',
        featureEnabledText: 'Per abilitare o disabilitare questa funzionalità devi modificare le impostazioni di importazione contabile.',
        featureEnabledTitle: 'Non così in fretta...',
        manageSettings: 'Gestisci impostazioni',
    },
    distanceRates: {
        subtitle: 'Aggiungi, aggiorna e fai rispettare le tariffe.',
        title: 'Tariffe di distanza',
    },
    earnSection: {
        subtitle: 'Semplifica gli incassi e fatti pagare più in fretta.',
        title: 'Guadagna',
    },
    integrateSection: {
        subtitle: 'Connetti Tallivo ai prodotti finanziari più diffusi.',
        title: 'Integra',
    },
    invoices: {
        subtitle: 'Invia e ricevi fatture.',
        title: 'Fatture',
    },
    manageSection: {
        subtitle: 'Aggiungi controlli che aiutano a rispettare il budget.',
        title: 'Gestisci',
    },
    organizeSection: {
        subtitle: 'Raggruppa e analizza le spese e registra ogni tassa pagata.',
        title: 'Organizza',
    },
    perDiem: {
        subtitle: 'Imposta le tariffe di diaria per controllare la spesa giornaliera dei dipendenti.',
        title: 'Per diem',
    },
    receiptPartners: {
        subtitle: 'Importa le ricevute automaticamente.',
        title: 'Partner per le ricevute',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Capito',
        description: 'Sei sicuro di voler disconnettere questa integrazione?',
        disconnectText: "Per disabilitare questa funzionalità, disconnetti prima l'integrazione Uber for Business.",
        featureEnabledTitle: 'Disconnetti Uber',
    },
    reportFields: {
        subtitle: 'Configura campi personalizzati per le spese.',
        title: 'Campi del report',
    },
    rules: {
        subtitle: 'Richiedi le ricevute, segnala le spese elevate e altro ancora.',
        title: 'Regole',
    },
    spendSection: {
        subtitle: 'Abilita le funzionalità che aiutano il tuo team a crescere.',
        title: 'Spese',
    },
    subtitle:
        'Usa gli interruttori qui sotto per abilitare altre funzionalità man mano che cresci. Ognuna comparirà nel menu di navigazione, dove potrai personalizzarla.',
    tags: {
        subtitle: 'Classifica i costi e traccia le spese fatturabili.',
        title: 'Tag',
    },
    tallivoCard: {
        disableCardButton: 'Chatta con Valetor',
        disableCardPrompt: 'Non puoi disabilitare la Tallivo Card perché è già in uso. Contatta Valetor per i prossimi passi.',
        disableCardTitle: 'Disabilita la Tallivo Card',
        feed: {
            ctaTitle: 'Emetti nuova carta',
            features: {
                cashBack: 'Cashback su ogni acquisto negli USA',
                spend: 'Controlli di spesa e limiti personalizzati',
                unlimited: 'Carte virtuali illimitate',
            },
            subTitle: 'Dai al tuo team carte con i limiti che decidi tu e vedi ogni acquisto in tempo reale.',
            title: 'Ottieni la Tallivo Card',
        },
        subtitle: 'Ottieni visibilità e controllo sulle spese.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Documenta e recupera le tasse detraibili.',
        title: 'Tasse',
    },
    workflowWarningModal: {
        confirmText: 'Vai a Tallivo Cards',
        featureEnabledText:
            'Le carte Tallivo in questo spazio di lavoro si basano su flussi di approvazione per definire i loro Limiti Intelligenti.\n\nSi prega di modificare i tipi di limite di qualsiasi carta con Limiti Intelligenti prima di disabilitare i flussi di lavoro.',
        featureEnabledTitle: 'Non così in fretta...',
    },
    workflows: {
        disableApprovalPrompt:
            "Le carte Tallivo di questo spazio di lavoro attualmente si basano sull'approvazione per definire i loro limiti intelligenti. Si prega di modificare i tipi di limiti di qualsiasi carta Tallivo con limiti intelligenti prima di disabilitare le approvazioni.",
        subtitle: 'Configura come vengono approvate e pagate le spese.',
        title: 'Flussi di lavoro',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
