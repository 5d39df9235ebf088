import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: 'Zadzwoń do mnie po imieniu',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'On / Jego / Jemu',
    heHimHisTheyThemTheirs: 'On / Jego / Jego / Oni / Ich / Ich',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Ona / Jej / Jej',
    sheHerHersTheyThemTheirs: 'Ona / Jej / Jej / Oni / Ich / Ich',
    theyThemTheirs: 'Oni / Ich / Ich',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
