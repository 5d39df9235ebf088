/*
 * Turns expense rule violations into Japanese messages. Fixed violations are plain strings, while
 * functions insert limits, names or percentages and drop the part of the sentence whose value is
 * absent. Many functions default their argument to an empty object, so they can be called with
 * nothing. The longest choice, rter, depends on the order of its checks.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined, which forces prohibitedExpense to handle types that
 * have no translation here.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    alcohol: 'アルコール',
    gambling: 'ギャンブル',
    tobacco: 'タバコ',
    adultEntertainment: 'アダルトエンターテインメント',
    hotelIncidentals: 'ホテル雑費',
};

export const violations = {
    // The route becomes the link target, so this text is for someone able to fix the card
    // connection; memberBrokenConnectionError asks the reader to contact an admin instead.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>銀行接続の問題により領収書が保留されています。<a href="${workspaceCompanyCardRoute}">会社カード</a>で解決してください。</muted-text-label>`,
    allTagLevelsRequired: 'すべてのタグが必須です',
    autoReportedRejectedExpense: 'この経費は却下されました。',
    billableExpense: '請求対象は無効になりました',
    brokenConnection530Error: '銀行接続の不具合により領収書が保留されています',
    // The limit forms an optional opening clause: ¥5,000 gives ¥5,000を超える場合は領収書が必要です, and no limit
    // gives 領収書が必要です.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `${formattedLimit ? `${formattedLimit}を超える場合は` : ''}領収書が必要です`,
    categoryOutOfPolicy: 'カテゴリが無効になりました。',
    categoryToKeep: 'どのカテゴリを保持するか選択してください',
    confirmDetails: '保持する内容を確認してください',
    confirmDuplicatesInfo: '保持しない重複は、提出者が削除できるよう保留されます。',
    // The percent sign is added here, so surcharge must come without one.
    conversionSurcharge: ({surcharge}) => `${surcharge}% の為替手数料が適用されました。`,
    // The message is passed through unchanged and therefore appears in whatever language it was
    // written.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'このワークスペースでは有効なレートではありません。',
    descriptionToKeep: 'どの説明を保持するか選択してください',
    duplicatedTransaction: '重複の可能性',
    fieldRequired: 'レポートフィールドは必須です',
    futureDate: '未来の日付は許可されていません',
    hold: 'この経費は保留されました',
    invoiceMarkup: ({invoiceMarkup}) => `${invoiceMarkup}% 上乗せされました`,
    isTransactionBillable: '取引を課金対象にするか選択してください',
    isTransactionReimbursable: '取引を払い戻し可能にするか選択してください',
    keepThisOne: 'これを残す',
    markAsCashToIgnore: '無視して支払いを申請するには、現金としてマークしてください。',
    // A maxAge of 90 reads 90日より古い日付; the unit is fixed as days.
    maxAge: ({maxAge}) => `${maxAge}日より古い日付`,
    memberBrokenConnectionError: '銀行接続が壊れているため、領収書が保留されています。ワークスペースの管理者に解決を依頼してください。',
    merchantToKeep: 'どの加盟店を保持するか選択してください',
    missingCategory: 'カテゴリがありません',
    missingComment: '選択したカテゴリには説明が必要です',
    // A missing or empty tagName is replaced by the general word タグ, so the sentence keeps its
    // subject.
    missingTag: ({tagName} = {}) => `${tagName || 'タグ'}がありません`,
    // The type selects the comparison: calculated distance, card transaction or, for other and
    // missing types, the scanned receipt.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return '金額が計算された距離と異なります';
            case 'card':
                return 'カード取引を超える金額';
            default:
                // A percentage is shown if truthy, so 0 or an empty string gives the general
                // wording rather than 0%.
                return displayPercentVariance
                    ? `スキャンされた領収書よりも${displayPercentVariance}%多い金額`
                    : 'スキャンされた領収書よりも金額が多い';
        }
    },
    modifiedDate: '日付がスキャンされた領収書と異なります',
    nonTallivoworksExpense: 'Tallivoworks以外の経費',
    none: 'なし',
    overAutoApprovalLimit: ({formattedLimit}) => `経費が自動承認限度額の${formattedLimit}を超えています。`,
    // The /人 suffix marks the limit as per person; formattedLimit must already contain its
    // currency.
    overCategoryLimit: ({formattedLimit}) => `${formattedLimit}/人のカテゴリ制限を超える金額`,
    overCategoryTotal: ({formattedLimit}) => `このレポートのカテゴリ合計が${formattedLimit}を超えています`,
    overLimit: ({formattedLimit}) => `${formattedLimit}/人の制限を超えた金額`,
    overLimitAttendee: ({formattedLimit}) => `${formattedLimit}/人の制限を超えた金額`,
    overTripLimit: ({formattedLimit}) => `${formattedLimit}/回を超える金額`,
    perDayLimit: ({formattedLimit}) => `1日あたりのカテゴリ制限${formattedLimit}/人を超える金額`,
    // Accepts one type, a list or nothing. The types alcohol and other give 禁止された経費: アルコール, other,
    // since an unknown type is shown as it came.
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Wrapping and then flattening by one level turns a single value and an array into the
        // same flat list, and undefined into an empty one.
        const types = [prohibitedExpenseTypes ?? []].flat();
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        // The space belongs to the optional part, so an empty list leaves no trailing blank after
        // the colon.
        return `禁止された経費:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'AI生成の領収書の可能性',
    receiptNotScanwisened: '領収書と経費の詳細は手動で追加されました。',
    // Combines two independent facts, whether a limit is known and whether it belongs to a
    // category. The category flag changes the wording, but its value is not displayed.
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (!formattedLimit) {
            return category ? 'カテゴリ上限超過時は領収書が必要' : '領収書が必要です';
        }
        return category ? `カテゴリの上限${formattedLimit}を超える場合は領収書が必要` : `${formattedLimit}を超える場合は領収書が必要です`;
    },
    resolvedDuplicates: '重複を解決しました',
    reviewDuplicatesInfo: 'この経費は別の経費と内容が似ています。続行するには重複を確認してください。',
    reviewRequired: 'レビューが必要です',
    // The checks run from the most specific cause to the general waiting state, and the first
    // match wins. Reordering them would change which message a transaction with several conditions
    // gets.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested first so that this error gets its own text, without a reconnect link, even when
        // brokenBankConnection is also true.
        if (rterType === 'brokenCardConnection530') {
            return '銀行接続が切れているため、領収書を自動照合できません。';
        }
        // Either signal counts as a broken connection. Admins get a link to reconnect; others are
        // told to ask an admin.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `銀行接続が切断されています。<a href="${companyCardPageURL}">再接続して領収書を照合してください</a>`
                : '銀行接続が切断されています。領収書を照合するには管理者に再接続を依頼してください。';
        }
        // Comes after the connection checks, so an old transaction still reports a broken
        // connection. Otherwise the seven-day wait is over and the text is empty.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // An admin is told whom to ask, by member name; anyone else learns that the card match is
        // still pending.
        return isAdmin
            ? `${member}に現金としてマークするように依頼するか、7日間待って再試行してください。`
            : 'カード取引とのマージを待機中。';
    },
    // canEdit defaults to true, so the advice to enter details by hand disappears just when the
    // caller passes false.
    scanwiseFailed: ({canEdit = true} = {}) => `領収書のスキャンに失敗しました。${canEdit ? '詳細を手動で入力してください。' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `${tagName || 'タグ'}がありません`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'タグ'} は無効になりました`,
    tagToKeep: 'どのタグを保持するか選択してください',
    taxAmountChanged: '税額が変更されました',
    taxCodeToKeep: 'どの税コードを保持するか選択してください',
    // Falls back to 税金 when no tax name is given, so the result reads 税金 は無効になりました.
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || '税金'} は無効になりました`,
    taxRateChanged: '税率が変更されました',
    taxRequired: '税率が見つかりません',
} satisfies TranslationTable['violations'];
