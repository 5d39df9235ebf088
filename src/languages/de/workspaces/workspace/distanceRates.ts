import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Rate hinzufügen',
    areYouSureDelete: () => ({one: 'Möchten Sie diesen Satz wirklich löschen?', other: 'Möchten Sie diese Tarife wirklich löschen?'}),
    centrallyManage: 'Verwalten Sie zentral die Tarife, verfolgen Sie in Meilen oder Kilometern und legen Sie eine Standardkategorie fest.',
    deleteDistanceRate: 'Entfernen Sie den Distanzsatz',
    deleteRates: () => ({one: 'Löschrate', other: 'Raten löschen'}),
    disableRates: () => ({one: 'Rate deaktivieren', other: 'Raten deaktivieren'}),
    distance: 'Entfernung',
    enableRate: 'Rate aktivieren',
    enableRates: () => ({one: 'Rate aktivieren', other: 'Raten aktivieren'}),
    errors: {
        existingRateName: 'Ein Entfernungsrate mit diesem Namen existiert bereits.',
        rateNameRequired: 'Ratenname ist erforderlich',
    },
    findRate: 'Rate finden',
    oopsNotSoFast: 'Hoppla! Nicht so schnell...',
    rate: 'Bewerten',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Steuern müssen im Arbeitsbereich aktiviert sein, um diese Funktion zu nutzen. Gehen Sie zu <a href="#">Mehr Funktionen</a> um diese Änderung vorzunehmen.</muted-text>',
    trackTax: 'Steuern verfolgen',
    unit: 'Einheit',
    workspaceNeeds: 'Ein Arbeitsbereich benötigt mindestens einen aktivierten Distanzsatz.',
} satisfies TranslationTable['workspace']['distanceRates'];
