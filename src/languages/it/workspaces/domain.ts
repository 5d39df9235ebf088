/*
 * Holds the Italian texts for verifying a domain and for the SAML sign-in that this unlocks.
 * Verification reads as a sequence: open the DNS settings, add the TXT record, save, then return
 * to verify. Failing to fetch the code and failing to verify the domain have separate messages.
 * Entries that need a domain name or a help link are functions, the others plain strings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The warning entry describes an effect on other people: once the domain is verified, its members
 * are emailed about their accounts being managed, so it has to be read before the final step.
 */
export const domain = {
    domainVerified: {
        // Says that SAML can now be configured, which holds only after verification has succeeded.
        description: ({domainName}) =>
            `<muted-text><centered-text>Il dominio <strong>${domainName}</strong> è stato verificato con successo e ora puoi configurare SAML e altre funzionalità di sicurezza.</centered-text></muted-text>`,
        header: 'Evviva! Il tuo dominio è stato verificato',
        title: 'Dominio verificato',
    },
    goToDomain: 'Vai al dominio',
    notVerified: 'Non verificato',
    retry: 'Riprova',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Accesso più rapido e semplice',
        moreSecurityAndControl: 'Più sicurezza e controllo',
        onePasswordForAnything: 'Un’unica password per tutto',
        // Unlike the success text above, this one speaks to someone who still has to prove they
        // are an authorised administrator.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> è una funzionalità di sicurezza che ti offre un maggiore controllo su come i membri con indirizzi email <strong>${domainName}</strong> accedono a Tallivo. Per abilitarla, dovrai verificare di essere un amministratore aziendale autorizzato.</muted-text>`,
        title: 'Single Sign-On (SSO) SAML',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) => `Accedi al tuo provider DNS e apri le impostazioni DNS per <strong>${domainName}</strong>.`,
        addTXTRecord: 'Aggiungi il seguente record TXT:',
        // Names the domain so the user knows whose DNS settings have to change.
        beforeProceeding: ({domainName}) =>
            `Prima di procedere, verifica di essere il proprietario di <strong>${domainName}</strong> aggiornando le impostazioni DNS.`,
        codeFetchError: 'Impossibile recuperare il codice di verifica',
        genericError: 'Non siamo riusciti a verificare il tuo dominio. Riprova e, se il problema persiste, contatta Valetor.',
        openTrialDNS: 'Apri le impostazioni DNS di prova',
        saveChanges: 'Salva le modifiche e torna qui per verificare il dominio.',
        title: 'Verifica dominio',
        warning:
            "Dopo la verifica, tutti i membri di Tallivo del tuo dominio riceveranno un'email che li informa che il loro account sarà gestito dal tuo dominio.",
        // A function despite taking no argument, because the help link is read from a constant
        // when the text is built.
        youMayNeedToConsult: () =>
            `Potresti dover contattare il reparto IT della tua organizzazione per completare la verifica. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Scopri di più</a>.`,
    },
} satisfies TranslationTable['domain'];
