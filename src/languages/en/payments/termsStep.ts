/*
 * Builds the English terms and fees text for the wallet, as a short summary form and a long
 * detailed one. Fee amounts, percentages and program names come in as arguments, while URLs,
 * issuer names and contact details come from shared constants. Entries that are functions must be
 * called even when they take no arguments. The linked agreements have Plain twins without markup,
 * whose wording should stay the same.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';

export const termsStep = {
    agreeToTerms: 'Agree to the terms and you’ll be good to go!',
    // The privacy link is fixed by a constant, but the wallet agreement link comes from the
    // caller, so the agreement shown can vary.
    agreeToThe: ({walletAgreementUrl}: {walletAgreementUrl: string}) =>
        `I agree to the <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacy</a> and <a href="${walletAgreementUrl}">Wallet agreement</a>.`,
    agreeToThePlain: 'I agree to the Privacy and Wallet agreement.',
    checkTheBoxes: 'Please check the boxes below.',
    electronicFundsWithdrawal: 'Electronic funds withdrawal',
    enablePayments: 'Enable payments',
    // Its twin is haveReadAndAgreePlain, which drops the link.
    haveReadAndAgree: () => `I have read and agree to receive <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">electronic disclosures</a>.`,
    haveReadAndAgreePlain: 'I have read and agree to receive electronic disclosures.',
    headerTitle: 'Terms and fees',
    headerTitleRefactor: 'Fees and terms',
    inactivity: 'Inactivity',
    longTermsForm: {
        automated: 'Automated',
        // Issuer, phone, email and site all come from constants and appear as plain text, without
        // link tags.
        contactTallivoPayments: () =>
            `Contact ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} by calling ${PAYMENTS_PHONE_NUMBER}, by email at ${CONST.EMAIL.VALETOR} or sign in at ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'There are no customer service fees.',
        customerServiceTitle: 'Customer service',
        // The percentage is a bare number because the template adds the % sign, while amount must
        // already be formatted with its currency. For example, 1.5 and "$0.25" give "The fee is
        // 1.5% of the transfer amount (with a minimum fee of $0.25)."
        electronicFundsInstantDetails: ({percentage, amount}: {percentage: number; amount: string}) =>
            `There's a fee to transfer funds from your Tallivo Wallet to your linked debit card using the instant transfer option. This transfer usually completes within several minutes. The fee is ${percentage}% of the transfer amount (with a minimum fee of ${amount}).`,
        // "$0.25" becomes "Min $0.25"; the short form has its own parenthesised version.
        electronicFundsInstantFeeMin: ({amount}: {amount: string}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            "There's no fee to transfer funds from your Tallivo Wallet to your bank account using the standard option. This transfer usually completes within 1-3 business days.",
        // The bank name is inserted twice from the same constant, so the holder of the funds and
        // the bank whose failure is insured against cannot differ. The amount is the insured
        // limit, already formatted.
        fdicInsuranceBancorp: ({amount}: {amount: string}) =>
            `Your funds are eligible for FDIC insurance. Your funds will be held at or transferred to ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, an FDIC-insured institution. Once there, your funds are insured up to ${amount} by the FDIC in the event ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} fails, if specific deposit insurance requirements are met and your card is registered. See ${CONST.TERMS.FDIC_PREPAID} for details.`,
        feeAmountHeader: 'Amount',
        // Web addresses appear here as visible text only; the short form's generalInfo turns the
        // prepaid one into a link.
        generalInformation: () =>
            `For general information about prepaid accounts, visit ${CONST.TERMS.CFPB_PREPAID}. If you have a complaint about a prepaid account, call the Consumer Financial Protection Bureau at 1-855-411-2372 or visit ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: "There's no inactivity fee.",
        instant: 'Instant',
        listOfAllFees: 'A list of all Tallivo Wallet fees',
        liveAgent: 'Live agent',
        monthlyFeeDetails: "There's no monthly fee.",
        moreDetailsHeader: 'Details',
        openingAccountDetails: "There's no fee to open an account.",
        openingAccountTitle: 'Opening an account',
        printerFriendlyView: 'View printer-friendly version',
        sendingFundsDetails: "There's no fee to send funds to another account holder using your balance, bank account, or debit card.",
        sendingFundsTitle: 'Sending funds to another account holder',
        typeOfFeeHeader: 'All fees',
    },
    monthlyFee: 'Monthly fee',
    noOverdraftOrCredit: 'No overdraft/credit feature.',
    reviewTheFees: 'Take a look at some fees.',
    shortTermsForm: {
        atmBalanceInquiry: 'ATM balance inquiry (in-network or out-of-network)',
        atmWithdrawal: 'ATM withdrawal',
        cashReload: 'Cash reload',
        // One constant serves as both the link target and its visible text, so they always agree.
        conditionsDetails: () =>
            `For details and conditions for all fees and services, visit <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> or calling ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Customer service (automated or live agent)',
        // Lower case and in parentheses, so it can follow another fee: "$0.25" gives "(min
        // $0.25)".
        electronicFundsInstantFeeMin: ({amount}: {amount: string}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Electronic funds withdrawal (instant)',
        fdicInsurance: 'Your funds are eligible for FDIC insurance.',
        // Target and visible text are two separate constants here, so change them together or the
        // text will name a different page from the one it opens.
        generalInfo: () =>
            `For general information about prepaid accounts, visit <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'in-network',
        inactivityAfterTwelveMonths: 'Inactivity (after 12 months with no transactions)',
        outOfNetwork: 'out-of-network',
        perPurchase: 'Per purchase',
        // The issuer's name is an argument, unlike in the long form, where it comes from
        // constants.
        tallivoPaymentsAccount: ({walletProgram}: {walletProgram: string}) => `The Tallivo Wallet is issued by ${walletProgram}.`,
        weChargeOneFee: 'We charge 1 other type of fee. It is:',
    },
    standard: 'Standard',
};
