import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: "Los geht's!",
    features: {
        chat: 'Chatte direkt in jeder Ausgabe, um Fragen schnell zu klären',
        search: 'Leistungsfähigere Suche auf Smartphone, Web und Desktop',
        valetor: 'Integrierte Valetor-KI zur Automatisierung Ihrer Ausgaben',
    },
    helpText: '2-Minuten-Demo ausprobieren',
    subtitle:
        'Hier findest du alles, was du an der klassischen Version schätzt, und viele Neuerungen, die dir das Leben noch leichter machen:',
    title: 'Willkommen bei New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
