/*
 * Supplies the German texts for managing a workspace's distance rates: labels, prompts and error
 * messages. Nothing is computed here; entries whose wording depends on number are functions that
 * return a `one` and an `other` form. The `satisfies` clause checks the object against the shared
 * table type at compile time while keeping its own inferred type.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Satz hinzufügen',
    // Each form is a complete sentence because article and noun change together in German ('diesen
    // Satz', 'diese Sätze'), so no ending could simply be appended.
    areYouSureDelete: () => ({one: 'Möchten Sie diesen Satz wirklich löschen?', other: 'Möchten Sie diese Sätze wirklich löschen?'}),
    centrallyManage: 'Verwalten Sie zentral die Sätze, verfolgen Sie in Meilen oder Kilometern und legen Sie eine Standardkategorie fest.',
    deleteDistanceRate: 'Distanzsatz löschen',
    deleteRates: () => ({one: 'Satz löschen', other: 'Sätze löschen'}),
    disableRates: () => ({one: 'Satz deaktivieren', other: 'Sätze deaktivieren'}),
    distance: 'Entfernung',
    enableRate: 'Satz aktivieren',
    enableRates: () => ({one: 'Satz aktivieren', other: 'Sätze aktivieren'}),
    errors: {
        existingRateName: 'Ein Distanzsatz mit diesem Namen existiert bereits.',
        rateNameRequired: 'Der Name des Satzes ist erforderlich',
    },
    findRate: 'Satz finden',
    oopsNotSoFast: 'Hoppla! Nicht so schnell...',
    rate: 'Satz',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Steuern müssen im Arbeitsbereich aktiviert sein, um diese Funktion zu nutzen. Gehen Sie zu <a href="#">Mehr Funktionen</a> um diese Änderung vorzunehmen.</muted-text>',
    trackTax: 'Steuern verfolgen',
    unit: 'Einheit',
    workspaceNeeds: 'Ein Arbeitsbereich benötigt mindestens einen aktivierten Distanzsatz.',
} satisfies TranslationTable['workspace']['distanceRates'];
