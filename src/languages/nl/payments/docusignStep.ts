/*
 * Guides the user in Dutch through signing debit forms with Docusign and uploading them.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The entries differ by form: pleaseComplete names the ACH authorisation, pleaseUpload the DEFT
 * form, and the keys with Direct an automatic debit arrangement. Choose the key that fits the
 * form, because the sentences are not interchangeable.
 */
export const docusignStep = {
    pleaseComplete:
        'Vul het ACH-machtigingsformulier in via de onderstaande Docusign-link en upload hier het ondertekende exemplaar, zodat we rechtstreeks van uw bankrekening kunnen afschrijven',
    pleaseCompleteTheBusinessAccount: 'Vul de automatische incassoregeling bij de aanvraag van de zakelijke rekening in',
    pleaseCompleteTheDirect:
        'Vul de automatische incassoregeling in via de onderstaande Docusign-link en upload hier het ondertekende exemplaar, zodat we rechtstreeks van uw bankrekening kunnen afschrijven.',
    pleaseUpload: 'Upload het DEFT-formulier en de Docusign-handtekeningpagina',
    pleaseUploadTheDirect: 'Upload de automatische incassoregeling en de Docusign-handtekeningpagina',
    subheader: 'Docusign-formulier',
    takeMeTo: 'Ga naar Docusign',
    uploadAdditional: 'Aanvullende documenten uploaden',
} satisfies TranslationTable['docusignStep'];
