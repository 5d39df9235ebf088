/*
 * Japanese texts for proving ownership of a domain and then turning on SAML sign-in. The steps run
 * in order: open the DNS settings, add the TXT record, save, then return to verify.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // The tags in the string are part of the translation and must stay balanced around the
        // domain name.
        description: ({domainName}) =>
            `<muted-text><centered-text>ドメイン<strong>${domainName}</strong>の検証が完了しました。SAMLなどのセキュリティ機能を設定できます。</centered-text></muted-text>`,
        header: 'ドメインが確認されました！',
        title: 'ドメイン確認済み',
    },
    goToDomain: 'ドメインに移動',
    notVerified: '未確認',
    retry: '再試行',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'より速く簡単なログイン',
        moreSecurityAndControl: 'セキュリティと管理の強化',
        onePasswordForAnything: '1つのパスワードですべてに対応',
        // Explains what SAML does for addresses on this domain and says that administrator status
        // must be confirmed before it can be enabled.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a>は、<strong>${domainName}</strong>のメールアドレスを持つメンバーのTallivoへのログイン方法をより細かく管理できるセキュリティ機能です。有効にするには、会社の正式な管理者であることの確認が必要です。</muted-text>`,
        title: 'SAML シングルサインオン (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) => `DNSプロバイダーにアクセスし、<strong>${domainName}</strong>のDNS設定を開いてください。`,
        addTXTRecord: '次のTXTレコードを追加してください:',
        // Comes before the DNS steps and states why they are needed: changing the records shows
        // control of the domain.
        beforeProceeding: ({domainName}) =>
            `続行する前に、DNS設定を更新して<strong>${domainName}</strong>の所有者であることを確認してください。`,
        codeFetchError: '確認コードを取得できませんでした',
        genericError: 'ドメインを確認できませんでした。もう一度お試しいただき、問題が続く場合はValetorにお問い合わせください。',
        openTrialDNS: '試用版のDNS設定を開く',
        saveChanges: '変更を保存したら、ここに戻ってドメインを確認してください。',
        title: 'ドメインを確認',
        warning:
            '確認が完了すると、ドメイン内のすべてのTallivoメンバーに、アカウントがドメインの管理下に置かれることを知らせるメールが届きます。',
        // The link is read from the shared constants when called, so the sentence holds no address
        // of its own.
        youMayNeedToConsult: () =>
            `検証を完了するには、組織のIT部門への相談が必要な場合があります。<a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">詳細はこちら</a>。`,
    },
} satisfies TranslationTable['domain'];
