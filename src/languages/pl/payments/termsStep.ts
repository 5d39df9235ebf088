/*
 * Polish texts for the wallet's terms and fees, in a short form and a long form. Texts that need
 * constants or caller values are functions, so those values are read when the text is requested,
 * not when the module loads. Amounts and rates arrive as arguments, while links, issuer names and
 * the payments phone number come from shared constants. The consent sentences come twice, with
 * links and as plain text.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Where a key ends in Plain, its text is the linked sentence without tags; change both together or
 * the two versions will tell users different things.
 */
export const termsStep = {
    agreeToTerms: 'Zaakceptuj warunki i gotowe!',
    // The privacy link is a constant, but the wallet agreement link comes from the caller. Only
    // the words "Prywatności" and "Portfela" are clickable.
    agreeToThe: ({walletAgreementUrl}) =>
        `Akceptuję Politykę <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Prywatności</a> i Umowę <a href="${walletAgreementUrl}">Portfela</a>.`,
    agreeToThePlain: 'Akceptuję Politykę Prywatności i Umowę Portfela.',
    checkTheBoxes: 'Zaznacz poniższe pola.',
    electronicFundsWithdrawal: 'Elektroniczna wypłata środków',
    enablePayments: 'Włącz płatności',
    // The link wraps the whole object of the consent, and the plain twin follows below.
    haveReadAndAgree: () =>
        `Znam zasady i zgadzam się na otrzymywanie <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">ujawnień drogą elektroniczną</a>.`,
    haveReadAndAgreePlain: 'Znam zasady i zgadzam się na otrzymywanie ujawnień drogą elektroniczną.',
    headerTitle: 'Warunki i opłaty',
    headerTitleRefactor: 'Opłaty i warunki',
    inactivity: 'Brak aktywności',
    longTermsForm: {
        automated: 'Automatyczna',
        // Lists three ways to get in touch: phone, e-mail and the web app. The values are shown as
        // plain text without link tags.
        contactTallivoPayments: () =>
            `Aby skontaktować się z ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS}, zadzwoń pod numer ${PAYMENTS_PHONE_NUMBER}, napisz na ${CONST.EMAIL.VALETOR} lub zaloguj się na ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'Obsługa klienta jest bezpłatna.',
        customerServiceTitle: 'Obsługa klienta',
        // The percent sign is part of the text, so percentage comes without one, while amount must
        // already carry its currency. With '1.5' and '2 zł' it reads "1.5% kwoty przelewu" and "w
        // wysokości 2 zł".
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Natychmiastowy przelew środków z Portfela Tallivo na połączoną kartę debetową jest płatny. Zwykle trwa kilka minut. Opłata wynosi ${percentage}% kwoty przelewu (przy minimalnej opłacie w wysokości ${amount}).`,
        // Starts with a capital because it stands alone: '2 zł' gives "Min 2 zł". The short form
        // has a key of the same name with different punctuation.
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            'Standardowy przelew środków z Portfela Tallivo na konto bankowe jest bezpłatny. Zwykle trwa 1-3 dni robocze.',
        // The bank's name is read from one constant in both places, so the holder of the funds and
        // the bank whose failure is insured can't drift apart. The amount is the insurance ceiling
        // and is passed ready for display.
        fdicInsuranceBancorp: ({amount}) =>
            `Twoje środki kwalifikują się do ubezpieczenia FDIC. Będą przechowywane w ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, instytucji ubezpieczonej przez FDIC, lub zostaną do niej przekazane. Tam są ubezpieczone przez FDIC do kwoty ${amount} na wypadek upadłości ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, o ile spełnione są określone wymogi ubezpieczenia depozytów, a Twoja karta jest zarejestrowana. Szczegóły znajdziesz na ${CONST.TERMS.FDIC_PREPAID}.`,
        feeAmountHeader: 'Kwota',
        // The complaint phone number is written into the sentence, unlike the two web addresses,
        // which come from constants. A change of number has to be made here by hand.
        generalInformation: () =>
            `Ogólne informacje o kontach przedpłaconych znajdziesz na ${CONST.TERMS.CFPB_PREPAID}. Aby złożyć skargę dotyczącą konta przedpłaconego, zadzwoń do Consumer Financial Protection Bureau pod numer 1-855-411-2372 lub odwiedź ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'Nie ma opłaty za brak aktywności.',
        instant: 'Natychmiastowa',
        listOfAllFees: 'Lista wszystkich opłat za Portfel Tallivo',
        liveAgent: 'Konsultant',
        monthlyFeeDetails: 'Nie ma opłaty miesięcznej.',
        moreDetailsHeader: 'Szczegóły',
        openingAccountDetails: 'Otwarcie konta jest bezpłatne.',
        openingAccountTitle: 'Otwarcie konta',
        printerFriendlyView: 'Zobacz wersję do druku',
        sendingFundsDetails: 'Wysyłanie środków innemu posiadaczowi konta z salda, konta bankowego lub karty debetowej jest bezpłatne.',
        sendingFundsTitle: 'Wysyłanie środków innemu posiadaczowi konta',
        typeOfFeeHeader: 'Wszystkie opłaty',
    },
    monthlyFee: 'Opłata miesięczna',
    noOverdraftOrCredit: 'Bez debetu i kredytu.',
    reviewTheFees: 'Zapoznaj się z opłatami.',
    shortTermsForm: {
        atmBalanceInquiry: 'Sprawdzenie salda w bankomacie (w sieci lub poza siecią)',
        atmWithdrawal: 'Wypłata z bankomatu',
        cashReload: 'Doładowanie gotówką',
        // The same constant is both link target and link text, so the user sees exactly the
        // address that opens.
        conditionsDetails: () =>
            `Szczegóły i warunki wszystkich opłat i usług poznasz na <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> lub pod numerem ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Obsługa klienta (automatyczna lub konsultant)',
        // The brackets and lower case let this follow another value on the same line: '2 zł' gives
        // "(min 2 zł)".
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Elektroniczna wypłata środków (natychmiastowa)',
        fdicInsurance: 'Twoje środki kwalifikują się do ubezpieczenia FDIC.',
        // Uses two constants, one for the target and one for the visible text, so both must point
        // to the same page. The long form shows only the visible one.
        generalInfo: () =>
            `Ogólne informacje o kontach przedpłaconych znajdziesz na <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'w sieci',
        inactivityAfterTwelveMonths: 'Brak aktywności (po 12 miesiącach bez transakcji)',
        outOfNetwork: 'poza siecią',
        perPurchase: 'Za zakup',
        // walletProgram is the issuer's name and is inserted without a Polish case ending.
        tallivoPaymentsAccount: ({walletProgram}) => `Portfel Tallivo jest wydawany przez ${walletProgram}.`,
        weChargeOneFee: 'Pobieramy jeszcze jedną opłatę. Jest to:',
    },
    standard: 'Standardowa',
} satisfies TranslationTable['termsStep'];
