/*
 * Dutch names for the pronoun choices, looked up by key.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Common sets such as heHimHis are translated, while sets such as xeXemXyr keep their own forms.
 * The keys identify the choices, so change the wording here without renaming them.
 */
export const pronouns = {
    callMeByMyName: 'Noem me bij mijn naam',
    coCos: "Co / Co's",
    eEyEmEir: 'E / Ey / Em / Eir',
    faeFaer: 'Fae / Faer',
    heHimHis: 'Hij / Hem / Zijn',
    heHimHisTheyThemTheirs: 'Hij / Hem / Zijn / Zij / Hen / Hun',
    merMers: 'Mer / Mers',
    neNirNirs: 'Ne / Nir / Nirs',
    neeNerNers: 'Nee / Ner / Ners',
    perPers: 'Per / Pers',
    sheHerHers: 'Zij / Haar / Hare',
    sheHerHersTheyThemTheirs: 'Zij / Haar / Haar / Zij / Hen / Hun',
    theyThemTheirs: 'Zij / Hen / Hun',
    thonThons: 'Thon / Thons',
    veVerVis: 'Ve / Ver / Vis',
    viVir: 'Vi / Vir',
    xeXemXyr: 'Xe / Xem / Xyr',
    zeHirHirs: 'Ze / Hir',
    zeZieZirHir: 'Ze / Zie / Zir / Hir',
} satisfies TranslationTable['pronouns'];
