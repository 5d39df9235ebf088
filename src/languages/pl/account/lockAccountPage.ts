/*
 * Polish texts for locking and unlocking an account after suspicious activity. They spell out the
 * consequences beforehand: new card transactions and account changes stop, for domain
 * administrators the domain's cards too, and access stays limited until a security check.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Czy na pewno chcesz zablokować swoje konto Tallivo?',
    compromisedDescription:
        'Widzisz coś niepokojącego na swoim koncie? Zgłoszenie natychmiast zablokuje konto, nowe transakcje kartą Tallivo i wszelkie zmiany na koncie.',
    domainAdminsDescription:
        'Dla administratorów domen: wstrzyma to także całą aktywność kart Tallivo i działania administracyjne w Twoich domenach.',
    lockAccount: 'Zablokuj konto',
    onceLocked: 'Po zablokowaniu dostęp do konta będzie ograniczony do czasu złożenia prośby o odblokowanie i kontroli bezpieczeństwa',
    reportSuspiciousActivity: 'Zgłoś podejrzaną aktywność',
    unlockAccount: 'Odblokuj konto',
} satisfies TranslationTable['lockAccountPage'];
