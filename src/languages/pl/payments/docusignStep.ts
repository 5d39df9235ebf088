/*
 * Polish texts for signing and uploading bank authorisation forms through Docusign. They cover an
 * ACH authorisation, a direct debit consent and a DEFT form.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two long texts differ in the form they name, though both send the user to the link first and
 * then ask for the signed copy. Keep that order when rewording, since the upload depends on the
 * signature.
 */
export const docusignStep = {
    pleaseComplete:
        'Wypełnij formularz upoważnienia ACH, korzystając z poniższego linku Docusign, a następnie prześlij tutaj podpisaną kopię, abyśmy mogli pobierać środki bezpośrednio z Twojego konta bankowego',
    pleaseCompleteTheBusinessAccount: 'Wypełnij zgodę na polecenie zapłaty we wniosku o konto firmowe',
    pleaseCompleteTheDirect:
        'Wypełnij zgodę na polecenie zapłaty, korzystając z poniższego linku Docusign, a następnie prześlij tutaj podpisaną kopię, abyśmy mogli pobierać środki bezpośrednio z Twojego konta bankowego.',
    pleaseUpload: 'Prześlij formularz DEFT i stronę z podpisem Docusign',
    pleaseUploadTheDirect: 'Prześlij zgodę na polecenie zapłaty i stronę z podpisem Docusign',
    subheader: 'Formularz Docusign',
    takeMeTo: 'Przejdź do Docusign',
    uploadAdditional: 'Prześlij dodatkowe dokumenty',
} satisfies TranslationTable['docusignStep'];
