/*
 * Provides the Brazilian Portuguese labels, hints and legal-form names for collecting company
 * details.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The uppercase keys under incorporationTypes are codes, so translate only their values.
 * confirmCompanyIsNot stops after "não está na" and needs listOfRestrictedBusinesses to complete
 * the sentence, which is why the latter starts in lower case. The date placeholder spells out
 * year-month-day order, as in 2020-03-15.
 */
export const companyStep = {
    companyType: 'Tipo de empresa',
    companyWebsite: 'Site da empresa',
    confirmCompanyIsNot: 'Confirmo que esta empresa não está na',
    headerTitle: 'Informações da empresa',
    incorporationDate: 'Data de constituição',
    incorporationDatePlaceholder: 'Data de início (aaaa-mm-dd)',
    incorporationState: 'Estado de constituição',
    incorporationTypes: {
        COOPERATIVE: 'Cooperativa',
        CORPORATION: 'Sociedade anônima',
        LLC: 'LLC',
        OTHER: 'Outro',
        PARTNERSHIP: 'Sociedade de pessoas',
        SOLE_PROPRIETORSHIP: 'Empresa individual',
    },
    industryClassification: 'Em que setor a empresa se enquadra?',
    industryClassificationCode: 'Código de classificação da indústria',
    industryClassificationCodePlaceholder: 'Buscar código de classificação da indústria',
    legalBusinessName: 'Nome comercial legal',
    listOfRestrictedBusinesses: 'lista de negócios restritos',
    subtitle: 'Quase lá! Por segurança, precisamos confirmar algumas informações:',
    taxIDNumber: 'Número de identificação fiscal',
    taxIDNumberPlaceholder: '9 dígitos',
} satisfies TranslationTable['companyStep'];
