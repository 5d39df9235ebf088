/*
 * Maps each pronoun option to the label a French-speaking user sees, with the forms separated by
 * slashes. Some sets are translated and others keep their original forms. Keys identify the
 * options, so rewording a label leaves the key unchanged.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronouns = {
    callMeByMyName: 'Appelle-moi par mon nom',
    coCos: 'Co / Cos',
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Il / Lui / Son',
    heHimHisTheyThemTheirs: 'Il / Lui / Son / Ils / Eux / Leurs',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Par / Pers',
    sheHerHers: 'Elle / Elle / Sa',
    sheHerHersTheyThemTheirs: 'Elle / Elle / Sienne / Iel / Iel / Leur',
    theyThemTheirs: 'Ils / Elles / Leurs',
    thonThons: 'Thon / Thons',
    veVerVis: 'Aller / Voir / Vue',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
