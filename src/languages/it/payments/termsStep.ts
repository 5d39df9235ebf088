/*
 * Supplies the Italian terms and fees of the wallet, in a short form, a long form and the consent
 * sentences around them. Fixed text is stored as strings, while sentences that need an amount, a
 * link or an issuer are functions called when the text is shown. Links, issuer names and the phone
 * number come from shared constants, so they stay the same across the sentences that use them.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Some consent sentences come in pairs: agreeToThe and haveReadAndAgree contain HTML links, while
 * the keys ending in Plain carry the same wording without markup. A change to the legal wording
 * must be made in both members of a pair.
 */
export const termsStep = {
    agreeToTerms: 'Accetta i termini ed è tutto pronto!',
    // Mixes two link sources: the privacy address is a constant, while the wallet agreement
    // address is passed in and goes into the href unchanged. The result is HTML, so it has to be
    // rendered as markup for the links to work.
    agreeToThe: ({walletAgreementUrl}) =>
        `Accetto l'informativa sulla <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a> e il contratto del <a href="${walletAgreementUrl}">Portafoglio</a>.`,
    agreeToThePlain: "Accetto l'informativa sulla Privacy e il contratto del Portafoglio.",
    checkTheBoxes: 'Spunta le caselle qui sotto.',
    electronicFundsWithdrawal: 'Prelievo elettronico di fondi',
    enablePayments: 'Abilita pagamenti',
    // Takes no arguments, but is still a function, so callers must call it to get the text; the
    // link constant is read at that moment.
    haveReadAndAgree: () =>
        `Ho letto e accetto di ricevere le <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">informazioni elettroniche</a>.`,
    haveReadAndAgreePlain: 'Ho letto e accetto di ricevere le informazioni elettroniche.',
    headerTitle: 'Termini e commissioni',
    headerTitleRefactor: 'Commissioni e termini',
    inactivity: 'Inattività',
    longTermsForm: {
        automated: 'Automatico',
        // Joins the issuer name, phone number, email and web address from constants. The output is
        // plain text without anchors, unlike conditionsDetails in the short form.
        contactTallivoPayments: () =>
            `Contatta ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} chiamando il ${PAYMENTS_PHONE_NUMBER}, scrivendo a ${CONST.EMAIL.VALETOR} o accedendo a ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'Il servizio clienti non prevede commissioni.',
        customerServiceTitle: 'Servizio clienti',
        // The percent sign is part of the template, so percentage must be the bare number, while
        // amount must arrive already formatted with its currency. For example, percentage 1.5 and
        // amount "$0.25" give "1.5% dell'importo del trasferimento" and "commissione minima di
        // $0.25".
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Il trasferimento istantaneo di fondi dal tuo Tallivo Wallet alla carta di debito collegata prevede una commissione. Di solito si completa in pochi minuti. La commissione è pari al ${percentage}% dell'importo del trasferimento (con una commissione minima di ${amount}).`,
        // Bare variant for the long fee table; the short form has its own version in parentheses.
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            'Il trasferimento standard di fondi dal tuo Tallivo Wallet al conto bancario non prevede commissioni. Di solito si completa in 1-3 giorni lavorativi.',
        // amount is the insured ceiling, inserted as formatted by the caller. The bank name
        // appears twice, as the place where funds are held and as the institution whose failure is
        // covered, and both come from the same constant so they cannot disagree.
        fdicInsuranceBancorp: ({amount}) =>
            `I tuoi fondi possono beneficiare dell'assicurazione FDIC. Saranno depositati o trasferiti presso ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, un istituto assicurato dalla FDIC. Da quel momento sono assicurati dalla FDIC fino a ${amount} in caso di fallimento di ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, purché siano soddisfatti gli specifici requisiti dell'assicurazione sui depositi e la tua carta sia registrata. Per i dettagli consulta ${CONST.TERMS.FDIC_PREPAID}.`,
        feeAmountHeader: 'Importo',
        // Uses the constants as visible text with no anchors, whereas generalInfo in the short
        // form wraps the same prepaid reference in a link.
        generalInformation: () =>
            `Per informazioni generali sui conti prepagati visita ${CONST.TERMS.CFPB_PREPAID}. Per un reclamo su un conto prepagato, chiama il Consumer Financial Protection Bureau al numero 1-855-411-2372 o visita ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'Non sono previste commissioni di inattività.',
        instant: 'Istantaneo',
        listOfAllFees: 'Elenco di tutte le commissioni del Tallivo Wallet',
        liveAgent: 'Operatore',
        monthlyFeeDetails: 'Non è previsto alcun canone mensile.',
        moreDetailsHeader: 'Dettagli',
        openingAccountDetails: "L'apertura del conto è gratuita.",
        openingAccountTitle: 'Apertura di un conto',
        printerFriendlyView: 'Vedi la versione stampabile',
        sendingFundsDetails:
            "L'invio di fondi a un altro titolare di conto con saldo, conto bancario o carta di debito non prevede commissioni.",
        sendingFundsTitle: 'Invio di fondi a un altro titolare di conto',
        typeOfFeeHeader: 'Tutte le commissioni',
    },
    monthlyFee: 'Canone mensile',
    noOverdraftOrCredit: 'Nessuna possibilità di scoperto o credito.',
    reviewTheFees: "Dai un'occhiata alle commissioni.",
    shortTermsForm: {
        atmBalanceInquiry: 'Richiesta saldo bancomat (in rete o fuori rete)',
        atmWithdrawal: 'Prelievo bancomat',
        cashReload: 'Ricarica in contanti',
        // The same constant serves as link target and visible label, so the address the reader
        // sees is the one that opens.
        conditionsDetails: () =>
            `Per dettagli e condizioni di tutte le commissioni e i servizi, visita <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> o chiama il ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Servizio clienti (automatico o con operatore)',
        // Carries its own parentheses so that it can follow a fee figure: amount "$0.25" gives
        // "(min $0.25)".
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Prelievo elettronico di fondi (istantaneo)',
        fdicInsurance: "I tuoi fondi possono beneficiare dell'assicurazione FDIC.",
        // Here target and label are two different constants, so a change of address may concern
        // both.
        generalInfo: () =>
            `Per informazioni generali sui conti prepagati visita <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'in rete',
        inactivityAfterTwelveMonths: 'Inattività (dopo 12 mesi senza transazioni)',
        outOfNetwork: 'fuori rete',
        perPurchase: 'Per acquisto',
        // walletProgram is printed as given, so it must be the issuer's display name rather than
        // an internal key.
        tallivoPaymentsAccount: ({walletProgram}) => `Il Portafoglio Tallivo è emesso da ${walletProgram}.`,
        weChargeOneFee: 'Applichiamo 1 altro tipo di commissione:',
    },
    standard: 'Standard',
} satisfies TranslationTable['termsStep'];
