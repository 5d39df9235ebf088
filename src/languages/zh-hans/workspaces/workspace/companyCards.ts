/*
 * Supplies the Simplified Chinese wording for connecting company card feeds and assigning cards to
 * members. Fixed texts are plain strings, while texts that need a name or a help link are
 * functions that build their result on each call. The setup guides under enableFeed either spell
 * out numbered steps or take their opening from feedIntroduction. The closing satisfies check
 * holds the object to the shared translation shape and also gives the destructured parameters
 * their types, which is why they carry no annotations.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The result ends in a colon, so the setup steps have to follow it on screen. The issuer name sits
 * between Chinese characters without added spaces: "Visa" gives "我们与Visa直接集成".
 */
function feedIntroduction(issuer: string) {
    return `我们与${issuer}直接集成，可以快速、准确地将您的交易数据导入Tallivo。\n\n只需以下几步即可开始：`;
}

/**
 * The keys cdf, gl1025 and vcf recur in cardProviders, enableFeed and feedDetails, so a change to
 * one of these feeds may touch all three groups. The stripe feed has a name and a guide but no
 * feedDetails entry.
 */
export const companyCards = {
    addCards: '添加卡片',
    addNewCard: {
        amexBusiness: '如果卡片正面印有“Business”，请选择此项',
        amexCorporate: '如果卡片正面印有“Corporate”，请选择此项',
        amexPersonal: '如果是个人卡，请选择此项',
        cardProviders: {
            cdf: 'Mastercard 商业卡',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Stripe 卡',
            vcf: 'Visa 商业卡',
        },
        commercialFeedDetails: '需要与银行一起设置。大型公司通常选用此方式；如果您符合条件，这往往是最佳选择。',
        commercialFeedPlaidDetails: '需要与银行一起设置，我们会全程指导。通常仅限大型公司。',
        directFeedDetails: '最简单的方式。使用卡片的登录凭据即可立即连接。',
        enableFeed: {
            // Both links read the same constant, so changing it moves the article link and the
            // bank link together. The blank lines separate the steps and need to survive
            // rewording.
            cdf: () =>
                `1. 查看[这篇帮助文章](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS})，了解设置 Mastercard 商业卡的详细说明。\n\n2. [联系您的银行](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS})，确认其支持为您的卡计划提供商业数据源，并请其启用。\n\n3. *数据源启用且您获得详细信息后，请继续下一步。*`,
            gl1025: () =>
                `1. 查看[这篇帮助文章](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP})，了解 American Express 能否为您的卡计划启用商业数据源。\n\n2. 数据源启用后，Amex 会向您发送正式启用函。\n\n3. *获得数据源的详细信息后，请继续下一步。*`,
            // Passes the general phrase for "your card issuer" where the mastercard and visa
            // entries pass a brand name.
            heading: () => feedIntroduction('您的发卡机构'),
            mastercard: () => feedIntroduction('Mastercard'),
            // Unlike the cdf, gl1025 and vcf guides, the last step points to a submit button below
            // instead of a next step, so the screen showing it needs that button.
            stripe: () =>
                `1. 打开 Stripe 控制面板，前往[设置](${CONST.COMPANY_CARDS_STRIPE_HELP})。\n\n2. 在“产品集成”下，点击 Tallivo 旁的“启用”。\n\n3. 数据源启用后，点击下方的“提交”，我们就会着手添加。`,
            // The provider name is inserted as given: "Visa" yields "启用您的Visa数据源".
            title: ({provider}) => `启用您的${provider}数据源`,
            vcf: () =>
                `1. 查看[这篇帮助文章](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP})，了解设置 Visa 商业卡的详细说明。\n\n2. [联系您的银行](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP})，确认其支持为您的卡计划提供商业数据源，并请其启用。\n\n3. *数据源启用且您获得详细信息后，请继续下一步。*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: '输入银行名称',
        error: {
            pleaseSelectBank: '请在继续之前选择一个银行',
            pleaseSelectBankAccount: '请在继续之前选择一个银行账户',
            pleaseSelectCountry: '请在继续之前选择一个国家',
            pleaseSelectFeedType: '请在继续之前选择一个数据源类型',
            pleaseSelectProvider: '请在继续之前选择一个卡提供商',
        },
        exitModal: {
            cancelText: '跳过',
            confirmText: '报告问题',
            prompt: '我们注意到您尚未完成添加卡片。如果遇到问题，请告诉我们，我们会帮您解决。',
            title: '出现问题了吗？',
        },
        feedDetails: {
            cdf: {
                distributionLabel: '分发ID',
                helpLabel: '在哪里可以找到分发ID？',
                title: 'Mastercard 分发ID是什么？',
            },
            gl1025: {
                fileNameLabel: '交付文件名',
                helpLabel: '在哪里可以找到交付文件名？',
                title: 'Amex 交付文件名是什么？',
            },
            vcf: {
                bankLabel: '金融机构（银行）ID',
                companyLabel: '公司ID',
                helpLabel: '在哪里可以找到这些ID？',
                processorLabel: '处理机构ID',
                title: '请填写 Visa 数据源详情',
            },
        },
        howDoYouWantToConnect: '您想如何连接银行？',
        // The address goes inside a quoted href attribute, and the a and muted-text tags must stay
        // paired when the sentence is reworded.
        learnMoreAboutOptions: () =>
            `<muted-text>了解有关这些<a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">选项</a>的更多信息。</muted-text>`,
        other: '其他',
        whatBankIssuesCard: '这些卡由哪家银行发行？',
        whereIsYourBankLocated: '您的银行位于哪里？',
        whoIsYourBankAccount: '您使用哪家银行？',
        yourCardProvider: '您的银行卡提供商是谁？',
    },
    assignCard: '分配卡片',
    // Says that imported transactions will appear in this chat, so it suits only the chat that
    // receives them; assignedCardElsewhere leaves that sentence out. The link argument is inserted
    // unchanged and must arrive ready to display.
    assignedCard: ({assignee, link}) => `已为${assignee}分配${link}！导入的交易将显示在此聊天中。`,
    assignedCardElsewhere: ({assignee, link}) => `已为${assignee}分配${link}。`,
    brokenConnectionError: '<rbr>卡片数据源连接已断开。请 <a href="#">登录您的银行账户</a> 以便我们可以重新建立连接。</rbr>',
    card: '卡片',
    cardName: '卡片名称',
    cardNumber: '卡号',
    cardholder: '持卡人',
    chooseCard: '选择卡片',
    chooseCardFeed: '选择卡片数据源',
    // The strong and valetor-link tags are part of the text and have to stay balanced around the
    // translated words.
    chooseCardFor: ({assignee}) => `为<strong>${assignee}</strong>选择一张卡。找不到您要找的卡吗？<valetor-link>告诉我们。</valetor-link>`,
    chooseTransactionStartDate: '选择交易开始日期',
    commercialFeed: '商业数据源',
    companyCard: '公司卡',
    confirmationDescription: '我们将立即开始导入交易。',
    customCloseDate: '自定义结账日期',
    customStartDate: '自定义开始日期',
    directFeed: '直连数据源',
    cardOfHolder: ({name}) => `${name}的卡`,
    // Puts a space before the noun, so "Visa" becomes "Visa 卡片".
    feedName: ({feedName}) => `${feedName} 卡片`,
    findCard: '查找卡片',
    fromTheBeginning: '从头开始',
    letsDoubleCheck: '请再核对一遍，确保信息无误。',
    noActiveCards: '此数据源中没有活跃的卡片',
    selectCards: '选择卡片',
    somethingMightBeBroken:
        '<muted-text><centered-text>或者有什么东西坏了。无论如何，如果您有任何问题，请<valetor-link>联系 Valetor</valetor-link>。</centered-text></muted-text>',
    startDateDescription: '我们将从此日期开始导入所有交易。如果未指定日期，我们将根据您的银行允许的最早日期进行导入。',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: '每月自定义日期',
        LAST_BUSINESS_DAY_OF_MONTH: '每月最后一个工作日',
        LAST_DAY_OF_MONTH: '每月最后一天',
    },
    ukRegulation:
        'Tallivo, Inc. 是 Plaid Financial Ltd. 的代理商，Plaid Financial Ltd. 是一家授权支付机构，受金融行为监管局根据2017年支付服务条例的监管（公司参考编号：804718）。Plaid 通过 Tallivo Limited 作为其代理商为您提供受监管的账户信息服务。',
    whoNeedsCardAssigned: '要为谁分配卡片？',
} satisfies TranslationTable['workspace']['companyCards'];
