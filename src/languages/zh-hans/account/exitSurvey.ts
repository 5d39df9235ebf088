/*
 * Wording of the survey shown before someone switches to the Classic app: what they would lose,
 * the offer of a call, the reasons and the follow-up questions. The entries of prompts and reasons
 * share their keys, so a new reason needs its prompt under the same key.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const exitSurvey = {
    benefits: {
        chattingDirectly: '直接在费用和报告上聊天',
        everythingMobile: '在手机上完成所有操作',
        travelExpense: '像聊天一样快捷地处理差旅和费用',
    },
    bookACall: '预约通话',
    bookACallTextBottom: '我们很希望通过电话了解原因。您可以预约我们的资深产品经理，聊聊您的需求。',
    bookACallTextTop: '切换到 Tallivo Classic 后，您将无法：',
    bookACallTitle: '您想与产品经理聊聊吗？',
    goToTallivoClassic: '切换到 Tallivo Classic',
    header: '在你走之前',
    offline: '您似乎处于离线状态。Tallivo Classic 无法离线使用，但 New Tallivo 可以。如果您想使用 Tallivo Classic，请在联网后重试。',
    offlineTitle: '看来暂时还无法切换...',
    prompts: {
        dontUnderstand: '您想完成什么操作？',
        featureNotAvailable: '您需要哪项 New Tallivo 没有的功能？',
        preferClassic: '您为什么更喜欢 Tallivo Classic？',
    },
    quickTip: '小提示...',
    // Reads the address from CONST when called. Because the entry is a function, its key is not a
    // PlainTranslationPath.
    quickTipSubTitle: () => `访问 ${CONST.TALLIVO_URL} 即可直接进入 Tallivo Classic。加入书签，下次更方便！`,
    reasonPage: {
        subtitle: '离开之前，请告诉我们您为什么想切换到 Tallivo Classic。',
        title: '请告诉我们您离开的原因',
    },
    reasons: {
        dontUnderstand: '我不明白如何使用 New Tallivo。',
        featureNotAvailable: '我需要的功能只有 Tallivo Classic 才有。',
        preferClassic: '我会用 New Tallivo，但更喜欢 Tallivo Classic。',
    },
    responsePlaceholder: '您的回答',
    takeMeToTallivoClassic: '前往 Tallivo Classic',
    thankYou: '感谢您的反馈！',
    thankYouSubtitle: '您的回答将帮助我们打造更好用的产品。非常感谢！',
} satisfies TranslationTable['exitSurvey'];
