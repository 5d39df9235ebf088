/*
 * Presents the wallet's terms and fees in Simplified Chinese, as a short summary and a longer fee
 * table. Amounts and percentages come from the caller, while issuer names, links and phone numbers
 * come from shared constants.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsStep = {
    agreeToTerms: '同意条款后即可开始使用！',
    // Mixes a fixed privacy link with a wallet agreement link from the caller; agreeToThePlain
    // repeats the sentence without markup and must match it.
    agreeToThe: ({walletAgreementUrl}) =>
        `我同意<a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">隐私</a>和<a href="${walletAgreementUrl}">钱包协议</a>。`,
    agreeToThePlain: '我同意隐私和钱包协议。',
    checkTheBoxes: '请勾选以下选项。',
    electronicFundsWithdrawal: '电子资金提现',
    enablePayments: '启用支付',
    haveReadAndAgree: () => `我已阅读并同意接收<a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">电子披露信息</a>。`,
    haveReadAndAgreePlain: '我已阅读并同意接收电子披露信息。',
    headerTitle: '条款和费用',
    headerTitleRefactor: '费用和条款',
    inactivity: '账户不活跃',
    longTermsForm: {
        automated: '自助服务',
        contactTallivoPayments: () =>
            `如需联系${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS}，请致电 ${PAYMENTS_PHONE_NUMBER}、发送邮件至 ${CONST.EMAIL.VALETOR} 或登录 ${CONST.NEW_TALLIVO_URL}。`,
        customerServiceDetails: '不收取客户服务费。',
        customerServiceTitle: '客户服务',
        // The percent sign is added here but no currency symbol is, so percentage is a bare number
        // and amount is already formatted: 1.5 and $0.25 give 1.5%（最低费用为 $0.25）.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `使用即时转账选项将资金从 Tallivo 钱包转入关联的借记卡需要支付一定费用。转账通常在几分钟内完成。费用为转账金额的 ${percentage}%（最低费用为 ${amount}）。`,
        electronicFundsInstantFeeMin: ({amount}) => `最低 ${amount}`,
        electronicFundsStandardDetails: '使用标准选项从您的 Tallivo 钱包向您的银行账户转账不收取任何费用。转账通常在 1-3 个工作日内完成。',
        // The issuing bank is named twice from one constant, so both mentions stay the same;
        // amount is the insurance ceiling.
        fdicInsuranceBancorp: ({amount}) =>
            `您的资金可享受 FDIC 保险。您的资金将存放在或转入由 FDIC 提供保险的机构 ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}。一旦 ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} 倒闭，您的资金将由 FDIC 提供最高 ${amount} 的保险，前提是满足特定的存款保险要求并注册了您的银行卡。详见 ${CONST.TERMS.FDIC_PREPAID}。`,
        feeAmountHeader: '金额',
        generalInformation: () =>
            `有关预付账户的一般信息，请访问 ${CONST.TERMS.CFPB_PREPAID}。如需投诉预付账户，请致电消费者金融保护局 1-855-411-2372 或访问 ${CONST.TERMS.CFPB_COMPLAINT}。`,
        inactivityDetails: '不收取账户不活跃费。',
        instant: '即时',
        listOfAllFees: 'Tallivo钱包全部费用一览',
        liveAgent: '人工客服',
        monthlyFeeDetails: '不收取月费。',
        moreDetailsHeader: '详情',
        openingAccountDetails: '开户不收取费用。',
        openingAccountTitle: '开户',
        printerFriendlyView: '查看打印版',
        sendingFundsDetails: '使用余额、银行账户或借记卡向其他账户持有人转账不收取费用。',
        sendingFundsTitle: '向其他账户持有人转账',
        typeOfFeeHeader: '所有费用',
    },
    monthlyFee: '月费',
    noOverdraftOrCredit: '不提供透支或信贷功能。',
    reviewTheFees: '请了解相关费用。',
    shortTermsForm: {
        atmBalanceInquiry: 'ATM余额查询（网络内或网络外）',
        atmWithdrawal: 'ATM取款',
        cashReload: '现金充值',
        // Uses the fees URL as both link target and visible text.
        conditionsDetails: () =>
            `有关所有费用和服务的详细信息和条件，请访问 <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> 或致电 ${PAYMENTS_PHONE_NUMBER}。`,
        customerService: '客户服务（自助或人工）',
        // Adds parentheses that the long form's entry of the same name leaves out.
        electronicFundsInstantFeeMin: ({amount}) => `(最低 ${amount})`,
        electronicFundsWithdrawalInstant: '电子资金提现（即时）',
        fdicInsurance: '您的资金可享受 FDIC 保险。',
        // The link target and the visible text are separate constants, so a change to one needs a
        // matching change to the other.
        generalInfo: () => `有关预付账户的一般信息，请访问 <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>。`,
        inNetwork: '网络内',
        inactivityAfterTwelveMonths: '不活跃（12个月没有交易后）',
        outOfNetwork: '网络外',
        perPurchase: '每笔消费',
        tallivoPaymentsAccount: ({walletProgram}) => `Tallivo Wallet由${walletProgram}发行。`,
        weChargeOneFee: '我们另外收取1项费用：',
    },
    standard: '标准',
} satisfies TranslationTable['termsStep'];
