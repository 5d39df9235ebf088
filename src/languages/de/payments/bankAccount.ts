import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';
import type {TranslationTable} from '@src/languages/types';

export const bankAccount = {
    accountEnding: 'Konto endet mit',
    accountNumber: 'Kontonummer',
    addBankAccount: 'Bankkonto hinzufügen',
    bankInfo: 'Bankinformationen',
    checkHelpLine: 'Ihre Bankleitzahl und Kontonummer finden Sie auf einem Scheck des Kontos.',
    chooseAnAccount: 'Konto auswählen',
    chooseAnAccountBelow: 'Wählen Sie unten ein Konto aus',
    confirmBankInfo: 'Bankdaten bestätigen',
    connectManually: 'Manuell verbinden',
    connectOnlineWithPlaid: 'Melden Sie sich bei Ihrer Bank an',
    desktopConnection:
        'Hinweis: Um sich mit Chase, Wells Fargo, Capital One oder Bank of America zu verbinden, klicken Sie bitte hier und schließen Sie den Vorgang im Browser ab.',
    error: {
        accountNumber: 'Bitte geben Sie eine gültige Kontonummer ein',
        address: 'Bitte geben Sie eine gültige Adresse ein',
        addressCity: 'Bitte geben Sie einen gültigen Ort ein',
        addressState: 'Bitte wählen Sie einen gültigen Bundesstaat aus',
        addressStreet: 'Bitte geben Sie eine gültige Straße und Hausnummer ein',
        age: 'Das Mindestalter beträgt 18 Jahre',
        companyName: 'Bitte geben Sie einen gültigen Firmennamen ein',
        companyType: 'Bitte wählen Sie eine gültige Unternehmensform aus',
        deletePaymentBankAccount:
            'Dieses Bankkonto kann nicht gelöscht werden, da es für Tallivo Card-Zahlungen verwendet wird. Wenn Sie es dennoch löschen möchten, wenden Sie sich bitte an Valetor.',
        dob: 'Bitte wählen Sie ein gültiges Geburtsdatum aus',
        email: 'Bitte geben Sie eine gültige E-Mail-Adresse ein',
        firstName: 'Bitte geben Sie einen gültigen Vornamen ein',
        fullName: 'Bitte geben Sie einen gültigen vollständigen Namen ein',
        incorporationDateFuture: 'Das Gründungsdatum darf nicht in der Zukunft liegen',
        incorporationState: 'Bitte wählen Sie einen gültigen Bundesstaat aus',
        industryCode: 'Bitte geben Sie einen gültigen sechsstelligen Branchenschlüssel ein',
        lastName: 'Bitte geben Sie einen gültigen Nachnamen ein',
        noBankAccountAvailable: 'Leider ist kein Bankkonto verfügbar',
        noBankAccountSelected: 'Bitte wählen Sie ein Konto aus',
        noDefaultDepositAccountOrDebitCardAvailable: 'Bitte fügen Sie ein Standardkonto für Gutschriften oder eine Debitkarte hinzu',
        ownershipPercentage: 'Bitte geben Sie einen gültigen Prozentsatz ein',
        phoneNumber: 'Bitte geben Sie eine gültige Telefonnummer ein',
        restrictedBusiness: 'Bitte bestätigen Sie, dass das Unternehmen nicht auf der Liste der eingeschränkten Unternehmen steht',
        routingAndAccountNumberCannotBeSame: 'Routing-Nummer und Kontonummer dürfen nicht gleich sein',
        routingNumber: 'Bitte geben Sie eine gültige Bankleitzahl ein',
        ssnLast4: 'Bitte geben Sie die letzten 4 Ziffern der SSN korrekt ein',
        taxID: 'Bitte geben Sie eine gültige Steueridentifikationsnummer ein',
        tooManyAttempts:
            'Wegen zu vieler Anmeldeversuche wurde diese Option für 24 Stunden deaktiviert. Bitte versuchen Sie es später erneut oder geben Sie die Daten manuell ein.',
        validationAmounts:
            'Die eingegebenen Prüfbeträge sind falsch. Bitte sehen Sie auf Ihrem Kontoauszug nach und versuchen Sie es erneut.',
        website: 'Bitte geben Sie eine gültige Website ein',
        youNeedToSelectAnOption: 'Bitte wählen Sie eine Option aus, um fortzufahren',
        zipCode: () => `Bitte geben Sie eine gültige Postleitzahl im Format ein: ${COUNTRY_ZIP_REGEX_DATA.US.samples}`,
    },
    hasBeenThrottledError:
        'Beim Hinzufügen Ihres Bankkontos ist ein Fehler aufgetreten. Bitte warten Sie ein paar Minuten und versuchen Sie es erneut.',
    hasCurrencyError: ({workspaceRoute}) =>
        `Ups! Es scheint, dass die Währung Ihres Arbeitsbereichs auf eine andere Währung als USD eingestellt ist. Um fortzufahren, öffnen Sie bitte die <a href="${workspaceRoute}">Einstellungen Ihres Arbeitsbereichs</a>, stellen Sie USD ein und versuchen Sie es erneut.`,
    hasPhoneLoginError: ({contactMethodRoute}) =>
        `Um ein Bankkonto zu verbinden, <a href="${contactMethodRoute}">fügen Sie bitte eine E-Mail-Adresse als primären Login hinzu</a> und versuchen Sie es erneut. Sie können Ihre Telefonnummer als sekundären Login hinzufügen.`,
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    manuallyAdd: 'Wie lauten die Daten Ihres Geschäftskontos?',
    plaidBodyCopy: 'Machen Sie es Ihren Mitarbeitern leichter, Firmenausgaben zu bezahlen und erstattet zu bekommen.',
    routingNumber: 'Routing-Nummer',
    thisBankAccount: 'Dieses Bankkonto wird für geschäftliche Zahlungen in Ihrem Arbeitsbereich verwendet',
    toGetStarted:
        'Fügen Sie ein Bankkonto hinzu, um an einem Ort Ausgaben zu erstatten, Tallivo-Karten auszustellen, Rechnungsbeträge einzuziehen und Rechnungen zu bezahlen.',
    yourDataIsSecure: 'Ihre Daten sind sicher',
} satisfies TranslationTable['bankAccount'];
