/*
 * Chinese wording for proving ownership of a domain through a DNS TXT record and for the SAML
 * login this unlocks. Entries that name the domain take it as a parameter, while help links come
 * from shared constants. Inline tags form part of these strings and must stay paired.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        description: ({domainName}) =>
            `<muted-text><centered-text>域名 <strong>${domainName}</strong> 已成功验证，您现在可以设置 SAML 和其他安全功能。</centered-text></muted-text>`,
        header: '哇哦！您的域名已通过验证',
        title: '域名已验证',
    },
    goToDomain: '前往域',
    notVerified: '未验证',
    retry: '重试',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: '登录更快捷',
        moreSecurityAndControl: '更安全、更可控',
        onePasswordForAnything: '一个密码，处处通用',
        // Combines the caller's domain with a constant help link, and tells the reader that
        // verification as an authorised administrator comes first.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> 是一项安全功能，可让您更好地控制使用 <strong>${domainName}</strong> 邮箱的成员如何登录 Tallivo。要启用此功能，您需要验证自己是获得授权的公司管理员。</muted-text>`,
        title: 'SAML 单点登录 (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) => `访问您的 DNS 提供商，并打开 <strong>${domainName}</strong> 的 DNS 设置。`,
        addTXTRecord: '添加以下 TXT 记录：',
        beforeProceeding: ({domainName}) => `在继续之前，请通过更新其 DNS 设置来验证您拥有 <strong>${domainName}</strong>。`,
        codeFetchError: '无法获取验证码',
        genericError: '我们无法验证您的域名。请重试，如果问题仍然存在，请联系 Valetor。',
        openTrialDNS: '打开试用DNS设置',
        saveChanges: '保存更改，然后返回此处验证域名。',
        title: '验证域名',
        warning: '验证完成后，您的域中的所有 Tallivo 成员将收到一封电子邮件，告知他们的账户将由您的域进行管理。',
        // Needs no arguments; being a function, it looks up the help link at call time.
        youMayNeedToConsult: () =>
            `您可能需要咨询您组织的 IT 部门以完成验证。<a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">了解更多</a>。`,
    },
} satisfies TranslationTable['domain'];
