/*
 * Polish texts for proving ownership of a domain and for the SAML sign-in this makes available.
 * The verification texts follow the user's steps: confirm ownership, open the DNS settings, add
 * the TXT record, then save and return to verify. Texts that name the domain are functions taking
 * domainName; several contain markup and have to be rendered.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // Shown after success; it points to SAML as the next thing to set up.
        description: ({domainName}) =>
            `<muted-text><centered-text>Domena <strong>${domainName}</strong> została pomyślnie zweryfikowana i możesz teraz skonfigurować SAML oraz inne funkcje zabezpieczeń.</centered-text></muted-text>`,
        header: 'Hurra! Twoja domena została zweryfikowana',
        title: 'Domena zweryfikowana',
    },
    goToDomain: 'Przejdź do domeny',
    notVerified: 'Niezweryfikowana',
    retry: 'Ponów',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Szybsze i łatwiejsze logowanie',
        moreSecurityAndControl: 'Większe bezpieczeństwo i kontrola',
        onePasswordForAnything: 'Jedno hasło do wszystkiego',
        // The help link and the domain share one sentence, so translators can place both where
        // Polish grammar needs them.
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> to funkcja bezpieczeństwa, która daje Ci większą kontrolę nad tym, w jaki sposób członkowie z adresami e‑mail w domenie <strong>${domainName}</strong> logują się do Tallivo. Aby ją włączyć, musisz potwierdzić, że jesteś uprawnionym administratorem firmy.</muted-text>`,
        title: 'Logowanie jednokrotne SAML (SSO)',
    },
    verifyDomain: {
        // Names the domain so that an administrator of several opens the right DNS settings.
        accessYourDNS: ({domainName}) =>
            `Uzyskaj dostęp do swojego dostawcy DNS i otwórz ustawienia DNS dla <strong>${domainName}</strong>.`,
        addTXTRecord: 'Dodaj następujący rekord TXT:',
        // Opens the process by saying that the DNS change itself is the proof of ownership.
        beforeProceeding: ({domainName}) =>
            `Zanim przejdziesz dalej, potwierdź, że jesteś właścicielem <strong>${domainName}</strong>, aktualizując jego ustawienia DNS.`,
        codeFetchError: 'Nie udało się pobrać kodu weryfikacyjnego',
        genericError: 'Nie udało się zweryfikować domeny. Spróbuj ponownie, a jeśli problem się powtórzy, skontaktuj się z Valetor.',
        openTrialDNS: 'Otwórz próbne ustawienia DNS',
        saveChanges: 'Zapisz zmiany i wróć tutaj, aby zweryfikować domenę.',
        title: 'Zweryfikuj domenę',
        warning:
            'Po weryfikacji wszyscy członkowie Tallivo w Twojej domenie otrzymają e-mail z informacją, że ich konta będą zarządzane w ramach tej domeny.',
        // Takes no domain, as the advice is general; it is a function because the help address is
        // read from CONST.
        youMayNeedToConsult: () =>
            `Może być konieczna konsultacja z działem IT Twojej organizacji, aby zakończyć weryfikację. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Dowiedz się więcej</a>.`,
    },
} satisfies TranslationTable['domain'];
