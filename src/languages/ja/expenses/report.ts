/*
 * Words report history and report errors in Japanese. The entries under actions.type are either
 * fixed strings or functions that insert names, amounts and links. Roles pass through inJapanese
 * before they enter a sentence, and both custom-field entries share customFieldMessage so their
 * wording stays alike.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';
import {inJapanese} from '../shell/wording';

/**
 * Picks between removed, changed and set according to which values are empty. With A before and B
 * now it says 変更 and appends the old value; with nothing before it says 設定 and appends nothing.
 */
function customFieldMessage(fieldName: string, email: string, newValue: string, previousValue: string) {
    // Built once because the removal and the update sentence both end with it; an empty previous
    // value leaves no brackets behind.
    const before = previousValue ? `（以前は "${previousValue}"）` : '';
    // An empty new value means removal, and this must be tested before the update sentence, which
    // would otherwise show empty quotes.
    if (!newValue) {
        return `${email}の${fieldName}を削除しました${before}`;
    }
    return `${email}の${fieldName}を "${newValue}" に${previousValue ? '変更' : '設定'}しました${before}`;
}

export const report = {
    actions: {
        error: {
            invalidCredentials: '認証情報が無効です。接続の設定を確認してください。',
        },
        type: {
            // The role goes through inJapanese, while the email is inserted as given.
            addEmployee: ({email, role}) => `${email}を${inJapanese(role)}として追加しました`,
            changeField: ({fieldName, newValue, oldValue}) => `${fieldName}を "${newValue}" に変更しました（以前は "${oldValue}"）`,
            // Used when there is no earlier value to quote, so it says 設定 where changeField says
            // 変更 and names the old value.
            changeFieldEmpty: ({fieldName, newValue}) => `${fieldName}を "${newValue}" に設定しました`,
            exportedToCSV: 'CSVにエクスポートしました',
            exportedToIntegration: {
                automatic: ({label}) => `${label}にエクスポートしました`,
                // Ends in a colon because the settings text is meant to follow; automaticActionTwo
                // and automaticActionThree are separate pieces that the caller joins.
                automaticActionOne: ({label}) => `${label}にエクスポートしました。使用した設定:`,
                automaticActionThree: '作成したレコード:',
                automaticActionTwo: '会計設定',
                manual: ({label}) => `このレポートを${label}に手動でエクスポート済みとしてマークしました。`,
                nonReimbursableLink: '会社カード経費',
                pending: ({label}) => `このレポートの${label}へのエクスポートを開始しました...`,
                reimburseableLink: '立替経費',
            },
            // The bracketed detail appears when errorMessage is non-empty; the link to the
            // workspace settings is present either way.
            integrationSyncFailed: ({errorMessage, label, workspaceAccountingLink}) =>
                `${label}との同期中に問題が発生しました${errorMessage ? `（"${errorMessage}"）` : ''}。<a href="${workspaceAccountingLink}">ワークスペースの設定</a>で問題を修正してください。`,
            // The optional link sits inside the quotes, after the error text. With no linkText the
            // anchor is left out entirely, even if linkURL is set.
            integrationsMessage: ({errorMessage, label, linkText = '', linkURL = ''}) =>
                `このレポートを${label}にエクスポートできませんでした（"${errorMessage}${linkText ? ` <a href="${linkURL}">${linkText}</a>` : ''}"）`,
            leftTheChat: 'チャットから退出しました',
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail}がワークスペースから退出しました`,
            managerAttachReceipt: '領収書を追加しました',
            managerDetachReceipt: '領収書を削除しました',
            // Currency and amount are joined without a space, so any separator or symbol must come
            // with the arguments.
            markedReimbursedFromIntegration: ({amount, currency}) => `${currency}${amount}を他で支払いました（会計統合の記録による）`,
            outdatedBankAccount: '支払者の銀行口座に問題があるため、支払いを処理できませんでした',
            reimbursementACHBounce: '銀行口座に問題があるため、支払いを処理できませんでした',
            reimbursementACHCancelled: '支払いをキャンセルしました',
            reimbursementAccountChanged: '支払者が銀行口座を変更したため、支払いを処理できませんでした',
            reimbursementDelayed: '支払いを処理しました。完了までさらに1～2営業日かかります',
            removeMember: ({email, role}) => `${inJapanese(role)}の${email}を削除しました`,
            selectedForRandomAudit: 'ランダムに監査対象に選ばれました',
            share: ({to}) => `メンバーの${to}を招待しました`,
            takeControl: '担当を引き継ぎました',
            unshare: ({to}) => `メンバーの${to}を削除しました`,
            // The new role comes first and the former one follows in brackets, so the arguments
            // are used in a different order from the parameter list.
            updateRole: ({currentRole, email, newRole}) =>
                `${email}の役割を${inJapanese(newRole)}に変更しました（以前は${inJapanese(currentRole)}）`,
            // The empty-string defaults let an omitted value count as empty in customFieldMessage,
            // which decides between removal, setting and change.
            updatedCustomField1: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('カスタムフィールド1', email, newValue, previousValue),
            updatedCustomField2: ({email, newValue = '', previousValue = ''}) =>
                customFieldMessage('カスタムフィールド2', email, newValue, previousValue),
            // Returns a Markdown link, unlike the HTML anchors used by the integration messages
            // above, so it needs a Markdown renderer.
            selectedForRandomAuditMarkdown: () => `監査対象に[ランダムに選ばれました](${CONST.CONFIGURE_EXPENSE_REPORT_RULES_HELP_URL})`,
        },
    },
    connectionSettings: '接続設定',
    genericAddCommentFailureMessage: 'コメントの投稿中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericCreateReportFailureMessage: 'チャットの作成中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericUpdateReportFieldFailureMessage: 'フィールドの更新中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericUpdateReportNameEditFailureMessage: 'レポート名の変更中に予期しないエラーが発生しました。後でもう一度お試しください。',
    newReport: {
        createReport: 'レポートを作成',
        // Ends with a colon because emptyReportConfirmationPromptLink is a separate string to be
        // placed after it.
        emptyReportConfirmationPrompt: ({workspaceName}) =>
            `${workspaceName}に別のレポートを作成してもよろしいですか？空のレポートはこちらで確認できます:`,
        emptyReportConfirmationPromptLink: 'レポート',
        emptyReportConfirmationTitle: '空のレポートがすでにあります',
        genericWorkspaceName: 'このワークスペース',
    },
} satisfies TranslationTable['report'];
