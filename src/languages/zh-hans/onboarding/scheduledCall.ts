/*
 * Covers booking, confirming and rescheduling a setup call in Simplified Chinese.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: '选择一个您方便的时间。',
        // Expects a date already formatted for display.
        slots: ({date}) => `<muted-text><strong>${date}</strong> 的可用时间</muted-text>`,
        title: '预约通话',
    },
    callScheduled: '通话已安排',
    confirmation: {
        dateTime: '日期和时间',
        // Joins two preformatted parts with one space, so neither should bring its own padding.
        dayAndHours: ({day, hours}) => `${day} ${hours}`,
        description: '请核对以下信息。确认通话后，我们会发送包含更多信息的邀请。',
        meetingLength: '会议时长',
        minutes: '30分钟',
        setupSpecialist: '您的设置专家',
        title: '确认通话',
    },
    registerForWebinar: '报名网络研讨会',
    reschedule: '改期',
} satisfies TranslationTable['scheduledCall'];
