/*
 * Fixed German texts for the state in which a user has no workspace yet, including the pitch and
 * the call to action.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys are checked against the table type, so `trackAndDaruzuz` can't be renamed here alone.
 */
export const emptyWorkspace = {
    createAWorkspaceCTA: 'Loslegen',
    description:
        'Räume eignen sich gut, um sich mit mehreren Personen auszutauschen. Erstellen Sie einen Arbeitsbereich oder treten Sie einem bei, um zusammenzuarbeiten',
    features: {
        companyCards: 'Firmenkarten verwalten',
        reimbursements: 'Mitarbeitern Auslagen erstatten',
        trackAndDaruzuz: 'Belege verfolgen und sammeln',
    },
    notFound: 'Kein Arbeitsbereich gefunden',
    subtitle: 'Belege verfolgen, Ausgaben erstatten, Reisen verwalten, Rechnungen senden und mehr.',
    title: 'Sie haben keine Arbeitsbereiche',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
