/*
 * Provides the Dutch labels, hints and company types for the business details step. The
 * confirmation about restricted businesses is split over two entries, so its second half can be
 * shown separately, for instance as a link.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Under incorporationTypes the uppercase keys are codes and must stay as they are; their values
 * are the labels to translate. confirmCompanyIsNot breaks off after 'op de', and
 * listOfRestrictedBusinesses supplies the noun.
 */
export const companyStep = {
    companyType: 'Bedrijfstype',
    companyWebsite: 'Bedrijfswebsite',
    confirmCompanyIsNot: 'Ik bevestig dat dit bedrijf niet op de',
    headerTitle: 'Bedrijfsgegevens',
    incorporationDate: 'Oprichtingsdatum',
    incorporationDatePlaceholder: 'Startdatum (jjjj-mm-dd)',
    incorporationState: 'Oprichtingsstaat',
    incorporationTypes: {
        COOPERATIVE: 'Coöperatie',
        CORPORATION: 'Kapitaalvennootschap',
        LLC: 'LLC',
        OTHER: 'Andere',
        PARTNERSHIP: 'Personenvennootschap',
        SOLE_PROPRIETORSHIP: 'Eenmanszaak',
    },
    industryClassification: 'Onder welke bedrijfstak valt het bedrijf?',
    industryClassificationCode: 'Industrieclassificatiecode',
    industryClassificationCodePlaceholder: 'Industrieclassificatiecode zoeken',
    legalBusinessName: 'Juridische bedrijfsnaam',
    listOfRestrictedBusinesses: 'lijst van beperkte bedrijven',
    subtitle: 'Bijna klaar! Voor de veiligheid moeten we enkele gegevens bevestigen:',
    taxIDNumber: 'Belastingnummer',
    taxIDNumberPlaceholder: '9 cijfers',
} satisfies TranslationTable['companyStep'];
