/*
 * Wording for the status message, its expiry and the vacation delegate who approves reports in the
 * user's absence.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    asVacationDelegate: ({nameOrEmail}) => `作为 ${nameOrEmail} 的休假代理人`,
    clearAfter: '清除时间',
    clearStatus: '清除状态',
    date: '日期',
    message: '消息',
    save: '保存',
    setVacationDelegate: '设置休假代理人，在您不在办公室时代您批准报告。',
    status: '状态',
    statusExplanation: '添加一个表情符号，让同事和朋友轻松了解您的近况。还可以附上一条消息！',
    time: '时间',
    timePeriods: {
        afterToday: '今天',
        afterWeek: '一周',
        custom: '自定义',
        never: '从不',
        oneHour: '1小时',
        thirtyMinutes: '30分钟',
    },
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `发送给 ${submittedToName}，作为 ${vacationDelegateName} 的休假代理人`,
    timeShouldBeAhead: '请选择至少一分钟之后的时间',
    today: '今天',
    // The time is inserted as given: 18:00 gives 直到18:00.
    untilTime: ({time}) => `直到${time}`,
    untilTomorrow: '直到明天',
    vacationDelegate: '休假代理人',
    vacationDelegateError: '更新休假代理人时出错。',
    // The choice is still possible: if the user goes on, all workspace admins are mailed and asked
    // to add this person.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `您正在指定 ${nameOrEmail} 作为您的休假代理人。他/她还未加入您的所有工作区。如果您选择继续，将向所有工作区管理员发送邮件，通知他们添加该人。`,
    whenClearStatus: '何时清除您的状态？',
} satisfies TranslationTable['statusPage'];
