/*
 * Supplies the Dutch wording for the wallet's fee disclosure and for agreeing to its terms. Fixed
 * sentences are plain strings, while text that needs constants or values from the caller is a
 * function returning the finished sentence. The fees are worded twice, in a detailed long form and
 * a compact short form, so a changed fee usually has to be updated in both groups. Some sentences
 * contain anchor tags and must be rendered as HTML; the keys ending in Plain make the same
 * statement without links. The closing satisfies checks the object against its table section and
 * gives the unannotated parameters their types.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsStep = {
    agreeToTerms: 'Ga akkoord met de voorwaarden en je bent klaar om te beginnen!',
    // The privacy address comes from CONST, but the wallet agreement address has to be passed in
    // by the caller. A place that can't render links should use agreeToThePlain instead.
    agreeToThe: ({walletAgreementUrl}) =>
        `Ik ga akkoord met de <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a> en <a href="${walletAgreementUrl}">Portemonnee overeenkomst</a>.`,
    agreeToThePlain: 'Ik ga akkoord met de Privacy & Portemonnee overeenkomst.',
    checkTheBoxes: 'Vink de onderstaande vakjes aan.',
    electronicFundsWithdrawal: 'Elektronische geldopname',
    enablePayments: 'Betalingen inschakelen',
    // Takes no arguments; as a function it reads the disclosure address from CONST when called,
    // not when the module loads.
    haveReadAndAgree: () =>
        `Ik heb de informatie gelezen en ga akkoord met het ontvangen van <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">elektronische openbaarmakingen</a>.`,
    haveReadAndAgreePlain: 'Ik heb de informatie gelezen en ga akkoord met het ontvangen van elektronische openbaarmakingen.',
    headerTitle: 'Voorwaarden en kosten',
    headerTitleRefactor: 'Kosten en voorwaarden',
    inactivity: 'Inactiviteit',
    longTermsForm: {
        automated: 'Geautomatiseerd',
        // Returns plain text without anchors, so the mail address and the site address appear
        // exactly as the constants spell them.
        contactTallivoPayments: () =>
            `Neem contact op met ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} door te bellen naar ${PAYMENTS_PHONE_NUMBER}, te mailen naar ${CONST.EMAIL.VALETOR} of in te loggen op ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'Aan de klantenservice zijn geen kosten verbonden.',
        customerServiceTitle: 'Klantenservice',
        // The template adds the percent sign but no currency symbol, so percentage must be a bare
        // number and amount must arrive already formatted. For example, 1.5 and "$0.25" give "1.5%
        // van het overgeboekte bedrag (met een minimum van $0.25)".
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Er zijn kosten verbonden aan een directe overboeking van uw Tallivo Wallet naar uw gekoppelde debetkaart. Deze overboeking is meestal binnen enkele minuten voltooid. De kosten bedragen ${percentage}% van het overgeboekte bedrag (met een minimum van ${amount}).`,
        // Column form of the minimum fee: "$0.25" becomes "Min $0.25". The short form has its own
        // variant in parentheses.
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            'Er zijn geen kosten verbonden aan een standaardoverboeking van uw Tallivo Wallet naar uw bankrekening. Deze overboeking is meestal binnen 1-3 werkdagen voltooid.',
        // The amount is the insured maximum and needs its currency included. The bank's name is
        // read from the same constant in both places, so the two mentions can't drift apart.
        fdicInsuranceBancorp: ({amount}) =>
            `Uw fondsen komen in aanmerking voor FDIC-verzekering. Ze worden aangehouden bij of overgemaakt naar ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, een door de FDIC verzekerde instelling. Daar zijn uw fondsen door de FDIC verzekerd tot ${amount} als ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} failliet gaat, mits aan bepaalde eisen van de depositoverzekering is voldaan en uw kaart is geregistreerd. Zie voor details ${CONST.TERMS.FDIC_PREPAID}.`,
        feeAmountHeader: 'Bedrag',
        // The two web addresses come from CONST, but the phone number is written into the
        // sentence, so a change of number has to be made here by hand.
        generalInformation: () =>
            `Ga voor algemene informatie over prepaidrekeningen naar ${CONST.TERMS.CFPB_PREPAID}. Hebt u een klacht over een prepaidrekening, bel dan het Consumer Financial Protection Bureau op 1-855-411-2372 of ga naar ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'Er is geen inactiviteitsvergoeding.',
        instant: 'Direct',
        listOfAllFees: 'Een lijst van alle Tallivo Wallet-kosten',
        liveAgent: 'Medewerker',
        monthlyFeeDetails: 'Er is geen maandelijkse vergoeding.',
        moreDetailsHeader: 'Details',
        openingAccountDetails: 'Aan het openen van een account zijn geen kosten verbonden.',
        openingAccountTitle: 'Een account openen',
        printerFriendlyView: 'Bekijk printervriendelijke versie',
        sendingFundsDetails:
            'Er zijn geen kosten verbonden aan het verzenden van geld naar een andere rekeninghouder met uw saldo, bankrekening of betaalkaart.',
        sendingFundsTitle: 'Geld verzenden naar een andere rekeninghouder',
        typeOfFeeHeader: 'Alle kosten',
    },
    monthlyFee: 'Maandelijkse vergoeding',
    noOverdraftOrCredit: 'Geen roodstand-/kredietfunctie.',
    reviewTheFees: 'Bekijk enkele kosten.',
    shortTermsForm: {
        atmBalanceInquiry: 'Saldo opvragen bij geldautomaat (binnen of buiten het netwerk)',
        atmWithdrawal: 'Geldopname bij geldautomaat',
        cashReload: 'Contant herladen',
        // FEES_URL serves as both link target and visible text, so the reader sees the address
        // that the link opens.
        conditionsDetails: () =>
            `Ga voor details en voorwaarden van alle kosten en diensten naar <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> of bel ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Klantenservice (geautomatiseerd of medewerker)',
        // Lower case and in parentheses so that it can follow other text: "$0.25" becomes "(min
        // $0.25)".
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Elektronische geldopname (direct)',
        fdicInsurance: 'Uw fondsen komen in aanmerking voor FDIC-verzekering.',
        // The link target and the visible text come from two different constants here; if the
        // address changes, both need updating to stay in step.
        generalInfo: () =>
            `Ga voor algemene informatie over prepaidrekeningen naar <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'binnen het netwerk',
        inactivityAfterTwelveMonths: 'Inactiviteit (na 12 maanden zonder transacties)',
        outOfNetwork: 'buiten het netwerk',
        perPurchase: 'Per aankoop',
        // The caller passes the issuer's name without a closing period, because the template adds
        // one.
        tallivoPaymentsAccount: ({walletProgram}) => `De Tallivo Wallet wordt uitgegeven door ${walletProgram}.`,
        weChargeOneFee: 'We rekenen 1 ander type vergoeding aan. Het is:',
    },
    standard: 'Standaard',
} satisfies TranslationTable['termsStep'];
