/*
 * Maps pronoun sets to the Italian text shown for each. Some sets use Italian words, while others,
 * such as "Fae / Faer", keep their original forms.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Only the values are for display; the keys have to stay as the table type names them.
 */
export const pronouns = {
    callMeByMyName: 'Chiamami per nome',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Lui / Lui / Suo',
    heHimHisTheyThemTheirs: 'Lui / Lui / Suo / Loro / Loro / Loro',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Lei / Lei / Suoi',
    sheHerHersTheyThemTheirs: 'Lei / Lei / Suo / Loro / Loro / Loro',
    theyThemTheirs: 'Loro / Loro / Loro',
    thonThons: 'Thon / Thons',
    veVerVis: 'Vai / Vedi / Visibilità',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
