/*
 * Supplies the French wording for the company details step: legal form, incorporation, industry
 * code, tax number and a confirmation about restricted businesses. The incorporationTypes map
 * turns legal form codes into display names.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The confirmation is split in two: confirmCompanyIsNot ends on 'la' and
 * listOfRestrictedBusinesses completes it. Neither holds a space at the join, so one is needed
 * between them. The upper-case keys are lookup codes; translate only their values.
 */
export const companyStep = {
    companyType: "Type d'entreprise",
    companyWebsite: "Site web de l'entreprise",
    confirmCompanyIsNot: "Je confirme que cette entreprise n'est pas sur la",
    headerTitle: "Informations sur l'entreprise",
    incorporationDate: 'Date de constitution',
    incorporationDatePlaceholder: 'Date de début (aaaa-mm-jj)',
    incorporationState: 'État de constitution',
    incorporationTypes: {
        COOPERATIVE: 'Coopérative',
        CORPORATION: 'Société par actions',
        LLC: 'LLC',
        OTHER: 'Autre',
        PARTNERSHIP: 'Société de personnes',
        SOLE_PROPRIETORSHIP: 'Entreprise individuelle',
    },
    industryClassification: "Dans quel secteur d'activité l'entreprise est-elle classée ?",
    industryClassificationCode: 'Code de classification industrielle',
    industryClassificationCodePlaceholder: 'Rechercher un code de classification industrielle',
    legalBusinessName: 'Nom commercial légal',
    listOfRestrictedBusinesses: 'liste des entreprises restreintes',
    subtitle: 'Presque terminé ! Pour des raisons de sécurité, nous devons confirmer certaines informations :',
    taxIDNumber: "Numéro d'identification fiscale",
    taxIDNumberPlaceholder: '9 chiffres',
} satisfies TranslationTable['companyStep'];
