/*
 * Supplies the Japanese texts for a user's status, the time at which it clears, and the vacation
 * delegate who approves reports meanwhile.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // The name comes first because の attaches to it: Ken gives Kenの休暇代理人として.
    asVacationDelegate: ({nameOrEmail}) => `${nameOrEmail}の休暇代理人として`,
    clearAfter: 'クリアするタイミング',
    clearStatus: 'ステータスをクリア',
    date: '日付',
    message: 'メッセージ',
    save: '保存',
    setVacationDelegate: '不在の間、あなたに代わってレポートを承認する休暇代理人を設定します。',
    status: 'ステータス',
    statusExplanation: '絵文字を追加して、同僚や友達に今の状況を伝えましょう。メッセージも追加できます！',
    time: '時刻',
    timePeriods: {
        afterToday: '今日',
        afterWeek: '1週間',
        custom: 'カスタム',
        never: 'クリアしない',
        oneHour: '1時間',
        thirtyMinutes: '30分',
    },
    // Here vacationDelegateName is the person being stood in for and submittedToName is the one
    // who receives the report: Ken and Aki give Kenの休暇代理人であるAki宛て.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) => `${vacationDelegateName}の休暇代理人である${submittedToName}宛て`,
    timeShouldBeAhead: '現在から1分以上先の時刻を選択してください',
    today: '今日',
    // まで follows the time, so 10:30 gives 10:30まで.
    untilTime: ({time}) => `${time}まで`,
    untilTomorrow: '明日まで',
    vacationDelegate: '休暇代理人',
    vacationDelegateError: '休暇代理人の更新中にエラーが発生しました。',
    // Warns before the choice takes effect that going on sends mail to every workspace admin.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `${nameOrEmail}を休暇代理人に指定しようとしています。この方は、あなたのワークスペースの一部にまだ参加していません。続行すると、追加を依頼するメールがすべてのワークスペース管理者に送信されます。`,
    whenClearStatus: 'ステータスをいつクリアしますか？',
} satisfies TranslationTable['statusPage'];
