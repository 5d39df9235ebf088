import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccountPage = {
    alreadyAdded: 'Dieses Konto wurde bereits hinzugefügt.',
    chooseAccountLabel: 'Konto',
    enterPassword: 'Tallivo-Passwort eingeben',
    successMessage: 'Glückwunsch, Ihr Bankkonto ist eingerichtet und kann Erstattungen empfangen.',
    successTitle: 'Persönliches Bankkonto hinzugefügt!',
} satisfies TranslationTable['addPersonalBankAccountPage'];
