/*
 * Polish texts for the company details form: legal name, type, website, tax number, industry code
 * and registration data. The labels for company types are nested in their own object.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * confirmCompanyIsNot stops at "na" and listOfRestrictedBusinesses begins with the locative
 * "liście", so the two read as one sentence and must be reworded together. In incorporationTypes
 * only the labels are translated; the upper-case keys are identifiers and must stay as they are.
 */
export const companyStep = {
    companyType: 'Rodzaj firmy',
    companyWebsite: 'Strona internetowa firmy',
    confirmCompanyIsNot: 'Potwierdzam, że ta firma nie znajduje się na',
    headerTitle: 'Informacje o firmie',
    incorporationDate: 'Data rejestracji',
    incorporationDatePlaceholder: 'Data rozpoczęcia (rrrr-mm-dd)',
    incorporationState: 'Stan rejestracji',
    incorporationTypes: {
        COOPERATIVE: 'Spółdzielnia',
        CORPORATION: 'Spółka kapitałowa',
        LLC: 'LLC',
        OTHER: 'Inne',
        PARTNERSHIP: 'Spółka osobowa',
        SOLE_PROPRIETORSHIP: 'Jednoosobowa działalność gospodarcza',
    },
    industryClassification: 'Do jakiej branży należy firma?',
    industryClassificationCode: 'Kod klasyfikacji działalności',
    industryClassificationCodePlaceholder: 'Wyszukaj kod klasyfikacji działalności',
    legalBusinessName: 'Pełna nazwa firmy',
    listOfRestrictedBusinesses: 'liście działalności objętych ograniczeniami',
    subtitle: 'Prawie gotowe! Ze względów bezpieczeństwa musimy potwierdzić kilka informacji:',
    taxIDNumber: 'Numer identyfikacji podatkowej',
    taxIDNumberPlaceholder: '9 cyfr',
} satisfies TranslationTable['companyStep'];
