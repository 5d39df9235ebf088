/*
 * Supplies the French text for accepting the wallet terms and reading its fees, from a short fee
 * summary to a long list with explanations. Wording that depends on a fee, a limit or a program
 * name is built by functions from the caller's values, while links, issuer names and contact
 * details come from CONST and the shared phone number. Some entries return HTML anchors and others
 * plain text, so the place that shows them has to match. The `satisfies` check makes a missing or
 * misnamed key fail at compile time and also types the function parameters.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsStep = {
    agreeToTerms: 'Acceptez les conditions et vous serez prêt à partir !',
    // Returns HTML with two links: the privacy one is fixed in CONST, the wallet agreement one
    // comes from the caller. agreeToThePlain carries the same sentence without markup, so reword
    // both together.
    agreeToThe: ({walletAgreementUrl}) =>
        `J'accepte l'accord sur le respect de la <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">vie privée</a> et le <a href="${walletAgreementUrl}">Wallet</a>.`,
    agreeToThePlain: "J'accepte l'accord sur le respect de la vie privée et le Wallet.",
    checkTheBoxes: 'Veuillez cocher les cases ci-dessous.',
    electronicFundsWithdrawal: 'Retrait de fonds électronique',
    enablePayments: 'Activer les paiements',
    // The linked form of haveReadAndAgreePlain; the visible words of the two have to stay the
    // same.
    haveReadAndAgree: () =>
        `J'ai lu et j'accepte de recevoir des <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">divulgations électroniques</a>.`,
    haveReadAndAgreePlain: "J'ai lu et j'accepte de recevoir des divulgations électroniques.",
    headerTitle: 'Conditions et frais',
    headerTitleRefactor: 'Frais et conditions',
    inactivity: 'Inactivité',
    longTermsForm: {
        automated: 'Automatisé',
        // Phone, email and site address are inserted as bare text with no anchor tags, unlike
        // conditionsDetails below.
        contactTallivoPayments: () =>
            `Contactez ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} en appelant le ${PAYMENTS_PHONE_NUMBER}, par courriel à ${CONST.EMAIL.VALETOR} ou en vous connectant à ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: "Il n'y a pas de frais de service client.",
        customerServiceTitle: 'Service client',
        // The percent sign is part of the text but the currency is not, so pass a bare rate and an
        // already formatted amount: 1.5 and "0,25 $" give "1.5% du montant du transfert (avec un
        // minimum de 0,25 $)".
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Il y a des frais pour transférer des fonds de votre Portefeuille Tallivo à votre carte de débit liée en utilisant l'option de transfert instantané. Ce transfert s'effectue généralement en quelques minutes. Les frais s'élèvent à ${percentage}% du montant du transfert (avec un minimum de ${amount}).`,
        // Long-form variant without parentheses; the short form has a key of the same name that
        // adds them.
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            "Il n'y a pas de frais pour transférer des fonds de votre Portefeuille Tallivo vers votre compte bancaire en utilisant l'option standard. Ce transfert est généralement effectué dans un délai de 1 à 3 jours ouvrables.",
        // The bank name is read twice from the same constant, so both mentions change together.
        // The insured amount is the caller's and must arrive formatted, currency included.
        fdicInsuranceBancorp: ({amount}) =>
            `Vos fonds sont éligibles à l'assurance FDIC. Vos fonds seront conservés ou transférés à ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, une institution assurée par la FDIC. Une fois sur place, vos fonds sont assurés à hauteur de ${amount} par la FDIC en cas de faillite de ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, si les conditions spécifiques d'assurance-dépôt sont remplies et si votre carte est enregistrée. Voir ${CONST.TERMS.FDIC_PREPAID} pour plus de détails.`,
        feeAmountHeader: 'Montant',
        // Shows the CONST.TERMS values as plain text. The phone number is written into the
        // sentence itself, so changing it means editing this string.
        generalInformation: () =>
            `Pour des informations générales sur les comptes prépayés, visitez ${CONST.TERMS.CFPB_PREPAID}. Si vous avez une plainte à formuler au sujet d'un compte prépayé, appelez le Consumer Financial Protection Bureau au 1-855-411-2372 ou visitez ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: "Il n'y a pas de frais d'inactivité.",
        instant: 'Instantané',
        listOfAllFees: 'Une liste de tous les frais du portefeuille Tallivo',
        liveAgent: 'Conseiller',
        monthlyFeeDetails: "Il n'y a pas de frais mensuels.",
        moreDetailsHeader: 'Détails',
        openingAccountDetails: "Il n'y a pas de frais pour ouvrir un compte.",
        openingAccountTitle: "Ouverture d'un compte",
        printerFriendlyView: 'Voir la version imprimable',
        sendingFundsDetails:
            "Il n'y a pas de frais pour envoyer des fonds à un autre titulaire de compte depuis votre solde, votre compte bancaire ou votre carte de débit.",
        sendingFundsTitle: 'Envoi de fonds à un autre titulaire de compte',
        typeOfFeeHeader: 'Tous les frais',
    },
    monthlyFee: 'Frais mensuels',
    noOverdraftOrCredit: 'Aucun découvert ni crédit possible.',
    reviewTheFees: 'Prenez connaissance des frais.',
    shortTermsForm: {
        atmBalanceInquiry: 'Consultation du solde au distributeur (dans le réseau ou hors réseau)',
        atmWithdrawal: 'Retrait au distributeur automatique',
        cashReload: 'Recharge en espèces',
        // FEES_URL serves as both link target and visible text, so the reader sees exactly where
        // the link goes.
        conditionsDetails: () =>
            `Pour connaître les détails et les conditions de tous les frais et services, consultez le site <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> ou appelez le ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Service client (automatisé ou avec un conseiller)',
        // Gives "(min 0,25 $)" for "0,25 $", ready to stand beside another fee.
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Retrait de fonds électronique (instantané)',
        fdicInsurance: "Vos fonds sont éligibles à l'assurance FDIC.",
        // Target and visible text come from two separate constants here; changing one leaves the
        // other as it was.
        generalInfo: () =>
            `Pour des informations générales sur les comptes prépayés, visitez <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'dans le réseau',
        inactivityAfterTwelveMonths: 'Inactivité (après 12 mois sans transaction)',
        outOfNetwork: 'hors réseau',
        perPurchase: 'Par achat',
        // The issuer name ends the sentence and the full stop is already included, so pass the
        // name without punctuation.
        tallivoPaymentsAccount: ({walletProgram}) => `Le portefeuille Tallivo est émis par ${walletProgram}.`,
        weChargeOneFee: "Nous facturons 1 autre type de frais. Il s'agit de :",
    },
    standard: 'Standard',
} satisfies TranslationTable['termsStep'];
