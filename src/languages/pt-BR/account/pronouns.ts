/*
 * Maps pronoun keys to the labels a user can choose from. Sets with a common Portuguese form are
 * translated, such as "Ela / Dela / Delas", while others, such as "Xe / Xem / Xyr", keep their
 * original words. The keys identify the choice, so only the labels vary by language.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: 'Chame-me pelo meu nome',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Ele / Dele / Seu',
    heHimHisTheyThemTheirs: 'Ele / Dele / Eles / Deles',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Ela / Dela / Delas',
    sheHerHersTheyThemTheirs: 'Ela / Delas / Eles / Deles',
    theyThemTheirs: 'Eles / Deles / Deles',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
