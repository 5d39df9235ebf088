/*
 * Provides the Spanish display text for each pronoun option. Keys follow the English forms, but
 * the text may be shorter: heHimHis shows "Él", while sets such as xeXemXyr keep their original
 * forms.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: 'Llámame por mi nombre',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Él',
    heHimHisTheyThemTheirs: 'Él / Ellos',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Ella',
    sheHerHersTheyThemTheirs: 'Ella / Ellos',
    theyThemTheirs: 'Ellos',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
