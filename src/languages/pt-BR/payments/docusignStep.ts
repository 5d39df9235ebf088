/*
 * Provides the Brazilian Portuguese instructions for completing agreements through Docusign and
 * uploading the signed copies.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Three kinds of paperwork are named: the ACH authorisation form, the direct debit agreement
 * (Acordo de Débito Direto) and the DEFT form. The instructions look alike but are not
 * interchangeable, so check which document a key names before reusing its text.
 */
export const docusignStep = {
    pleaseComplete:
        'Por favor, preencha o formulário de autorização ACH pelo link do Docusign abaixo e envie aqui a cópia assinada, para que possamos debitar valores diretamente da sua conta bancária',
    pleaseCompleteTheBusinessAccount: 'Por favor, preencha o Acordo de Débito Direto da solicitação de conta empresarial',
    pleaseCompleteTheDirect:
        'Por favor, preencha o Acordo de Débito Direto pelo link do Docusign abaixo e envie aqui a cópia assinada, para que possamos debitar valores diretamente da sua conta bancária.',
    pleaseUpload: 'Por favor, envie o formulário DEFT e a página de assinatura do Docusign',
    pleaseUploadTheDirect: 'Por favor, envie o Acordo de Débito Direto e a página de assinatura do Docusign',
    subheader: 'Formulário Docusign',
    takeMeTo: 'Ir para o Docusign',
    uploadAdditional: 'Carregar documentação adicional',
} satisfies TranslationTable['docusignStep'];
