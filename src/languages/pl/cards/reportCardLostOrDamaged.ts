import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Adres',
    addressError: 'Adres jest wymagany',
    cardDamaged: 'Moja karta została uszkodzona',
    cardDamagedInfo: 'Nowa karta dotrze w ciągu 2-3 dni roboczych. Obecna będzie działać, dopóki nie aktywujesz nowej.',
    cardLostOrStolen: 'Moja karta została zgubiona lub skradziona',
    cardLostOrStolenInfo:
        'Obecna karta zostanie trwale dezaktywowana zaraz po złożeniu zamówienia. Większość kart dociera w ciągu kilku dni roboczych.',
    confirmAddressTitle: 'Potwierdź adres wysyłki nowej karty.',
    deactivateCardButton: 'Dezaktywuj kartę',
    nextButtonLabel: 'Dalej',
    reasonError: 'Powód jest wymagany',
    reasonTitle: 'Dlaczego potrzebujesz nowej karty?',
    screenTitle: 'Zgłoś utratę lub uszkodzenie karty',
    shipNewCardButton: 'Wyślij nową kartę',
    successDescription: 'Dotrze w ciągu kilku dni roboczych i trzeba będzie ją aktywować. Do tego czasu możesz używać karty wirtualnej.',
    successTitle: 'Twoja nowa karta jest w drodze!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
