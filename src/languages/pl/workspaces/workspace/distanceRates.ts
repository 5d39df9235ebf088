/*
 * Holds the Polish texts for managing distance rates: adding, finding, enabling, disabling and
 * deleting them, with validation errors and the tax notice. Texts that depend on how many rates
 * are selected return an object with one and other forms, and the caller's plural handling chooses
 * between them.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Dodaj stawkę',
    // Neither form prints the number, so both are fixed strings: one selected rate gives "tę
    // stawkę", several give "te stawki".
    areYouSureDelete: () => ({one: 'Czy na pewno chcesz usunąć tę stawkę?', other: 'Czy na pewno chcesz usunąć te stawki?'}),
    centrallyManage: 'Zarządzaj stawkami centralnie, licz w milach lub kilometrach i ustaw domyślną kategorię.',
    deleteDistanceRate: 'Usuń stawkę za odległość',
    // Must agree in number with the question from areYouSureDelete when both appear together.
    deleteRates: () => ({one: 'Usuń stawkę', other: 'Usuń stawki'}),
    disableRates: () => ({one: 'Wyłącz stawkę', other: 'Wyłącz stawki'}),
    distance: 'Dystans',
    enableRate: 'Włącz stawkę',
    // The plural-aware counterpart of enableRate, for actions on a selection.
    enableRates: () => ({one: 'Włącz stawkę', other: 'Włącz stawki'}),
    errors: {
        existingRateName: 'Stawka za odległość o tej nazwie już istnieje',
        rateNameRequired: 'Nazwa stawki jest wymagana',
    },
    findRate: 'Znajdź stawkę',
    oopsNotSoFast: 'Ups! Nie tak szybko...',
    rate: 'Stawka',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Aby użyć tej funkcji, trzeba włączyć podatki w przestrzeni roboczej. Zrobisz to w sekcji <a href="#">Więcej funkcji</a>.</muted-text>',
    trackTax: 'Śledź podatek',
    unit: 'Jednostka',
    workspaceNeeds: 'Przestrzeń robocza musi mieć co najmniej jedną włączoną stawkę za odległość.',
} satisfies TranslationTable['workspace']['distanceRates'];
