import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Pozostały limit',
    cardAddedToWallet: ({platform}) => `Dodano do portfela ${platform}`,
    cardDetails: {
        address: 'Adres',
        cardNumber: 'Numer karty wirtualnej',
        copyCardNumber: 'Kopiuj numer karty',
        cvv: 'CVV',
        expiration: 'Data ważności',
        revealCvv: 'Pokaż CVV',
        revealDetails: 'Pokaż dane',
        updateAddress: 'Zaktualizuj adres',
    },
    cardDetailsLoadingFailure: 'Wystąpił błąd podczas wczytywania danych karty. Sprawdź połączenie z internetem i spróbuj ponownie.',
    cardFraudAlert: {
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `zidentyfikowano podejrzaną aktywność na karcie kończącej się na ${cardLastFour}. Czy rozpoznajesz tę opłatę?\n\n${amount} dla ${merchant} - ${date}`,
        clearedMessage: ({cardLastFour}) =>
            `wyjaśniono podejrzaną aktywność i ponownie aktywowano kartę x${cardLastFour}. Wszystko gotowe do dalszego rozliczania!`,
        confirmButtonText: 'Tak, rozpoznaję',
        deactivatedMessage: ({cardLastFour}) => `dezaktywowano kartę kończącą się na ${cardLastFour}`,
        reportFraudButtonText: 'Nie, to nie byłem ja',
    },
    cardLocked: 'Twoja karta jest tymczasowo zablokowana, dopóki nasz zespół sprawdza konto Twojej firmy.',
    enterMagicCode: ({contactMethod}) =>
        `Aby zobaczyć dane karty, wprowadź magiczny kod wysłany na ${contactMethod}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    fixedLimit: {
        name: 'Stały limit',
        title: ({formattedLimit}) => `Możesz wydać do ${formattedLimit} na tej karcie, a następnie zostanie ona dezaktywowana.`,
    },
    getPhysicalCard: 'Zamów kartę fizyczną',
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Proszę <a href="${missingDetailsLink}">dodać swoje dane osobowe</a>, a następnie spróbuj ponownie.`,
    monthlyLimit: {
        name: 'Limit miesięczny',
        title: ({formattedLimit}) =>
            `Możesz wydać do ${formattedLimit} na tej karcie miesięcznie. Limit zostanie zresetowany pierwszego dnia każdego miesiąca kalendarzowego.`,
    },
    pacewiseLimit: {
        name: 'Inteligentny Limit',
        title: ({formattedLimit}) =>
            `Możesz wydać do ${formattedLimit} na tej karcie, a limit zostanie zresetowany, gdy Twoje zgłoszone wydatki zostaną zatwierdzone.`,
    },
    physicalCardNumber: 'Numer karty fizycznej',
    physicalCardPin: 'PIN',
    reportFraud: 'Zgłoś oszustwo na karcie wirtualnej',
    reportTravelFraud: 'Zgłoś oszustwo na karcie podróżnej',
    reviewTransaction: 'Sprawdź transakcję',
    suspiciousBannerDescription: 'Zauważyliśmy podejrzane transakcje na Twojej karcie. Kliknij poniżej, aby je sprawdzić.',
    suspiciousBannerTitle: 'Podejrzana transakcja',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Karta Podróżna Tallivo',
    travelCardCvv: 'CVV karty podróżnej',
    unexpectedError: 'Wystąpił błąd podczas pobierania danych Twojej karty Tallivo. Spróbuj ponownie.',
    validateCardTitle: 'Upewnijmy się, że to Ty',
    virtualCardNumber: 'Numer karty wirtualnej',
} satisfies TranslationTable['cardPage'];
