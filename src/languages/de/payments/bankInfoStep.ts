import type {TranslationTable} from '@src/languages/types';

export const bankInfoStep = {
    accountHolderNameDescription: 'Vollständiger Name der unterschriftsberechtigten Person',
    accountNumber: 'Kontonummer',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    thisBankAccount: 'Dieses Bankkonto wird für geschäftliche Zahlungen in Ihrem Arbeitsbereich verwendet',
    whatAreYour: 'Was sind Ihre Geschäftskontodaten?',
} satisfies TranslationTable['bankInfoStep'];
