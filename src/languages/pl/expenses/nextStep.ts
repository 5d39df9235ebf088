/*
 * Builds the Polish sentences that say what a report is waiting for and who has to act. Every
 * message function except waitingForPayment builds a sentence for each actor type and lets
 * forActor pick one; an actor type without an entry yields an empty string. The two messages that
 * mention a time get it from whenText, which returns either an empty string or a phrase with its
 * own leading space, so the full stop can follow directly.
 */
import type {TranslationTable} from '@src/languages/types';

/** Verbs agree with the person, so each actor has a sentence of its own. */
const forActor = (actorType: string, texts: Partial<Record<string, string>>) => texts[actorType] ?? '';

/**
 * Produces the time part of a sentence. A 'dateTime' value is a bare date and needs the
 * preposition in front; other values are taken as complete phrases. So "do" with "5 maja" and
 * 'dateTime' gives " do 5 maja", while "do" with "wkrótce" and no type gives " wkrótce".
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    // An empty string counts as no time, like undefined, and callers can append the result without
    // testing it.
    if (!eta) {
        return '';
    }
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

/**
 * The eta phrases carry their own preposition where Polish needs one, as in "w niedzielę". They
 * therefore suit the branch of whenText that adds none; passing one with 'dateTime' would double
 * it.
 */
export const nextStep = {
    eta: {
        endOfTrip: 'pod koniec twojej podróży',
        endOfWeek: 'w niedzielę',
        lastBusinessDayOfMonth: 'w ostatnim dniu roboczym miesiąca',
        lastDayOfMonth: 'ostatniego dnia miesiąca',
        semiMonthly: '1. i 16. każdego miesiąca',
        shortly: 'wkrótce',
        today: 'jeszcze dziś',
    },
    message: {
        noFurtherAction: 'Nie są wymagane żadne dalsze działania!',
        // The suffix is computed once because all three sentences end with the same time. The name
        // follows the word "użytkownika", so it can stay in its basic form.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const suffix = whenText('w dniu', eta, etaType);
            return forActor(actorType, {
                currentUser: `Oczekiwanie na automatyczne przesłanie <strong>Twoich</strong> wydatków${suffix}.`,
                otherUser: `Czekamy, aż wydatki użytkownika <strong>${actor}</strong> zostaną automatycznie przesłane${suffix}.`,
                unspecifiedAdmin: `Oczekiwanie na automatyczne przesłanie wydatków administratora${suffix}.`,
            });
        },
        // No actor is involved here, so forActor is bypassed. The default object allows a call
        // without arguments, which gives "Oczekiwanie na zakończenie płatności."
        waitingForPayment: ({eta, etaType} = {}) => `Oczekiwanie na zakończenie płatności${whenText('do', eta, etaType)}.`,
        // The actor's name is used just in the otherUser sentence. It defaults to an empty string
        // because the other two actor types have no need of it, and the same holds for the
        // functions below.
        waitingForPolicyBankAccount: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>Ty</strong> zakończysz konfigurację firmowego konta bankowego.',
                otherUser: `Czekamy, aż <strong>${actor}</strong> zakończy zakładanie firmowego konta bankowego.`,
                unspecifiedAdmin: 'Czekamy, aż administrator zakończy konfigurację firmowego konta bankowego.',
            }),
        waitingForSubmitterAccount: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>Ty</strong> dodasz konto bankowe.',
                otherUser: `Czekamy, aż <strong>${actor}</strong> doda konto bankowe.`,
                unspecifiedAdmin: 'Oczekiwanie na dodanie konta bankowego przez administratora.',
            }),
        waitingToAddTransactions: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>ty</strong> dodasz wydatki.',
                otherUser: `Oczekiwanie, aż <strong>${actor}</strong> doda wydatki.`,
                unspecifiedAdmin: 'Oczekiwanie na dodanie wydatków przez administratora.',
            }),
        // "Ciebie" is the form required after "na", which is why the pronoun differs from the "Ty"
        // in the neighbouring sentences.
        waitingToApprove: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Oczekiwanie na <strong>Ciebie</strong> w celu zatwierdzenia wydatków.',
                otherUser: `Oczekiwanie na zatwierdzenie wydatków przez <strong>${actor}</strong>.`,
                unspecifiedAdmin: 'Oczekiwanie na zatwierdzenie wydatków przez administratora.',
            }),
        waitingToFixIssues: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>ty</strong> rozwiążesz problem(y).',
                otherUser: `Czekamy, aż <strong>${actor}</strong> rozwiąże problem(y).`,
                unspecifiedAdmin: 'Oczekiwanie na rozwiązanie problemu przez administratora.',
            }),
        waitingToPay: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>Ty</strong> zapłacisz za wydatki.',
                otherUser: `Czekamy, aż <strong>${actor}</strong> opłaci wydatki.`,
                unspecifiedAdmin: 'Oczekiwanie na opłacenie wydatków przez administratora.',
            }),
        waitingToSubmit: ({actor = '', actorType}) =>
            forActor(actorType, {
                currentUser: 'Czekamy, aż <strong>Ty</strong> prześlesz wydatki.',
                otherUser: `Czekamy, aż <strong>${actor}</strong> prześle wydatki.`,
                unspecifiedAdmin: 'Oczekiwanie na przesłanie wydatków przez administratora.',
            }),
    },
    selfApproval:
        'Ups! Wygląda na to, że przesyłasz raport <next-step-email>do siebie</next-step-email>. Zatwierdzanie własnych raportów jest w tej przestrzeni roboczej <next-step-email>zabronione</next-step-email>. Prześlij go komuś innemu lub poproś administratora o zmianę osoby, do której przesyłasz raporty.',
    strictRules: 'Czekamy, aż rozwiążesz problemy. Administratorzy nie zezwalają na przesyłanie wydatków z naruszeniami.',
} satisfies TranslationTable['nextStep'];
