/*
 * Italian texts for the company information step: legal name, type, tax number, incorporation
 * details and industry code, with placeholders that show the expected input.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * confirmCompanyIsNot ends in "questo" and listOfRestrictedBusinesses starts with "elenco", so
 * they read as one sentence when joined; keep their gender and number in agreement. The
 * incorporationTypes keys are codes and stay untranslated. The date placeholder puts the year
 * first, as in 2020-03-15.
 */
export const companyStep = {
    companyType: 'Tipo di società',
    companyWebsite: "Sito web dell'azienda",
    confirmCompanyIsNot: 'Confermo che questa azienda non figura in questo',
    headerTitle: "Informazioni sull'azienda",
    incorporationDate: 'Data di costituzione',
    incorporationDatePlaceholder: 'Data di inizio (aaaa-mm-gg)',
    incorporationState: 'Stato di costituzione',
    incorporationTypes: {
        COOPERATIVE: 'Cooperativa',
        CORPORATION: 'Società di capitali',
        LLC: 'LLC',
        OTHER: 'Altro',
        PARTNERSHIP: 'Società di persone',
        SOLE_PROPRIETORSHIP: 'Ditta individuale',
    },
    industryClassification: "In quale settore è classificata l'azienda?",
    industryClassificationCode: 'Codice di classificazione del settore',
    industryClassificationCodePlaceholder: 'Cerca il codice di classificazione del settore',
    legalBusinessName: 'Ragione sociale',
    listOfRestrictedBusinesses: 'elenco delle attività commerciali soggette a restrizioni',
    subtitle: 'Ci siamo quasi! Per motivi di sicurezza dobbiamo confermare alcuni dati:',
    taxIDNumber: 'Numero di identificazione fiscale',
    taxIDNumberPlaceholder: '9 cifre',
} satisfies TranslationTable['companyStep'];
