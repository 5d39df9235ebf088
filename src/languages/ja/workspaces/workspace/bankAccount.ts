/*
 * Japanese texts for connecting a business bank account to a workspace, covering setup, starting
 * over, disconnecting and unsupported currencies. The type is looked up under `workspace`, so the
 * keys must match that nested section.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const bankAccount = {
    accountDescriptionWithCards: 'この銀行口座は、法人カードの発行、経費の払い戻し、請求代金の回収、請求書の支払いに使用されます。',
    allSet: '設定が完了しました！',
    almostDone: 'あと少しです！',
    areYouSure: 'よろしいですか？',
    chooseAnExisting: '経費の支払いに使う既存の銀行口座を選択するか、新しい口座を追加してください。',
    clearProgress: '最初からやり直すと、これまでの入力内容は消去されます。',
    connectBankAccountNote: '注: 個人の銀行口座は、ワークスペースの支払いには使用できません。',
    continueWithSetup: '設定を続ける',
    disconnectBankAccount: '銀行口座の接続を解除',
    // Tells the user that transactions already under way will still complete, so disconnecting is
    // not presented as cancelling them.
    disconnectYourBankAccount: ({bankName}) =>
        `<strong>${bankName}</strong>の銀行口座の接続を解除します。この口座の未完了の取引は、引き続き処理されます。`,
    finishInChat: 'チャットで完了する',
    letsFinishInChat: 'チャットで完了しましょう！',
    oneMoreThing: 'あと1つだけ！',
    startOver: '最初からやり直す',
    streamlinePayments: '支払いを効率化',
    updateCurrencyPrompt: 'ワークスペースの通貨がUSD以外に設定されているようです。下のボタンをクリックして、通貨をUSDに変更してください。',
    updateDetails: '詳細を更新',
    updateToUSD: 'USDに変更',
    updateWorkspaceCurrency: 'ワークスペース通貨を変更',
    workspaceCurrency: 'ワークスペース通貨',
    workspaceCurrencyNotSupported: 'サポートされていないワークスペース通貨です',
    yesDisconnectMyBankAccount: 'はい、接続を解除します',
    yesStartOver: 'はい、やり直します',
    youAreAlmostDone:
        '銀行口座の設定はあと少しです。完了すると、法人カードの発行、経費の払い戻し、請求代金の回収、請求書の支払いができるようになります。',
    // Unlike `updateCurrencyPrompt`, which asks for a switch to USD, this points to the list of
    // supported currencies.
    yourWorkspace: () =>
        `ワークスペースにサポートされていない通貨が設定されています。<a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">サポートされている通貨の一覧</a>をご覧ください。`,
} satisfies TranslationTable['workspace']['bankAccount'];
