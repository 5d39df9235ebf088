/*
 * Provides the Italian labels, errors and confirmations for managing distance rates, with singular
 * and plural forms wherever an action can cover several rates.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Aggiungi tariffa',
    // Returns both plural forms and leaves the choice to the caller's plural handling. Neither
    // form mentions the number, so they are plain strings rather than functions of a count.
    areYouSureDelete: () => ({
        one: 'Sei sicuro di voler eliminare questa tariffa?',
        other: 'Sei sicuro di voler eliminare queste tariffe?',
    }),
    centrallyManage: 'Gestisci le tariffe in un unico posto, misura in miglia o chilometri e imposta una categoria predefinita.',
    deleteDistanceRate: 'Elimina tariffa di distanza',
    deleteRates: () => ({one: 'Elimina tariffa', other: 'Elimina tariffe'}),
    disableRates: () => ({one: 'Disabilita tariffa', other: 'Disabilita tariffe'}),
    distance: 'Distanza',
    enableRate: 'Abilita tariffa',
    // The singular form repeats the fixed enableRate label, so the two should be changed together
    // to keep the wording consistent.
    enableRates: () => ({one: 'Abilita tariffa', other: 'Abilita tariffe'}),
    errors: {
        existingRateName: 'Esiste già una tariffa di distanza con questo nome',
        rateNameRequired: 'Il nome della tariffa è obbligatorio',
    },
    findRate: 'Cerca tariffa',
    oopsNotSoFast: 'Ops! Non così in fretta...',
    rate: 'Tariffa',
    status: 'Stato',
    taxFeatureNotEnabledMessage:
        '<muted-text>Le tasse devono essere abilitate nello spazio di lavoro per utilizzare questa funzione. Vai su <a href="#">Più funzionalità</a> per apportare quella modifica. </muted-text>',
    trackTax: 'Traccia le tasse',
    unit: 'Unità',
    workspaceNeeds: 'Uno spazio di lavoro deve avere almeno una tariffa di distanza abilitata.',
} satisfies TranslationTable['workspace']['distanceRates'];
