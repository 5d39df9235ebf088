import type {TranslationTable} from '@src/languages/types';

export const companyStep = {
    companyType: 'Unternehmensform',
    companyWebsite: 'Unternehmenswebsite',
    confirmCompanyIsNot: 'Ich bestätige, dass dieses Unternehmen nicht auf der',
    headerTitle: 'Unternehmensinformationen',
    incorporationDate: 'Gründungsdatum',
    incorporationDatePlaceholder: 'Startdatum (JJJJ-MM-TT)',
    incorporationState: 'Gründungsstaat',
    incorporationTypes: {
        COOPERATIVE: 'Genossenschaft',
        CORPORATION: 'Kapitalgesellschaft',
        LLC: 'LLC',
        OTHER: 'Andere',
        PARTNERSHIP: 'Personengesellschaft',
        SOLE_PROPRIETORSHIP: 'Einzelunternehmen',
    },
    industryClassification: 'Welcher Branche ist das Unternehmen zugeordnet?',
    industryClassificationCode: 'Branchenschlüssel',
    industryClassificationCodePlaceholder: 'Branchenschlüssel suchen',
    legalBusinessName: 'Eingetragener Firmenname',
    listOfRestrictedBusinesses: 'Liste der eingeschränkten Unternehmen',
    subtitle: 'Fast fertig! Aus Sicherheitsgründen müssen wir einige Angaben bestätigen:',
    taxIDNumber: 'Steuernummer',
    taxIDNumberPlaceholder: '9 Ziffern',
} satisfies TranslationTable['companyStep'];
