/*
 * Supplies Japanese wording for adding, verifying, removing and choosing default contact methods.
 * Failure texts sit together in genericFailureMessages, keyed by the operation or check that
 * failed, so a new operation needs its own entry there.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: '連絡方法',
    // contactMethod opens the sentence with the particle attached directly, so it must be a bare
    // value without trailing punctuation.
    enterMagicCode: ({contactMethod}) => `${contactMethod}に送信されたマジックコードを入力してください。1～2分で届きます。`,
    failedNewContact: 'この連絡方法を追加できませんでした。',
    featureRequiresValidate: 'この機能を使用するには、アカウントの確認が必要です。',
    genericFailureMessages: {
        addContactMethod: 'この連絡方法を追加できませんでした。Valetorにお問い合わせください。',
        contactMethodRequired: '連絡方法は必須です',
        deleteContactMethod: '連絡方法を削除できませんでした。Valetorにお問い合わせください。',
        enteredMethodIsAlreadySubmitted: 'この連絡方法はすでに登録されています',
        invalidContactMethod: '無効な連絡方法です',
        passwordRequired: 'パスワードが必要です。',
        requestContactMethodValidateCode: '新しいマジックコードを送信できませんでした。少し待ってからもう一度お試しください。',
        setDefaultContactMethod: '新しいデフォルトの連絡方法を設定できませんでした。Valetorにお問い合わせください。',
        validateSecondaryLogin: 'マジックコードが正しくないか、無効です。もう一度試すか、新しいコードをリクエストしてください。',
    },
    getInTouch: 'ご連絡が必要な際は、この連絡方法を使用します。',
    goBackContactMethods: '連絡方法に戻る',
    // The address goes into the text attribute of a copy-text tag, so the result needs a renderer
    // that knows that tag. The SMS number comes from a shared constant, not from this translation.
    helpText: ({email}) =>
        `領収書の送信方法を増やしましょう。<copy-text text="${email}"/>に転送するか、${RECEIPT_SHORT_CODE}にSMSで送信してください（米国の番号のみ）。`,
    newContactMethod: '新しい連絡方法',
    pleaseVerify: 'この連絡方法を確認してください',
    removeAreYouSure: 'この連絡方法を削除してもよろしいですか？この操作は元に戻せません。',
    removeContactMethod: '連絡方法を削除',
    setAsDefault: 'デフォルトに設定',
    validateAccount: 'アカウントを確認',
    yourDefaultContactMethod:
        'これは現在のデフォルトの連絡方法です。削除するには、先に別の連絡方法を選んで「デフォルトに設定」をクリックしてください。',
} satisfies TranslationTable['contacts'];
