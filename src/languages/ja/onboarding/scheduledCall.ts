/*
 * Japanese wording for booking, confirming and rescheduling a call.
 */
import type {TranslationTable} from '@src/languages/types';

export const scheduledCall = {
    book: {
        description: 'ご都合の良い時間を選択してください。',
        // The date is inserted as given, so it has to arrive already formatted for Japanese
        // readers.
        slots: ({date}) => `<muted-text>利用可能な時間 <strong>${date}</strong></muted-text>`,
        title: '通話をスケジュールする',
    },
    callScheduled: '通話が予定されました',
    confirmation: {
        dateTime: '日付と時刻',
        // Joins the two parts with one space: day '5月1日' and hours '10:00' give '5月1日 10:00'.
        dayAndHours: ({day, hours}) => `${day} ${hours}`,
        description: '以下の内容をご確認ください。通話を確定すると、詳細を記載した招待状をお送りします。',
        meetingLength: '会議の長さ',
        minutes: '30分',
        setupSpecialist: '担当のセットアップスペシャリスト',
        title: '通話を確定',
    },
    registerForWebinar: 'ウェビナーに登録',
    reschedule: '日程を変更',
} satisfies TranslationTable['scheduledCall'];
