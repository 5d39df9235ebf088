import type {TranslationTable} from '@src/languages/types';

export const globalReimbursements = {
    enable: 'Weltweite Erstattungen aktivieren',
    enabled: 'Weltweite Erstattungen aktiviert!',
    enabledDescription: 'Von diesem Bankkonto können jetzt auch Mitarbeiter in anderen Ländern Erstattungen erhalten.',
} satisfies TranslationTable['globalReimbursements'];
