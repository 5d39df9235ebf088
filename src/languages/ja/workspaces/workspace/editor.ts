/*
 * Holds the Japanese labels, help texts and error messages for editing a workspace's settings,
 * checked against the shared table type.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext: 'Tallivo Travelを有効にするには、ワークスペースの住所が必要です。事業に関連する住所を入力してください。',
    avatarUploadFailureMessage: 'アバターのアップロード中にエラーが発生しました。もう一度お試しください。',
    // The currency is inserted as passed: 'USD' gives このワークスペースはUSDの銀行口座に…, with no spaces around
    // it.
    currencyInputDisabledText: ({currency}) =>
        `このワークスペースは${currency}の銀行口座にリンクされているため、デフォルト通貨を変更できません。`,
    currencyInputHelpText: 'このワークスペースのすべての経費は、この通貨に換算されます。',
    currencyInputLabel: 'デフォルト通貨',
    descriptionInputLabel: '説明',
    genericFailureMessage: 'ワークスペースの更新中にエラーが発生しました。もう一度お試しください。',
    initialValueInputLabel: '初期値',
    nameInputHelpText: 'ワークスペースに表示される名前です。',
    nameInputLabel: '名前',
    nameIsRequiredError: 'ワークスペースの名前を入力してください',
    policy: '経費ポリシー',
    save: '保存',
    typeInputLabel: '種類',
} satisfies TranslationTable['workspace']['editor'];
