/*
 * Labels for the pronoun choices. The he, she and they sets and callMeByMyName are in Chinese; the
 * other sets keep their Latin spelling. The slashes separate the forms within a choice.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: '叫我我的名字',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: '他/他/他的',
    heHimHisTheyThemTheirs: '他 / 他 / 他的 / 他们 / 他们 / 他们的',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: '她/她/她的',
    sheHerHersTheyThemTheirs: '她 / 她 / 她的 / 他们 / 他们 / 他们的',
    theyThemTheirs: '他们/他们/他们的',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
