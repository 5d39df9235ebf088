/*
 * Supplies the Dutch texts for managing distance rates in a workspace. Plain labels are strings,
 * while texts that differ between one rate and several are functions returning both forms. The
 * satisfies check turns a missing or misspelt key into a compile error.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Tarief toevoegen',
    // Hands back both forms and leaves the choice by count to the caller. Neither form takes or
    // prints the number, so both can be plain strings.
    areYouSureDelete: () => ({
        one: 'Weet je zeker dat je dit tarief wilt verwijderen?',
        other: 'Weet je zeker dat je deze tarieven wilt verwijderen?',
    }),
    centrallyManage: 'Beheer tarieven centraal, reken in mijlen of kilometers en stel een standaardcategorie in.',
    deleteDistanceRate: 'Afstandstarief verwijderen',
    deleteRates: () => ({one: 'Verwijder tarief', other: 'Tarieven verwijderen'}),
    disableRates: () => ({one: 'Tarief uitschakelen', other: 'Tarieven uitschakelen'}),
    distance: 'Afstand',
    enableRate: 'Tarief inschakelen',
    enableRates: () => ({one: 'Tarief inschakelen', other: 'Tarieven inschakelen'}),
    errors: {
        existingRateName: 'Er bestaat al een afstandstarief met deze naam',
        rateNameRequired: 'Tariefnaam is verplicht',
    },
    findRate: 'Tarief zoeken',
    oopsNotSoFast: 'Oeps! Niet zo snel...',
    rate: 'Tarief',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Voor deze functie moeten belastingen in de werkruimte zijn ingeschakeld. Ga daarvoor naar <a href="#">Meer functies</a>.</muted-text>',
    trackTax: 'Belasting bijhouden',
    unit: 'Eenheid',
    workspaceNeeds: 'Een werkruimte heeft ten minste één ingeschakeld afstandstarief nodig.',
} satisfies TranslationTable['workspace']['distanceRates'];
