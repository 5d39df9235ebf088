/*
 * Contains the Dutch texts shown to someone who has no workspace yet: a title, a short pitch with
 * a nested list of features, and the label that starts creating one.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: 'Aan de slag',
    description:
        'Kamers zijn ideaal om met meerdere mensen te overleggen en samen te werken. Maak daarvoor een werkruimte of word er lid van',
    features: {
        companyCards: 'Bedrijfskaarten beheren',
        reimbursements: 'Werknemers terugbetalen',
        trackAndDaruzuz: 'Bonnen bijhouden en verzamelen',
    },
    notFound: 'Geen werkruimte gevonden',
    subtitle: 'Houd bonnen bij, vergoed uitgaven, beheer reizen, verstuur facturen en meer.',
    title: 'Je hebt nog geen werkruimtes',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
