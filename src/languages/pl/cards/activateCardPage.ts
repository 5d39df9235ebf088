import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Aktywuj kartę',
    activatePhysicalCard: 'Aktywuj kartę fizyczną',
    error: {
        thatDidNotMatch: 'To nie są ostatnie 4 cyfry Twojej karty. Spróbuj ponownie.',
        throttled:
            'Wprowadziłeś niepoprawnie ostatnie 4 cyfry swojej karty Tallivo zbyt wiele razy. Jeśli jesteś pewien, że liczby są poprawne, skontaktuj się z Valetor, aby rozwiązać problem. W przeciwnym razie spróbuj ponownie później.',
    },
    pleaseEnterLastFour: 'Wprowadź ostatnie cztery cyfry swojej karty.',
    rememberPin: 'Karta jest gotowa do użycia. Zapamiętaj ten PIN: nie pokażemy go ponownie.',
} satisfies TranslationTable['activateCardPage'];
