import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: 'Endsaldo',
    funded: ({name}) => `Eingezogen von ${name}`,
    noMovements: 'In diesem Monat gab es keine Ein- oder Ausgänge.',
    openingBalance: 'Anfangssaldo',
    paid: ({name}) => `Gezahlt an ${name}`,
    received: ({name}) => `Erhalten von ${name}`,
    title: 'Kontoauszug',
    transferred: ({name}) => `Überwiesen auf ${name}`,
} satisfies TranslationTable['statementPage'];
