/*
 * Holds the Dutch welcome texts for people arriving from the classic version: title, subtitle,
 * feature list, help line and button.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys under `features` identify the entries, so translate only their values.
 */
export const migratedUserWelcomeModal = {
    confirmText: 'Aan de slag!',
    features: {
        chat: 'Chat bij elke uitgave om vragen snel op te lossen',
        search: 'Krachtiger zoeken op mobiel, web en desktop',
        valetor: 'Ingebouwde Valetor-AI die je uitgaven helpt automatiseren',
    },
    helpText: 'Probeer de demo van 2 min.',
    subtitle: 'Alles wat je waardeert aan onze klassieke versie, met een hele reeks verbeteringen die je leven nog makkelijker maken:',
    title: 'Welkom bij New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
