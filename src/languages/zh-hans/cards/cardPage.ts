/*
 * Texts for the page of one card: its details, its spending limit, suspicious transactions and the
 * wallet. The three limit types differ in what ends or renews the allowance; formattedLimit is
 * inserted as given, with no currency added here.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: '剩余额度',
    cardAddedToWallet: ({platform}) => `已添加到${platform}钱包`,
    cardDetails: {
        address: '地址',
        cardNumber: '虚拟卡号',
        copyCardNumber: '复制卡号',
        cvv: 'CVV',
        expiration: '有效期',
        revealCvv: '显示CVV',
        revealDetails: '显示详情',
        updateAddress: '更新地址',
    },
    cardDetailsLoadingFailure: '加载卡片详情时发生错误。请检查您的互联网连接并重试。',
    cardFraudAlert: {
        // Asks whether the charge is the user's own; clearedMessage and deactivatedMessage report
        // the two outcomes. The blank line sets the charge apart from the question.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `在卡号以${cardLastFour}结尾的卡上发现可疑活动。您是否认可此笔费用？\n\n${merchant}的${amount} - ${date}`,
        clearedMessage: ({cardLastFour}) => `已清除可疑活动并重新激活卡片 x${cardLastFour}。一切准备就绪，可以继续报销了！`,
        confirmButtonText: '是的，是我本人',
        deactivatedMessage: ({cardLastFour}) => `已停用以${cardLastFour}结尾的卡片`,
        reportFraudButtonText: '不，不是我',
    },
    cardLocked: '在我们的团队审核您公司的账户期间，您的卡已被暂时锁定。',
    enterMagicCode: ({contactMethod}) => `请输入发送到${contactMethod}的验证码以查看您的卡详细信息。验证码应在一两分钟内到达。`,
    fixedLimit: {
        name: '固定限额',
        // This limit is not renewed: once it is spent, the card stops working.
        title: ({formattedLimit}) => `您可以在这张卡上消费最多${formattedLimit}，然后它将停用。`,
    },
    getPhysicalCard: '获取实体卡',
    missingPrivateDetails: ({missingDetailsLink}) => `请<a href="${missingDetailsLink}">添加您的个人信息</a>，然后重试。`,
    monthlyLimit: {
        name: '每月限额',
        // Renewed on the first day of each calendar month, not a month after the first purchase.
        title: ({formattedLimit}) => `您每月最多可以在此卡上花费${formattedLimit}。限额将在每个日历月的第一天重置。`,
    },
    pacewiseLimit: {
        name: '智能限额',
        // Depends on approvals, not on the calendar: the limit is restored as submitted expenses
        // are approved.
        title: ({formattedLimit}) => `您可以在此卡上消费最多 ${formattedLimit}，并且随着您提交的费用被批准，限额将重置。`,
    },
    physicalCardNumber: '实体卡号',
    physicalCardPin: 'PIN',
    reportFraud: '举报虚拟卡欺诈',
    reportTravelFraud: '举报差旅卡欺诈',
    reviewTransaction: '审核交易',
    suspiciousBannerDescription: '我们发现您的卡上有可疑交易。请点击下方查看。',
    suspiciousBannerTitle: '可疑交易',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo差旅卡',
    travelCardCvv: '差旅卡CVV',
    unexpectedError: '尝试获取您的 Tallivo 卡片详情时出错。请重试。',
    validateCardTitle: '请验证您的身份',
    virtualCardNumber: '虚拟卡号',
} satisfies TranslationTable['cardPage'];
