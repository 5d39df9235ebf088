/*
 * Explains each expense violation in Chinese, together with the prompts for resolving duplicates.
 * Plain strings cover fixed messages, and functions insert limits, tags or tax names. Many
 * functions accept a call without arguments and then fall back to general wording, while the
 * receipt and card matching messages choose between several sentences.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial, so looking up an unlisted type is typed as possibly undefined and callers have to
 * supply a fallback.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: '成人娱乐',
    alcohol: '酒精',
    gambling: '赌博',
    hotelIncidentals: '酒店杂费',
    tobacco: '烟草',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>由于银行连接中断，收据正在等待处理中。请前往 <a href="${workspaceCompanyCardRoute}">公司卡片</a> 解决。</muted-text-label>`,
    allTagLevelsRequired: '所有标签均为必填项',
    autoReportedRejectedExpense: '这笔开支被拒绝了。',
    billableExpense: '“可计费”不再有效',
    brokenConnection530Error: '由于银行连接中断，收据待处理',
    // With a limit of "$75" it reads 超过$75需要收据; without one, just 需要收据.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `${formattedLimit ? `超过${formattedLimit}` : ''}需要收据`,
    categoryOutOfPolicy: '类别不再有效',
    categoryToKeep: '选择要保留的类别',
    confirmDetails: '确认要保留的详情',
    confirmDuplicatesInfo: '未保留的重复项将被搁置，由提交人删除。',
    conversionSurcharge: ({surcharge}) => `已应用${surcharge}%的转换附加费`,
    // Passes the rule's own message through untranslated.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: '费率不适用于此工作区',
    descriptionToKeep: '选择要保留的描述',
    duplicatedTransaction: '潜在的重复项',
    fieldRequired: '报告字段是必需的',
    futureDate: '不允许未来日期',
    hold: '此费用已被搁置',
    invoiceMarkup: ({invoiceMarkup}) => `上调了 ${invoiceMarkup}%`,
    isTransactionBillable: '选择交易是否可计费',
    isTransactionReimbursable: '选择交易是否可报销',
    keepThisOne: '保留此项',
    markAsCashToIgnore: '标记为现金以忽略并请求付款。',
    // Takes the number of days, so maxAge 90 gives 日期超过90天.
    maxAge: ({maxAge}) => `日期超过${maxAge}天`,
    memberBrokenConnectionError: '由于银行连接中断，收据待处理。请联系工作区管理员解决。',
    merchantToKeep: '选择要保留的商家',
    missingCategory: '缺少类别',
    missingComment: '所选类别需要填写描述',
    // A missing or empty tagName becomes the general word 标签 ("tag").
    missingTag: ({tagName} = {}) => `缺少 ${tagName || '标签'}`,
    // Distance and card each have a fixed sentence. Any other type, or none, is treated as a
    // scanned receipt, where a known variance of 12 adds 12% and a zero or missing one gives the
    // general wording.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return '金额与计算的距离不同';
            case 'card':
                return '金额大于卡交易金额';
            default:
                return displayPercentVariance ? `金额比扫描的收据多${displayPercentVariance}%` : '金额大于扫描的收据';
        }
    },
    modifiedDate: '日期与扫描的收据不同',
    nonTallivoworksExpense: '非Tallivoworks费用',
    none: '无',
    overAutoApprovalLimit: ({formattedLimit}) => `费用超出了自动批准限额 ${formattedLimit}`,
    overCategoryLimit: ({formattedLimit}) => `金额超过 ${formattedLimit}/人类别限制`,
    overCategoryTotal: ({formattedLimit}) => `此报告的类别总计超过 ${formattedLimit}`,
    overLimit: ({formattedLimit}) => `金额超过${formattedLimit}/人限制`,
    overLimitAttendee: ({formattedLimit}) => `金额超过${formattedLimit}/人限制`,
    overTripLimit: ({formattedLimit}) => `超过 ${formattedLimit}/次限额的金额`,
    perDayLimit: ({formattedLimit}) => `金额超过每日 ${formattedLimit}/人类别限制`,
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Accepts one type, an array or nothing: "alcohol" becomes ["alcohol"], an array is
        // flattened by one level, and undefined leaves an empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // Types without a translation are shown as received: ["alcohol", "x"] gives "酒精, x".
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `禁止的费用：${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: '潜在的AI生成收据',
    receiptNotScanwisened: '收据和费用详情为手动添加。',
    // A category takes precedence, since the sentence then refers to the category's limit; within
    // each branch the amount is mentioned only if it was passed.
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (category) {
            return formattedLimit ? `超过${formattedLimit}的类别限额需要提供收据` : '超出类别限额需提供收据';
        }
        return formattedLimit ? `超过${formattedLimit}需要收据` : '需要收据';
    },
    resolvedDuplicates: '解决了重复问题',
    reviewDuplicatesInfo: '此费用与另一笔费用的详情相似。请审核重复项以继续。',
    reviewRequired: '需要审核',
    // The order of the checks decides the message: the 530 type first, then other broken
    // connections, then the transaction's age, and last the normal wait for a match.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Comes before the general check, so this type keeps its own text even when
        // brokenBankConnection is also set.
        if (rterType === 'brokenCardConnection530') {
            return '由于银行连接中断，无法自动匹配收据。';
        }
        // Either signal is enough. Admins get a link to reconnect, while others are told to
        // contact an admin.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `银行连接已中断。<a href="${companyCardPageURL}">重新连接以匹配收据</a>`
                : '银行连接已中断。请联系管理员重新连接以匹配收据。';
        }
        // Past seven days there is nothing to wait for, so the result is an empty string that
        // callers must be able to show.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // The member's name is used only in the admin's version; others just see that matching is
        // pending.
        return isAdmin ? `请${member}标记为现金，或等待7天后再试一次。` : '正在等待与卡交易合并。';
    },
    // canEdit defaults to true, so the hint about manual entry disappears only when a caller
    // passes a falsy value such as false.
    scanwiseFailed: ({canEdit = true} = {}) => `扫描收据失败。${canEdit ? '手动输入详细信息。' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `缺少 ${tagName || '标签'}`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || '标签'} 不再有效`,
    tagToKeep: '选择要保留的标签',
    taxAmountChanged: '税额已修改',
    taxCodeToKeep: '选择要保留的税码',
    // Same fallback as for tags, here with the general word 税务 ("tax").
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || '税务'} 不再有效`,
    taxRateChanged: '税率已修改',
    taxRequired: '缺少税率',
} satisfies TranslationTable['violations'];
