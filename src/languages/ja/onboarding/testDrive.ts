/*
 * Japanese wording for the test drive: its banner, its modal and the invitation that introduces a
 * test receipt.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: '現在Tallivoを試用中です',
        getStarted: '始めましょう',
        readyForTheRealThing: '実際に使ってみませんか？',
    },
    // Uses Markdown-style marks, unlike the HTML-like tags in the modal text: the # opens a
    // heading, the first newline ends it, and asterisks mark emphasis. The name appears in the
    // heading only.
    employeeInviteMessage: ({name}) =>
        `# ${name}がTallivoの試用にあなたを招待しました\nこんにちは！*最速で経費を処理できる* Tallivoを、一緒に試してみませんか。\n\nこちらがその仕組みを示す*テスト領収書*です：`,
    modal: {
        confirmText: 'テストドライブを開始',
        description: '簡単な製品ツアーで、使い方をすばやく確認しましょう。',
        employee: {
            description:
                '<muted-text><strong>チームにもテストドライブを！</strong>下に上司のメールアドレスを入力して、テスト用の経費を送信しましょう。</muted-text>',
            email: '上司のメールアドレスを入力',
            error: 'このメンバーはワークスペースを所有しています。テストには別のメンバーを入力してください。',
        },
        helpText: 'スキップ',
        title: 'テストドライブをしてみましょう',
    },
    quickAction: {
        takeATwoMinuteTestDrive: '2分間の試用をしてみましょう',
    },
} satisfies TranslationTable['testDrive'];
