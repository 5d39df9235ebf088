/*
 * Maps each pronoun choice to its Japanese display text. He, she and they are written as subject,
 * object and possessive forms, and the combined keys join two such sets. Sets such as Xe / Xem /
 * Xyr stay in Latin letters.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: '名前で呼んでください',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: '彼 / 彼を / 彼の',
    heHimHisTheyThemTheirs: '彼 / 彼を / 彼の / その人 / その人を / その人の',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: '彼女 / 彼女を / 彼女の',
    sheHerHersTheyThemTheirs: '彼女 / 彼女を / 彼女の / その人 / その人を / その人の',
    theyThemTheirs: 'その人 / その人を / その人の',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
