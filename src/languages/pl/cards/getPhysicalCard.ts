import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Adres',
    addressMessage: 'Wprowadź adres dostawy.',
    city: 'Miasto',
    confirmMessage: 'Potwierdź poniższe dane.',
    country: 'Kraj',
    estimatedDeliveryMessage: 'Twoja fizyczna karta dotrze w ciągu 2-3 dni roboczych.',
    getPhysicalCard: 'Zamów kartę fizyczną',
    header: 'Zamów kartę fizyczną',
    legalFirstName: 'Imię (jak w dokumencie)',
    legalLastName: 'Nazwisko (jak w dokumencie)',
    legalName: 'Imię i nazwisko',
    nameMessage: 'Wprowadź imię i nazwisko, które pojawią się na karcie.',
    next: 'Dalej',
    phoneMessage: 'Wprowadź swój numer telefonu.',
    phoneNumber: 'Numer telefonu',
    shipCard: 'Wyślij kartę',
    state: 'Stan',
    streetAddress: 'Ulica i numer',
    zipPostcode: 'Kod pocztowy',
} satisfies TranslationTable['getPhysicalCard'];
