/*
 * Supplies the Dutch texts for connecting a business bank account, by bank login or by hand. The
 * error object words the failures per field, next to refusals such as a deletion that is blocked
 * because the account is in use. Three messages are functions: one takes its sample from shared
 * postal code data, and two receive a route so that the user can jump to the setting that needs
 * changing.
 */
import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';
import type {TranslationTable} from '@src/languages/types';

/**
 * Throttling has two texts. The error entry tooManyAttempts announces a 24-hour block on logging
 * in and points to manual entry, while hasBeenThrottledError asks the user to wait a few minutes.
 * Keep them apart when rewording, since they promise different waiting times and different ways
 * out.
 */
export const bankAccount = {
    accountEnding: 'Rekening eindigend op',
    accountNumber: 'Rekeningnummer',
    addBankAccount: 'Bankrekening toevoegen',
    bankInfo: 'Bankgegevens',
    checkHelpLine: 'Uw routingnummer en rekeningnummer staan op een cheque van de rekening.',
    chooseAnAccount: 'Kies een rekening',
    chooseAnAccountBelow: 'Kies hieronder een rekening',
    confirmBankInfo: 'Bankgegevens bevestigen',
    connectManually: 'Handmatig koppelen',
    connectOnlineWithPlaid: 'Log in bij uw bank',
    desktopConnection:
        'Let op: klik hier om de koppeling met Chase, Wells Fargo, Capital One of Bank of America in een browser te voltooien.',
    error: {
        accountNumber: 'Voer een geldig rekeningnummer in',
        address: 'Voer een geldig adres in',
        addressCity: 'Voer een geldige plaats in',
        addressState: 'Selecteer een geldige staat',
        addressStreet: 'Voer een geldige straat met huisnummer in',
        age: 'Moet ouder zijn dan 18 jaar',
        companyName: 'Voer een geldige bedrijfsnaam in',
        companyType: 'Selecteer een geldig bedrijfstype',
        deletePaymentBankAccount:
            'Deze bankrekening kan niet worden verwijderd omdat ze wordt gebruikt voor Tallivo Card-betalingen. Wilt u de rekening toch verwijderen, neem dan contact op met Valetor.',
        dob: 'Selecteer een geldige geboortedatum',
        email: 'Voer een geldig e-mailadres in',
        firstName: 'Voer een geldige voornaam in',
        fullName: 'Voer een geldige volledige naam in',
        incorporationDateFuture: 'De oprichtingsdatum mag niet in de toekomst liggen',
        incorporationState: 'Selecteer een geldige staat',
        industryCode: 'Voer een geldige industrieclassificatiecode met zes cijfers in',
        lastName: 'Voer een geldige achternaam in',
        noBankAccountAvailable: 'Sorry, er is geen bankrekening beschikbaar',
        noBankAccountSelected: 'Kies alstublieft een rekening',
        noDefaultDepositAccountOrDebitCardAvailable: 'Voeg een standaard stortingsrekening of debetkaart toe',
        ownershipPercentage: 'Voer een geldig percentage in',
        phoneNumber: 'Voer een geldig telefoonnummer in',
        restrictedBusiness: 'Bevestig dat het bedrijf niet op de lijst van beperkte bedrijven staat',
        routingAndAccountNumberCannotBeSame: 'Routing- en rekeningnummer mogen niet gelijk zijn',
        routingNumber: 'Voer een geldig routenummer in',
        ssnLast4: 'Voer de laatste 4 cijfers van een geldig SSN in',
        taxID: 'Voer een geldig belastingnummer in',
        tooManyAttempts:
            'Vanwege het grote aantal inlogpogingen is deze optie voor 24 uur uitgeschakeld. Probeer het later opnieuw of voer de gegevens handmatig in.',
        validationAmounts: 'De ingevoerde validatiebedragen zijn onjuist. Controleer uw bankafschrift en probeer het opnieuw.',
        website: 'Voer een geldige website in',
        youNeedToSelectAnOption: 'Selecteer een optie om door te gaan',
        // Reads the sample from the US entry whatever country the user has chosen, so the message
        // describes US postal codes. If samples were '12345', the text would end in 'met het
        // formaat: 12345'. Changing the shared data changes this message too.
        zipCode: () => `Voer een geldige postcode in met het formaat: ${COUNTRY_ZIP_REGEX_DATA.US.samples}`,
    },
    hasBeenThrottledError:
        'Er is een fout opgetreden bij het toevoegen van uw bankrekening. Wacht een paar minuten en probeer het opnieuw.',
    // The workspaceRoute goes unchanged into the href, so the caller must pass a complete link
    // target. USD is written into the sentence twice, as the currency that is expected and as the
    // one to set; both places must agree if it changes.
    hasCurrencyError: ({workspaceRoute}) =>
        `Oeps! Uw werkruimte lijkt op een andere valuta dan USD te staan. Ga naar <a href="${workspaceRoute}">uw werkruimte-instellingen</a>, stel USD in en probeer het opnieuw.`,
    // Shown to someone whose primary login is a phone number: the link leads to the place where an
    // email can become the primary login. The last sentence explains that the phone number can
    // stay on as a secondary login.
    hasPhoneLoginError: ({contactMethodRoute}) =>
        `Wil je een bankrekening koppelen, <a href="${contactMethodRoute}">voeg een e-mail toe als je primaire login</a> en probeer het opnieuw. Je telefoonnummer kun je als secundaire login toevoegen.`,
    letsDoubleCheck: 'Laten we controleren of alles klopt.',
    manuallyAdd: 'Wat zijn de gegevens van uw zakelijke bankrekening?',
    plaidBodyCopy: 'Maak het uw werknemers makkelijker om zakelijke uitgaven te betalen en terugbetaald te krijgen.',
    routingNumber: 'Routingsnummer',
    thisBankAccount: 'Deze bankrekening wordt gebruikt voor zakelijke betalingen in uw werkruimte',
    toGetStarted:
        'Voeg een bankrekening toe om op één plek onkosten te vergoeden, Tallivo-kaarten uit te geven, facturen te innen en rekeningen te betalen.',
    yourDataIsSecure: 'Uw gegevens zijn veilig',
} satisfies TranslationTable['bankAccount'];
