/*
 * Japanese wording for the wallet's terms and fees. Fixed links, issuer names and contact details
 * come from shared constants, while amounts, percentages and the wallet agreement link are passed
 * in by the caller. The fee texts come in two groups, longTermsForm with full explanations and
 * shortTermsForm with brief labels, and some facts appear in both.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * agreeToThePlain and haveReadAndAgreePlain repeat the linked sentences without markup, so a
 * change to one copy belongs in the other too.
 */
export const termsStep = {
    agreeToTerms: '規約に同意すれば準備完了です！',
    // Mixes two link sources: the privacy address is a constant, but the wallet agreement address
    // is supplied on each call.
    agreeToThe: ({walletAgreementUrl}) =>
        `<a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">プライバシー</a>ポリシーと<a href="${walletAgreementUrl}">ウォレット</a>規約に同意します。`,
    agreeToThePlain: 'プライバシーポリシーとウォレット規約に同意します。',
    checkTheBoxes: '以下の項目にチェックを入れてください。',
    electronicFundsWithdrawal: '電子資金引き出し',
    enablePayments: '支払いを有効にする',
    // Takes no arguments but must still be called, since the entry is a function and not a string.
    haveReadAndAgree: () => `<a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">電子情報開示</a>について読み、受け取ることに同意します。`,
    haveReadAndAgreePlain: '電子情報開示について読み、受け取ることに同意します。',
    headerTitle: '規約と手数料',
    headerTitleRefactor: '手数料と規約',
    inactivity: '非アクティブ',
    longTermsForm: {
        automated: '自動応答',
        // Builds the contact sentence from four constants, so a new phone number or email address
        // is changed there and not in this text.
        contactTallivoPayments: () =>
            `${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS}へのお問い合わせは、電話（${PAYMENTS_PHONE_NUMBER}）、メール（${CONST.EMAIL.VALETOR}）、または${CONST.NEW_TALLIVO_URL}にログインして行えます。`,
        customerServiceDetails: 'カスタマーサービスの手数料はかかりません。',
        customerServiceTitle: 'カスタマーサービス',
        // The percent sign is part of the text, so pass 1.5 and not 0.015. The amount needs its
        // currency symbol already: 1.5 and '$0.25' give '1.5%です（最低手数料$0.25）'.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `インスタント振込でTallivoウォレットからリンク済みのデビットカードに資金を移す場合は、手数料がかかります。振込は通常、数分で完了します。手数料は振込額の${percentage}%です（最低手数料${amount}）。`,
        // Plain form of the minimum fee: '$0.25' gives '最小 $0.25'. The entry with the same name in
        // shortTermsForm adds brackets.
        electronicFundsInstantFeeMin: ({amount}) => `最小 ${amount}`,
        electronicFundsStandardDetails:
            '標準の振込でTallivo Walletから銀行口座に資金を移す場合、手数料はかかりません。振込は通常、1～3営業日で完了します。',
        // The bank name is inserted three times from one constant, which keeps the sentences in
        // agreement. The amount is the coverage limit, shown as passed.
        fdicInsuranceBancorp: ({amount}) =>
            `お客様の資金はFDIC保険の対象です。資金は、FDIC加盟機関である${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}で保管されるか、同行に移されます。${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}に預けられた資金は、所定の預金保険の要件を満たし、カードが登録されていれば、${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}が破綻した場合に${amount}までFDICにより保護されます。詳細は${CONST.TERMS.FDIC_PREPAID}をご覧ください。`,
        feeAmountHeader: '金額',
        // Shows the web references as plain text without anchor tags, unlike generalInfo in
        // shortTermsForm. The phone number is written into the sentence itself, so it has to be
        // edited here.
        generalInformation: () =>
            `プリペイド口座に関する一般的な情報は、${CONST.TERMS.CFPB_PREPAID}をご覧ください。プリペイド口座に関する苦情は、消費者金融保護局（Consumer Financial Protection Bureau）に電話（1-855-411-2372）でご連絡いただくか、${CONST.TERMS.CFPB_COMPLAINT}をご覧ください。`,
        inactivityDetails: '非アクティブ時の手数料はかかりません。',
        instant: 'インスタント',
        listOfAllFees: 'Tallivoウォレットの手数料一覧',
        liveAgent: 'ライブエージェント',
        monthlyFeeDetails: '月額料金はかかりません。',
        moreDetailsHeader: '詳細',
        openingAccountDetails: '口座開設の手数料はかかりません。',
        openingAccountTitle: '口座開設',
        printerFriendlyView: '印刷用ページを表示',
        sendingFundsDetails: '残高、銀行口座、デビットカードから他の口座保有者に送金する場合、手数料はかかりません。',
        sendingFundsTitle: '他の口座保有者への送金',
        typeOfFeeHeader: 'すべての手数料',
    },
    monthlyFee: '月額料金',
    noOverdraftOrCredit: '当座貸越やクレジットの機能はありません。',
    reviewTheFees: '手数料をご確認ください。',
    shortTermsForm: {
        atmBalanceInquiry: 'ATM残高照会（ネットワーク内またはネットワーク外）',
        atmWithdrawal: 'ATM引き出し',
        cashReload: '現金リロード',
        // The same constant serves as link target and visible text, so the reader sees the address
        // that opens.
        conditionsDetails: () =>
            `すべての手数料とサービスの詳細および条件は、<a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a>をご覧いただくか、${PAYMENTS_PHONE_NUMBER}までお電話ください。`,
        customerService: 'カスタマーサービス（自動応答またはライブエージェント）',
        // Includes its own full-width brackets, so callers should not add any: '$0.25' gives
        // '（最小$0.25）'.
        electronicFundsInstantFeeMin: ({amount}) => `（最小${amount}）`,
        electronicFundsWithdrawalInstant: '電子資金引き出し（インスタント）',
        fdicInsurance: 'お客様の資金はFDIC保険の対象です。',
        // Target and visible text come from two different constants, which must be kept pointing
        // at the same page.
        generalInfo: () =>
            `プリペイド口座に関する一般的な情報は、<a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>をご覧ください。`,
        inNetwork: 'ネットワーク内',
        inactivityAfterTwelveMonths: '非アクティブ（12か月間取引がない場合）',
        outOfNetwork: 'ネットワーク外',
        perPurchase: '購入ごとに',
        // The issuer is a parameter here, so the sentence can name whichever program the caller
        // passes.
        tallivoPaymentsAccount: ({walletProgram}) => `Tallivoウォレットは${walletProgram}が発行しています。`,
        weChargeOneFee: 'このほかに、次の1種類の手数料がかかります:',
    },
    standard: '標準',
} satisfies TranslationTable['termsStep'];
