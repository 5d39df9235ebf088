/*
 * Provides the Dutch wording for claiming a domain and for the single sign-on features that
 * follow. The verification texts lead from opening the DNS settings, through adding a TXT record,
 * to returning and verifying. Once that succeeds, domainVerified announces the result, while
 * samlFeatureList explains the benefits. Texts that name the domain take domainName; those with
 * help links read the address from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // The muted-text and centered-text wrappers close in reverse order of opening, and an edit
        // must keep that nesting.
        description: ({domainName}) =>
            `<muted-text><centered-text>Het domein <strong>${domainName}</strong> is geverifieerd. Je kunt nu SAML en andere beveiligingsfuncties instellen.</centered-text></muted-text>`,
        header: 'Hoera! Je domein is geverifieerd',
        title: 'Domein geverifieerd',
    },
    goToDomain: 'Ga naar domein',
    notVerified: 'Niet geverifieerd',
    retry: 'Opnieuw proberen',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Sneller en makkelijker inloggen',
        moreSecurityAndControl: 'Meer beveiliging en controle',
        onePasswordForAnything: 'Eén wachtwoord voor alles',
        // Both sources of variation meet here: domainName from the caller and the help address
        // from CONST.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> is een beveiligingsfunctie die je meer controle geeft over hoe leden met een e-mailadres van <strong>${domainName}</strong> bij Tallivo inloggen. Om deze in te schakelen, moet je je verifiëren als bevoegd beheerder van het bedrijf.</muted-text>`,
        title: 'SAML eenmalige aanmelding (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) => `Ga naar je DNS-provider en open de DNS-instellingen van <strong>${domainName}</strong>.`,
        addTXTRecord: 'Voeg het volgende TXT-record toe:',
        beforeProceeding: ({domainName}) =>
            `Toon eerst aan dat je eigenaar bent van <strong>${domainName}</strong> door de DNS-instellingen bij te werken.`,
        codeFetchError: 'Verificatiecode kon niet worden opgehaald',
        genericError: 'We konden uw domein niet verifiëren. Probeer het opnieuw en neem contact op met Valetor als het probleem aanhoudt.',
        openTrialDNS: 'Proef-DNS-instellingen openen',
        saveChanges: 'Sla de wijzigingen op en kom hier terug om je domein te verifiëren.',
        title: 'Domein verifiëren',
        warning: 'Na de verificatie krijgen alle Tallivo-leden op je domein een e-mail dat hun account onder je domein wordt beheerd.',
        // No argument is needed, yet it still has to be called, unlike the plain strings beside
        // it.
        youMayNeedToConsult: () =>
            `Mogelijk heb je de IT-afdeling van je organisatie nodig om de verificatie te voltooien. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Meer informatie</a>.`,
    },
} satisfies TranslationTable['domain'];
