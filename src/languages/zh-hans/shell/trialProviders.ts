/*
 * Chinese wording for simulated bank login and identity checks, stating plainly that no real bank
 * or document is involved.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: '试用银行登录',
        notice: '这是试用。不会连接任何真实银行，账户均为虚构。',
        chooseBank: '选择银行',
        logIn: '登录',
    },
    identityCheck: {
        title: '试用身份核验',
        notice: '这是试用。不会采集或核验任何证件或人脸，核验结果由您选择。',
        chooseOutcome: '核验结果应该是什么？',
        passed: '我的身份已确认',
        unreadable: '我的证件无法识别',
        pending: '需要人工审核',
        failed: '我的身份无法确认',
        finish: '完成核验',
    },
    // Both parameters are number endings the user can type: one leads to the full-number request,
    // the other to further questions.
    ssnNotice: ({fullSSN, questions}) =>
        `这是试用，不会查询任何人的信息。请随意编一个号码：以${fullSSN}结尾会要求输入完整号码，以${questions}结尾会出现更多问题。`,
    fail: '模拟错误',
    leave: '离开',
} satisfies TranslationTable['trialProviders'];
