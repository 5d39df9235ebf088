/*
 * Supplies the Italian wording for adding company card feeds and assigning their cards to members.
 * Fixed labels are strings, while texts that need a name, a link or a help address are functions
 * that build the sentence when called. The setup instructions under enableFeed use Markdown-style
 * links and numbered steps, and three of them share their opening through feedIntroduction. Other
 * entries carry HTML-like tags instead, so the two kinds of text need different rendering.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds the shared opening for the issuers with a direct integration. The issuer lands right
 * after "con", so the argument must read correctly there, including its own article if it needs
 * one. The text ends with a colon, which leaves the reader expecting steps to follow it.
 */
function feedIntroduction(issuer: string) {
    return `Abbiamo un'integrazione diretta con ${issuer} e possiamo importare in Tallivo i dati delle tue transazioni in modo rapido e preciso.\n\nPer iniziare, semplicemente:`;
}

/**
 * Feed kinds are told apart by key: cdf, gl1025, stripe and vcf appear in both cardProviders and
 * enableFeed, but feedDetails has no stripe entry. A new kind of feed needs its text in each group
 * that will be looked up for it. The satisfies check reports missing or misspelled keys at compile
 * time and also gives the function parameters their types.
 */
export const companyCards = {
    addCards: 'Aggiungi carte',
    addNewCard: {
        amexBusiness: 'Seleziona questa opzione se sul fronte delle carte c\'è scritto "Business"',
        amexCorporate: 'Seleziona questa opzione se sul fronte delle carte c\'è scritto "Corporate"',
        amexPersonal: 'Seleziona questa opzione se le carte sono personali',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Carte Stripe',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails:
            'Va configurato con la tua banca. È la scelta abituale delle aziende più grandi e spesso la migliore, se hai i requisiti.',
        commercialFeedPlaidDetails: 'Va configurato con la tua banca, e ti guideremo noi. Di solito è riservato alle aziende più grandi.',
        directFeedDetails: 'Il modo più semplice. Accedi con le credenziali della carta e connettiti subito.',
        enableFeed: {
            // The numbers and blank lines are part of the string, so inserting a step means
            // renumbering by hand. The last step, wrapped in asterisks for emphasis, sends the
            // user on to the next screen once the bank has supplied the feed details.
            cdf: () =>
                `1. Consulta [questo articolo di aiuto](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) per istruzioni dettagliate su come configurare le tue Mastercard Commercial Cards.\n\n2. [Contatta la tua banca](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) per verificare che supporti un feed commerciale per il tuo programma e chiedi di abilitarlo.\n\n3. *Una volta che il feed è abilitato e hai i suoi dettagli, continua alla schermata successiva.*`,
            // Unlike the cdf and vcf texts, the wait here is for a letter sent by the issuer, so
            // step 2 tells the user what will arrive before step 3 lets them go on.
            gl1025: () =>
                `1. Consulta [questo articolo di aiuto](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) per sapere se American Express può abilitare un feed commerciale per il tuo programma.\n\n2. Una volta abilitato il feed, Amex ti invierà una lettera di produzione.\n\n3. *Una volta che hai le informazioni sul feed, continua alla schermata successiva.*`,
            // Generic variant for when no issuer is named. The argument brings its own article,
            // giving "con l'emittente della tua carta".
            heading: () => feedIntroduction("l'emittente della tua carta"),
            mastercard: () => feedIntroduction('Mastercard'),
            // Step 3 refers to a send button below the text, so this wording depends on the screen
            // placing that button under it. The other numbered texts point to the next screen
            // instead.
            stripe: () =>
                `1. Visita il Dashboard di Stripe e vai su [Impostazioni](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Sotto Integrazioni di Prodotto, clicca su Abilita accanto a Tallivo.\n\n3. Una volta abilitato il feed, clicca su Invia qui sotto e ci occuperemo di aggiungerlo.`,
            // The provider name is appended as given: "Visa" yields "Abilita il tuo feed Visa".
            title: ({provider}) => `Abilita il tuo feed ${provider}`,
            // Same three steps as cdf with the Visa names and help address; a wording change in
            // one usually belongs in the other.
            vcf: () =>
                `1. Consulta [questo articolo di aiuto](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) per istruzioni dettagliate su come configurare le tue Visa Commercial Cards.\n\n2. [Contatta la tua banca](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) per verificare che supporti un feed commerciale per il tuo programma e chiedi di abilitarlo.\n\n3. *Una volta che il feed è abilitato e hai i suoi dettagli, continua alla schermata successiva.*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Inserisci il nome della banca',
        error: {
            pleaseSelectBank: 'Seleziona una banca prima di continuare',
            pleaseSelectBankAccount: 'Seleziona un conto bancario prima di continuare',
            pleaseSelectCountry: 'Seleziona un paese prima di continuare',
            pleaseSelectFeedType: 'Seleziona un tipo di feed prima di continuare',
            pleaseSelectProvider: 'Seleziona un fornitore di carte prima di continuare',
        },
        exitModal: {
            cancelText: 'Salta',
            confirmText: 'Segnala un problema',
            prompt: 'Abbiamo notato che non hai finito di aggiungere le carte. Se hai riscontrato un problema, faccelo sapere e ti aiuteremo a risolverlo.',
            title: 'Qualcosa non funziona?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'ID di distribuzione',
                helpLabel: "Dove trovo l'ID di distribuzione?",
                title: "Qual è l'ID di distribuzione Mastercard?",
            },
            gl1025: {
                fileNameLabel: 'Nome del file di consegna',
                helpLabel: 'Dove trovo il nome del file di consegna?',
                title: 'Qual è il nome del file di consegna Amex?',
            },
            vcf: {
                bankLabel: "ID dell'istituto finanziario (banca)",
                companyLabel: 'ID azienda',
                helpLabel: 'Dove trovo questi ID?',
                processorLabel: "ID dell'elaboratore",
                title: 'Quali sono i dettagli del feed Visa?',
            },
        },
        howDoYouWantToConnect: 'Come vuoi connetterti alla tua banca?',
        // Uses an HTML anchor rather than the bracketed links of enableFeed, because the whole
        // sentence is wrapped in a markup tag. The address is read from CONST on the call.
        learnMoreAboutOptions: () =>
            `<muted-text>Per saperne di più su queste <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">opzioni</a>.</muted-text>`,
        other: 'Altro',
        whatBankIssuesCard: 'Quale banca emette queste carte?',
        whereIsYourBankLocated: 'Dove si trova la tua banca?',
        whoIsYourBankAccount: 'Qual è la tua banca?',
        yourCardProvider: 'Chi è il fornitore delle tue carte?',
    },
    assignCard: 'Assegna carta',
    // Opens with a verb and no subject, so it reads on from the name of whoever assigned the card.
    // The link follows "una" and must therefore be a feminine singular phrase, such as one
    // wrapping "carta aziendale".
    assignedCard: ({assignee, link}) => `ha assegnato a ${assignee} una ${link}! Le transazioni importate appariranno in questa chat.`,
    // Shorter form of assignedCard that leaves out the promise that imported transactions will
    // show up in this chat.
    assignedCardElsewhere: ({assignee, link}) => `ha assegnato a ${assignee} una ${link}.`,
    brokenConnectionError:
        '<rbr>La connessione del feed della carta è interrotta. Per favore <a href="#">accedi al tuo conto bancario</a> così possiamo ristabilire la connessione.</rbr>',
    card: 'Carta',
    cardName: 'Nome della carta',
    cardNumber: 'Numero della carta',
    cardholder: 'Titolare della carta',
    chooseCard: 'Scegli una carta',
    chooseCardFeed: 'Scegli il feed delle carte',
    // The assignee is placed inside a strong tag, so the result is markup and has to be rendered
    // as such, not shown as plain text.
    chooseCardFor: ({assignee}) =>
        `Scegli una carta per <strong>${assignee}</strong>. Non riesci a trovare la carta che stai cercando? <valetor-link>Facci sapere.</valetor-link>`,
    chooseTransactionStartDate: 'Scegli la data di inizio delle transazioni',
    commercialFeed: 'Feed commerciale',
    companyCard: 'carta aziendale',
    confirmationDescription: 'Inizieremo subito a importare le transazioni.',
    customCloseDate: 'Data di chiusura personalizzata',
    customStartDate: 'Data di inizio personalizzata',
    directFeed: 'Feed diretto',
    cardOfHolder: ({name}) => `Carta di ${name}`,
    // Puts the plural "Carte" before the feed name, so "Visa" becomes "Carte Visa"; cardOfHolder
    // is the singular counterpart for a person.
    feedName: ({feedName}) => `Carte ${feedName}`,
    findCard: 'Cerca carta',
    fromTheBeginning: "Dall'inizio",
    letsDoubleCheck: 'Ricontrolliamo che sia tutto corretto.',
    noActiveCards: 'Nessuna carta attiva in questo feed',
    selectCards: 'Seleziona carte',
    somethingMightBeBroken:
        '<muted-text><centered-text>Oppure potrebbe esserci qualcosa di rotto. In ogni caso, se hai domande, <valetor-link>contatta Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        'Importeremo tutte le transazioni da questa data in poi. Se non indichi una data, risaliremo fin dove lo consente la tua banca.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Giorno del mese personalizzato',
        LAST_BUSINESS_DAY_OF_MONTH: 'Ultimo giorno lavorativo del mese',
        LAST_DAY_OF_MONTH: 'Ultimo giorno del mese',
    },
    ukRegulation:
        'Tallivo, Inc. è un agente di Plaid Financial Ltd., istituto di pagamento autorizzato e vigilato dalla Financial Conduct Authority ai sensi delle Payment Services Regulations 2017 (numero di riferimento: 804718). Plaid ti fornisce servizi regolamentati di informazione sui conti tramite Tallivo Limited in qualità di suo agente.',
    whoNeedsCardAssigned: 'A chi va assegnata una carta?',
} satisfies TranslationTable['workspace']['companyCards'];
