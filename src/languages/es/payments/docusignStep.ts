/*
 * Spanish instructions for signing bank paperwork through an e-signature link and uploading the
 * signed copy. The variants differ by document: an ACH authorization form, a direct debit
 * agreement, a DEFT form, or a business account application together with the debit agreement.
 * Picking another variant would name the wrong paperwork.
 */
import type {TranslationTable} from '@src/languages/types';

export const docusignStep = {
    pleaseComplete:
        'Por favor, complete el formulario de autorización ACH con el siguiente enlace de Docusign y suba aquí la copia firmada para que podamos retirar fondos directamente de su cuenta bancaria',
    pleaseCompleteTheBusinessAccount: 'Por favor, complete la Solicitud de Cuenta Comercial y el Acuerdo de Débito Directo.',
    pleaseCompleteTheDirect:
        'Por favor, complete el Acuerdo de Débito Directo con el siguiente enlace de Docusign y suba aquí la copia firmada para que podamos retirar fondos directamente de su cuenta bancaria.',
    pleaseUpload: 'Por favor, suba el formulario DEFT y la página de firmas de Docusign',
    pleaseUploadTheDirect: 'Por favor, suba el Acuerdo de Débito Directo y la página de firmas de Docusign',
    subheader: 'Formulario de Docusign',
    takeMeTo: 'Llévame a Docusign',
    uploadAdditional: 'Subir documentación adicional',
} satisfies TranslationTable['docusignStep'];
