import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Wprowadź adres e-mail',
        enterPhoneEmail: 'Wprowadź prawidłowy adres e-mail lub numer telefonu',
        enterValidEmail: 'Wprowadź prawidłowy adres e-mail',
        tryDifferentEmail: 'Spróbuj użyć innego adresu e-mail',
    },
    getInTouch: 'Świetnie! Podaj dane tej osoby, abyśmy mogli się z nią skontaktować.',
    iAmATeacher: 'Jestem nauczycielem',
    iKnowATeacher: 'Znam nauczyciela',
    introSchoolPrincipal: 'Przedstaw nas dyrektorowi szkoły',
    joinTallivoCause:
        'Dołącz do TallivoCause i pomóż zwalczać niesprawiedliwość na świecie. Obecna kampania "Chalkwing" wspiera nauczycieli, dzieląc z nimi koszty niezbędnych przyborów szkolnych.',
    principalFirstName: 'Imię dyrektora',
    principalLastName: 'Nazwisko dyrektora',
    principalWorkEmail: 'Służbowy e-mail dyrektora',
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Zanim przejdziesz dalej, upewnij się, że ustawiłeś swój szkolny e-mail jako domyślną metodę kontaktu. Możesz to zrobić w Ustawieniach > Profil > <a href="${contactMethodsRoute}">Metody kontaktu</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause pokrywa część kosztów niezbędnych przyborów szkolnych dla uczniów z rodzin o niskich dochodach. Poprosimy dyrektora Twojej szkoły o potwierdzenie Twoich wydatków.',
    updateEmail: 'Zaktualizuj adres e-mail',
    updateYourEmail: 'Zaktualizuj swój adres e-mail',
} satisfies TranslationTable['chalkwingPage'];
