/*
 * Covers proving ownership of a domain through a DNS record and the SAML sign-on it unlocks. The
 * nested groups follow the stages: feature pitch, verification steps, then the success message.
 * Entries with the domain name or a help link are functions, and their results contain markup.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // The outer tags set muted, centred text and the inner one puts the domain in bold; they
        // must close in reverse order.
        description: ({domainName}) =>
            `<muted-text><centered-text>O domínio <strong>${domainName}</strong> foi verificado, e você já pode configurar o SAML e outros recursos de segurança.</centered-text></muted-text>`,
        header: 'Uhu! Seu domínio foi verificado',
        title: 'Domínio verificado',
    },
    goToDomain: 'Ir para o domínio',
    notVerified: 'Não verificado',
    retry: 'Tentar novamente',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Login mais rápido e fácil',
        moreSecurityAndControl: 'Mais segurança e controle',
        onePasswordForAnything: 'Uma senha para tudo',
        // The domain name here describes which members are affected, namely those whose email
        // belongs to it. The help address comes from a constant shared by all languages.
        subtitle: ({domainName}) =>
            `<muted-text>O <a href="${CONST.SAML_HELP_URL}">SAML SSO</a> é um recurso de segurança que dá a você mais controle sobre como os membros com e-mails <strong>${domainName}</strong> entram no Tallivo. Para ativá-lo, comprove que você é um administrador autorizado da empresa.</muted-text>`,
        title: 'Logon único SAML (SSO)',
    },
    verifyDomain: {
        // First step of the instructions; addTXTRecord follows and ends with a colon to introduce
        // the record value.
        accessYourDNS: ({domainName}) => `Acesse seu provedor de DNS e abra as configurações de DNS de <strong>${domainName}</strong>.`,
        addTXTRecord: 'Adicione o seguinte registro TXT:',
        // States the condition for going on, so it names the same domain as accessYourDNS.
        beforeProceeding: ({domainName}) =>
            `Antes de continuar, comprove que <strong>${domainName}</strong> é seu, atualizando as configurações de DNS.`,
        codeFetchError: 'Não foi possível obter o código de verificação',
        genericError: 'Não conseguimos verificar seu domínio. Tente novamente e, se o problema persistir, entre em contato com o Valetor.',
        openTrialDNS: 'Abrir configurações de DNS de teste',
        saveChanges: 'Salve as alterações e volte aqui para verificar seu domínio.',
        title: 'Verificar domínio',
        warning:
            'Após a verificação, todos os membros do Tallivo no seu domínio receberão um e-mail informando que a conta deles passará a ser gerenciada pelo seu domínio.',
        // Takes no arguments but still has to be called, since the help link is inserted when it
        // runs.
        youMayNeedToConsult: () =>
            `Talvez você precise do departamento de TI da sua organização para concluir a verificação. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Saiba mais</a>.`,
    },
} satisfies TranslationTable['domain'];
