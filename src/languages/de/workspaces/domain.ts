/*
 * Provides the German texts for proving ownership of a domain through a DNS TXT record and for
 * presenting SAML single sign-on. Fixed labels are plain strings, while texts that need the domain
 * name or a help address are functions that return markup. The help addresses come from `CONST`,
 * so changing one there changes the link here without touching the wording.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // The result is markup, not plain text: for 'example.com' the name sits inside `<strong>`,
        // and the whole sentence is wrapped in `<centered-text>` within `<muted-text>`. Keep the
        // closing tags in reverse order when editing.
        description: ({domainName}) =>
            `<muted-text><centered-text>Die Domain <strong>${domainName}</strong> wurde erfolgreich verifiziert und Sie können jetzt SAML und andere Sicherheitsfunktionen einrichten.</centered-text></muted-text>`,
        header: 'Wooo! Ihre Domain wurde verifiziert',
        title: 'Domain verifiziert',
    },
    goToDomain: 'Zur Domain wechseln',
    notVerified: 'Nicht verifiziert',
    retry: 'Erneut versuchen',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Schnellere und einfachere Anmeldung',
        moreSecurityAndControl: 'Mehr Sicherheit und Kontrolle',
        onePasswordForAnything: 'Ein Passwort für alles',
        // Combines both sources of values: the link target is read from `CONST`, and the domain
        // name comes from the caller.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> ist eine Sicherheitsfunktion, die Ihnen mehr Kontrolle darüber gibt, wie sich Mitglieder mit E-Mail-Adressen unter <strong>${domainName}</strong> bei Tallivo anmelden. Um sie zu aktivieren, müssen Sie sich als autorisierte/r Unternehmensadministrator/in verifizieren.</muted-text>`,
        title: 'SAML-Einmalanmeldung (SSO)',
    },
    verifyDomain: {
        // The name follows „für“ and needs no article or ending, so any domain fits as passed.
        accessYourDNS: ({domainName}) =>
            `Greifen Sie auf Ihren DNS-Anbieter zu und öffnen Sie die DNS-Einstellungen für <strong>${domainName}</strong>.`,
        addTXTRecord: 'Fügen Sie den folgenden TXT-Eintrag hinzu:',
        // Says why the DNS change is asked for: being able to edit the records is what proves
        // ownership.
        beforeProceeding: ({domainName}) =>
            `Bevor Sie fortfahren, bestätigen Sie, dass Sie <strong>${domainName}</strong> besitzen, indem Sie die DNS-Einstellungen der Domain aktualisieren.`,
        codeFetchError: 'Der Verifizierungscode konnte nicht abgerufen werden',
        genericError:
            'Wir konnten Ihre Domain nicht verifizieren. Bitte versuchen Sie es erneut und wenden Sie sich an Valetor, wenn das Problem weiterhin besteht.',
        openTrialDNS: 'Test-DNS-Einstellungen öffnen',
        saveChanges: 'Speichern Sie die Änderungen und kehren Sie hierher zurück, um Ihre Domain zu verifizieren.',
        title: 'Domain verifizieren',
        warning:
            'Nach der Verifizierung erhalten alle Tallivo-Mitglieder Ihrer Domain eine E-Mail, dass ihr Konto künftig unter Ihrer Domain verwaltet wird.',
        // Takes no argument, yet is a function, so the help address is read when the text is
        // requested and not while the module loads. Callers have to invoke it like the entries
        // that take a domain name.
        youMayNeedToConsult: () =>
            `Möglicherweise müssen Sie sich an die IT-Abteilung Ihrer Organisation wenden, um die Verifizierung abzuschließen. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Weitere Informationen</a>.`,
    },
} satisfies TranslationTable['domain'];
