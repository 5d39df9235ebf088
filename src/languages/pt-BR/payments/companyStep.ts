import type {TranslationTable} from '@src/languages/types';

export const companyStep = {
    companyType: 'Tipo de empresa',
    companyWebsite: 'Site da empresa',
    confirmCompanyIsNot: 'Confirmo que esta empresa não está na',
    headerTitle: 'Informações da empresa',
    incorporationDate: 'Data de incorporação',
    incorporationDatePlaceholder: 'Data de início (aaaa-mm-dd)',
    incorporationState: 'Estado de incorporação',
    incorporationTypes: {
        COOPERATIVE: 'Cooperativa',
        CORPORATION: 'Corp',
        LLC: 'LLC',
        OTHER: 'Outro',
        PARTNERSHIP: 'Parceria',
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
