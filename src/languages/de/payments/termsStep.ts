import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsStep = {
    agreeToTerms: 'Stimmen Sie den Bedingungen zu, dann kann es losgehen!',
    agreeToThe: ({walletAgreementUrl}) =>
        `Ich stimme der Vereinbarung über den <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Datenschutz</a> und das <a href="${walletAgreementUrl}">Wallet</a> zu.`,
    agreeToThePlain: 'Ich stimme der Vereinbarung über den Datenschutz und das Wallet zu.',
    checkTheBoxes: 'Bitte setzen Sie unten die Häkchen.',
    electronicFundsWithdrawal: 'Elektronische Auszahlung',
    enablePayments: 'Zahlungen aktivieren',
    haveReadAndAgree: () =>
        `Ich habe die <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">elektronischen Informationen</a> gelesen und bin damit einverstanden, sie zu erhalten.`,
    haveReadAndAgreePlain: 'Ich habe die elektronischen Informationen gelesen und bin damit einverstanden, sie zu erhalten.',
    headerTitle: 'Bedingungen und Gebühren',
    headerTitleRefactor: 'Gebühren und Bedingungen',
    inactivity: 'Inaktivität',
    longTermsForm: {
        automated: 'Automatisiert',
        contactTallivoPayments: () =>
            `Kontaktieren Sie ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} unter der Telefonnummer ${PAYMENTS_PHONE_NUMBER}, per E-Mail an ${CONST.EMAIL.VALETOR} oder melden Sie sich unter ${CONST.NEW_TALLIVO_URL} an.`,
        customerServiceDetails: 'Für den Kundenservice fallen keine Gebühren an.',
        customerServiceTitle: 'Kundenservice',
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Für die Überweisung von Geldbeträgen von Ihrem Tallivo Wallet auf Ihre verknüpfte Debitkarte mit der Sofortüberweisungsoption fällt eine Gebühr an. Diese Überweisung wird in der Regel innerhalb weniger Minuten abgeschlossen. Die Gebühr beträgt ${percentage}% des Überweisungsbetrags (mit einer Mindestgebühr von ${amount}).`,
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            'Für die Standardüberweisung von Ihrem Tallivo Wallet auf Ihr Bankkonto fällt keine Gebühr an. Diese Überweisung wird in der Regel innerhalb von 1-3 Werktagen abgeschlossen.',
        fdicInsuranceBancorp: ({amount}) =>
            `Ihre Gelder können von der FDIC versichert werden. Ihre Gelder werden bei ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, einem FDIC-versicherten Institut, verwahrt oder dorthin überwiesen. Dort sind Ihre Gelder bis zu ${amount} durch die FDIC versichert, falls ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} insolvent wird, wenn bestimmte Anforderungen an die Einlagensicherung erfüllt sind und Ihre Karte registriert ist. Siehe ${CONST.TERMS.FDIC_PREPAID} für weitere Informationen.`,
        feeAmountHeader: 'Betrag',
        generalInformation: () =>
            `Allgemeine Informationen über Prepaid-Konten finden Sie unter ${CONST.TERMS.CFPB_PREPAID}. Wenn Sie eine Beschwerde über ein Prepaid-Konto haben, rufen Sie das Consumer Financial Protection Bureau unter 1-855-411-2372 an oder besuchen Sie ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'Es fällt keine Inaktivitätsgebühr an.',
        instant: 'Sofort',
        listOfAllFees: 'Liste aller Gebühren des Tallivo Wallets',
        liveAgent: 'Live-Agent',
        monthlyFeeDetails: 'Es fällt keine monatliche Gebühr an.',
        moreDetailsHeader: 'Details',
        openingAccountDetails: 'Für die Kontoeröffnung fällt keine Gebühr an.',
        openingAccountTitle: 'Kontoeröffnung',
        printerFriendlyView: 'Druckversion anzeigen',
        sendingFundsDetails:
            'Es fällt keine Gebühr an, wenn Sie mit Ihrem Guthaben, Bankkonto oder Ihrer Debitkarte Geld an einen anderen Kontoinhaber senden.',
        sendingFundsTitle: 'Geld an einen anderen Kontoinhaber senden',
        typeOfFeeHeader: 'Alle Gebühren',
    },
    monthlyFee: 'Monatliche Gebühr',
    noOverdraftOrCredit: 'Keine Überziehungs- oder Kreditfunktion.',
    reviewTheFees: 'Werfen Sie einen Blick auf die Gebühren.',
    shortTermsForm: {
        atmBalanceInquiry: 'Kontostandsabfrage am Geldautomaten (im Netzwerk oder außerhalb des Netzwerks)',
        atmWithdrawal: 'Abhebung am Geldautomaten',
        cashReload: 'Baraufladung',
        conditionsDetails: () =>
            `Einzelheiten und Bedingungen für alle Gebühren und Dienstleistungen finden Sie unter <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> oder unter der Telefonnummer ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Kundenservice (automatisiert oder Live-Agent)',
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Elektronische Auszahlung (sofort)',
        fdicInsurance: 'Ihre Gelder können von der FDIC versichert werden.',
        generalInfo: () =>
            `Allgemeine Informationen über Prepaid-Konten finden Sie unter <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'im Netzwerk',
        inactivityAfterTwelveMonths: 'Inaktivität (nach 12 Monaten ohne Transaktionen)',
        outOfNetwork: 'außerhalb des Netzwerks',
        perPurchase: 'Pro Kauf',
        tallivoPaymentsAccount: ({walletProgram}) => `Das Tallivo Wallet wird von ${walletProgram} ausgestellt.`,
        weChargeOneFee: 'Wir erheben eine andere Art von Gebühr. Sie ist:',
    },
    standard: 'Standard',
} satisfies TranslationTable['termsStep'];
