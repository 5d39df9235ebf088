/*
 * German display names for the pronoun options, found by key. The keys keep the English forms,
 * while the values are translated only in part: heHimHis becomes "Er / Ihn / Sein", but
 * theyThemTheirs stays "They / Them / Theirs".
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: 'Nenne mich bei meinem Namen',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Er / Ihn / Sein',
    heHimHisTheyThemTheirs: 'Er / Ihn / Sein / Sie / Ihnen / Ihr',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Sie / Ihr / Ihre',
    sheHerHersTheyThemTheirs: 'Sie / Ihr / Ihre / Sie / Ihnen / Ihre',
    theyThemTheirs: 'They / Them / Theirs',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
