/*
 * Supplies Japanese wording for merging one account into another: entering the account, confirming
 * with a code, and reporting success or the reason for failure. Each cause of failure has its own
 * entry, either a function taking the affected email or an object of fixed strings. Longer
 * messages carry their own layout and link tags, so they need a renderer that understands those
 * tags, not plain text output.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        accountToMergeInto: ({login}) => `<strong>${login}</strong>に統合するアカウントを入力してください。`,
        notReversibleConsent: 'この操作は元に戻せないことを理解しています',
    },
    accountValidate: {
        confirmMerge: 'アカウントを統合してもよろしいですか？',
        enterMagicCode: ({login}) => `続行するには、<strong>${login}</strong>に送信されたマジックコードを入力してください。`,
        errors: {
            fallback: '問題が発生しました。後でもう一度お試しください。',
            incorrectMagicCode: 'マジックコードが正しくないか、無効です。もう一度試すか、新しいコードをリクエストしてください。',
        },
        lossOfUnsubmittedData: ({login}) => `アカウントの統合は元に戻せません。<strong>${login}</strong>の未提出の経費はすべて失われます。`,
    },
    mergeAccount: 'アカウントを統合する',
    mergeFailure2FA: {
        // The email appears twice: once to say where two-factor authentication is on, and once to
        // say where to turn it off.
        description: ({email}) =>
            `<muted-text><centered-text><strong>${email}</strong>で二要素認証（2FA）が有効なため、アカウントを統合できません。<strong>${email}</strong>の2FAを無効にしてから、もう一度お試しください。</centered-text></muted-text>`,
        learnMore: 'アカウントの統合について詳しく見る',
    },
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text><strong>${email}</strong>はロックされているため統合できません。<valetor-link>Valetorにお問い合わせください</valetor-link>。</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'アカウントを統合できません',
    // Here email is the account being merged into, whereas in mergeFailureSAMLAccountDescription
    // it is the one that cannot be merged away.
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text><strong>${email}</strong>は請求書払いの契約を持っているため、このアカウントに統合することはできません。</centered-text></muted-text>`,
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text><strong>${email}</strong>はドメイン管理者によってプライマリログインに設定されているため、他のアカウントに統合できません。代わりに、他のアカウントをこのアカウントに統合してください。</centered-text></muted-text>`,
    // The managing domain is taken from the email itself: splitting "name@domain" at the @ leaves
    // "domain" at index 1. A login without an @ has no second part, so the fallback prints an
    // empty string instead of "undefined".
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text><strong>${email}</strong>は<strong>${email.split('@').at(1) ?? ''}</strong>によって管理されているため統合できません。<valetor-link>Valetorにお問い合わせください</valetor-link>。</centered-text></muted-text>`,
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text><strong>${email}</strong>を他のアカウントに統合することはできません。代わりに、他のアカウントをこのアカウントに統合してください。</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: '同じアカウント同士は統合できません。',
    },
    mergeFailureTooManyAttempts: {
        description: 'アカウント統合の試行回数が多すぎます。後でもう一度お試しください。',
        heading: '後でもう一度お試しください',
    },
    // contactMethodLink must lead to where a contact method can be added, as that is the
    // alternative offered.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text><strong>${email}</strong>にはTallivoアカウントがないため統合できません。代わりに<a href="${contactMethodLink}">連絡方法として追加</a>してください。</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'アカウントが未確認のため、他のアカウントに統合できません。アカウントを確認してから、もう一度お試しください。',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Tallivo Classicに移動',
        limitedSupport: 'New Tallivoはまだアカウントの統合に対応していません。この操作はTallivo Classicで行ってください。',
        reachOutForHelp:
            '<muted-text><centered-text>ご不明な点があれば、お気軽に<valetor-link>Valetorまでお</valetor-link>問い合わせください！</centered-text></muted-text>',
        weAreWorkingOnIt: '現在準備中です',
    },
    mergeSuccess: {
        accountsMerged: 'アカウントを統合しました！',
        // Order matters: from is the account whose data moved, and to is the one that remains.
        description: ({from, to}) =>
            `<muted-text><centered-text><strong>${from}</strong>のすべてのデータを<strong>${to}</strong>に統合しました。今後はどちらのログインでもこのアカウントを利用できます。</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
