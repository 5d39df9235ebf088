/*
 * Spanish text for gathering details and documents from the directors who sign for a company.
 * Fixed strings cover the labels, examples and waiting messages, while functions insert the
 * company name or the bank account's details. The email prompts come in a version for one director
 * and a version for two.
 */
import type {TranslationTable} from '@src/languages/types';

export const signerInfoStep = {
    PDSandFSG: 'Documentación de divulgación PDS + FSG',
    // Takes no arguments yet is a function, so it must be called to obtain the text. The double
    // line break separates two paragraphs and shows as a gap only where line breaks are preserved.
    PDSandFSGDescription: () =>
        'Nuestra colaboración con Corpay utiliza una conexión API para aprovechar su amplia red de socios bancarios internacionales y ofrecer los reembolsos globales de Tallivo. Conforme a la normativa australiana, te facilitamos la Guía de Servicios Financieros (FSG) y la Declaración de Divulgación del Producto (PDS) de Corpay.\n\nLee ambos documentos con atención, ya que contienen todos los detalles e información importante sobre los productos y servicios de Corpay. Consérvalos para futuras consultas.',
    // With companyName 'Acme' this reads '¿Es usted director en Acme?'.
    areYouDirector: ({companyName}) => `¿Es usted director en ${companyName}?`,
    chooseFile: 'Elegir archivo',
    codiceFiscale: 'Codice Fiscale',
    codiceFiscaleDescription: 'Codice Fiscale de firmantes, usuarios autorizados y beneficiarios finales.',
    enterOneEmail: ({companyName}) => `Introduce el correo electrónico del director en ${companyName}`,
    enterSignerInfo: 'Introduzca la información del firmante',
    // Plural counterpart of enterOneEmail. The message for two identical addresses is
    // error.emailsMustBeDifferent.
    enterTwoEmails: ({companyName}) => `Introduce los correos electrónicos de dos directores en ${companyName}`,
    error: {
        emailsMustBeDifferent: 'Los correos electrónicos deben ser distintos',
    },
    fullName: 'Nombre legal completo',
    hangTight: 'Espera un momento...',
    id: 'Identificación',
    // Starts in lower case and without a subject, so whoever is connecting the account has to be
    // named just before it. currency is used twice, for the account and for the payments: 'AUD'
    // and '1234' give 'en AUD que termina en 1234' and later 'a los empleados en AUD'.
    isConnecting: ({bankAccountLastFour, currency}) =>
        `está conectando una cuenta bancaria comercial en ${currency} que termina en ${bankAccountLastFour} a Tallivo para pagar a los empleados en ${currency}. El siguiente paso requiere la información del firmante de un director.`,
    jobTitle: 'Cargo',
    legalName: 'Nombre legal',
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    personalAddress: 'Comprobante de domicilio personal (p. ej., una factura de suministros)',
    pleaseUpload: 'Sube a continuación documentación adicional para ayudarnos a verificar tu identidad como director del negocio.',
    proofOf: 'Comprobante de domicilio personal',
    proofOfDirectors: 'Acreditación de los directores',
    proofOfDirectorsDescription: 'Ejemplos: Perfil Corporativo de Oncorp o Registro Comercial.',
    regulationRequiresOneMoreDirector: 'El reglamento exige que haya otro director como firmante.',
    regulationRequiresUs:
        'La normativa nos exige verificar que el firmante tiene autoridad para realizar esta acción en nombre del negocio.',
    sendReminder: 'Enviar un recordatorio',
    signerInfo: 'Información del firmante',
    thisStep: 'Este paso ya se ha completado',
    uploadID: 'Sube tu identificación y un comprobante de domicilio',
    weAreWaiting: 'Estamos esperando a que otras personas verifiquen su identidad como directores del negocio.',
    whatsYourDOB: '¿Cuál es tu fecha de nacimiento?',
    whatsYourJobTitle: '¿Cuál es tu cargo?',
    whatsYourName: '¿Cuál es tu nombre legal?',
} satisfies TranslationTable['signerInfoStep'];
