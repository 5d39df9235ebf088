/*
 * Collects the English text for per diem rates: listing, editing, deleting and importing them.
 * Delete texts return a singular and a plural form for the caller to choose from, and the edit
 * subtitles warn that a change reaches beyond the rate being edited.
 */
import CONST from '@src/constants/CONST';

export const perDiem = {
    amount: 'Amount',
    // Both forms come back together under one and other; no count is passed in, so the choice
    // happens at the call site.
    areYouSureDelete: () => ({one: 'Are you sure you want to delete this rate?', other: 'Are you sure you want to delete these rates?'}),
    deletePerDiemRate: 'Delete per diem rate',
    deleteRates: () => ({one: 'Delete rate', other: 'Delete rates'}),
    // Naming the destination shows how far the edit reaches: 'Paris' gives "... change it for all
    // Paris per diem subrates."
    editCurrencySubtitle: ({destination}: {destination: string}) =>
        `Updating this currency will change it for all ${destination} per diem subrates.`,
    editDestinationSubtitle: ({destination}: {destination: string}) =>
        `Updating this destination will change it for all ${destination} per diem subrates.`,
    editPerDiemRate: 'Edit per diem rate',
    editPerDiemRates: 'Edit per diem rates',
    emptyList: {
        subtitle: 'Set per diem rates to control daily employee spend. Import rates from a spreadsheet to get started.',
        title: 'Per diem',
    },
    findPerDiemRate: 'Find per diem rate',
    importPerDiemRates: 'Import per diem rates',
    // Contains HTML-style tags, unlike the plain strings around it, so it needs a renderer that
    // handles them; shown as plain text, the tags would be visible. The link is read from CONST on
    // each call.
    subtitle: () =>
        `<muted-text>Set per diem rates to control daily employee spend. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Learn more</a>.</muted-text>`,
};
