/*
 * Polish texts for the survey shown to users who leave for the classic version of the app. They
 * cover the reason for leaving, a follow-up question, an offer of a call with a product manager,
 * an offline notice and a closing thank-you. Everything is fixed text except the tip that contains
 * the classic version's address.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * prompts and reasons share the keys dontUnderstand, featureNotAvailable and preferClassic. A
 * reason is the statement a user picks, and the prompt under the same key is the matching
 * follow-up question, so the two must be reworded together. For example, featureNotAvailable pairs
 * needing a missing feature with asking which feature it is.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Bezpośrednie czatowanie na wydatkach i raportach',
        everythingMobile: 'Możliwość robienia wszystkiego na urządzeniu mobilnym',
        travelExpense: 'Podróże i wydatki z prędkością czatu',
    },
    bookACall: 'Umów rozmowę',
    bookACallTextBottom:
        'Chętnie porozmawiamy, aby zrozumieć powody. Możesz umówić się z jednym z naszych starszych menedżerów produktu i omówić swoje potrzeby.',
    bookACallTextTop: 'Przechodząc na Tallivo Classic, przegapisz:',
    bookACallTitle: 'Czy chcesz porozmawiać z menedżerem produktu?',
    goToTallivoClassic: 'Przełącz na Tallivo Classic',
    header: 'Zanim odejdziesz',
    offline:
        'Wygląda na to, że jesteś offline. Niestety Tallivo Classic nie działa offline, ale Nowy Tallivo tak. Jeśli wolisz Tallivo Classic, spróbuj ponownie, gdy wróci połączenie z internetem.',
    offlineTitle: 'Na razie musisz tu zostać...',
    prompts: {
        dontUnderstand: 'Co próbujesz zrobić?',
        featureNotAvailable: 'Jakiej funkcji potrzebujesz, która nie jest dostępna w Nowym Tallivo?',
        preferClassic: 'Dlaczego wolisz Tallivo Classic?',
    },
    quickTip: 'Krótka wskazówka...',
    // A function without parameters: callers must call it to get the text, and the address is read
    // from CONST at that moment.
    quickTipSubTitle: () =>
        `Do Tallivo Classic wejdziesz bezpośrednio pod adresem ${CONST.TALLIVO_URL}. Dodaj go do zakładek, aby mieć go pod ręką!`,
    reasonPage: {
        subtitle: 'Zanim odejdziesz, powiedz nam, dlaczego chcesz przejść na Tallivo Classic.',
        title: 'Powiedz nam, dlaczego odchodzisz',
    },
    reasons: {
        dontUnderstand: 'Nie rozumiem, jak korzystać z New Tallivo.',
        featureNotAvailable: 'Potrzebuję funkcji, która jest dostępna tylko w Tallivo Classic.',
        preferClassic: 'Rozumiem, jak korzystać z New Tallivo, ale wolę Tallivo Classic.',
    },
    responsePlaceholder: 'Twoja odpowiedź',
    takeMeToTallivoClassic: 'Przenieś mnie do Tallivo Classic',
    thankYou: 'Dziękujemy za opinię!',
    thankYouSubtitle: 'Twoje odpowiedzi pomogą nam stworzyć lepszy produkt. Bardzo dziękujemy!',
} satisfies TranslationTable['exitSurvey'];
