/*
 * Gives the Spanish labels, placeholders and hints for entering a company's details. The nested
 * incorporationTypes map turns a company type into display text: PARTNERSHIP becomes 'Sociedad',
 * while LLC stays 'LLC'.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * confirmCompanyIsNot ends at 'no está en la' and listOfRestrictedBusinesses supplies the noun, so
 * they read as one sentence in that order. In incorporationTypes, translate the values and leave
 * the keys alone.
 */
export const companyStep = {
    companyType: 'Tipo de empresa',
    companyWebsite: 'Sitio web de la empresa',
    confirmCompanyIsNot: 'Confirmo que esta empresa no está en la',
    headerTitle: 'Información de la empresa',
    incorporationDate: 'Fecha de incorporación',
    incorporationDatePlaceholder: 'Fecha de inicio (aaaa-mm-dd)',
    incorporationState: 'Estado de incorporación',
    incorporationTypes: {
        COOPERATIVE: 'Cooperativa',
        CORPORATION: 'Corp',
        LLC: 'LLC',
        OTHER: 'Otra',
        PARTNERSHIP: 'Sociedad',
        SOLE_PROPRIETORSHIP: 'Propietario único',
    },
    industryClassification: '¿A qué sector pertenece la empresa?',
    industryClassificationCode: 'Código de clasificación industrial',
    industryClassificationCodePlaceholder: 'Buscar código de clasificación industrial',
    legalBusinessName: 'Razón social',
    listOfRestrictedBusinesses: 'lista de negocios restringidos',
    subtitle: '¡Ya casi está! Por seguridad, necesitamos confirmar algunos datos:',
    taxIDNumber: 'Número de identificación fiscal',
    taxIDNumberPlaceholder: '9 dígitos',
} satisfies TranslationTable['companyStep'];
