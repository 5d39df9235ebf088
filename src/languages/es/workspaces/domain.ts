/*
 * Supplies the Spanish wording for checking domain ownership through DNS and for the SAML sign-on
 * features that follow. Entries are plain strings where the text is fixed, and arrow functions
 * where a domain name or a help address from CONST goes in. The satisfies clause at the end checks
 * the keys against the domain section of TranslationTable and gives the untyped function
 * parameters their types.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const domain = {
    domainVerified: {
        // The muted-text and centered-text tags are part of the message and must stay balanced,
        // with the closing tags in reverse order.
        description: ({domainName}) =>
            `<muted-text><centered-text>El dominio <strong>${domainName}</strong> se ha verificado correctamente y ahora puedes configurar SAML y otras funciones de seguridad.</centered-text></muted-text>`,
        header: '¡Wooo! Tu dominio ha sido verificado',
        title: 'Dominio verificado',
    },
    goToDomain: 'Ir al dominio',
    notVerified: 'No verificado',
    retry: 'Reintentar',
    saml: 'SAML',
    samlFeatureList: {
        fasterAndEasierLogin: 'Inicio de sesión más rápido y sencillo',
        moreSecurityAndControl: 'Más seguridad y control',
        onePasswordForAnything: 'Una sola contraseña para todo',
        // CONST.SAML_HELP_URL is read when the function is called, while domainName comes from the
        // caller. With example.com the text speaks of members whose addresses are "correos
        // example.com".
        subtitle: ({domainName}) =>
            `<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> es una función de seguridad que te da más control sobre cómo los miembros con correos <strong>${domainName}</strong> inician sesión en Tallivo. Para habilitarla, deberás verificarte como administrador autorizado de la empresa.</muted-text>`,
        title: 'Inicio de sesión único SAML (SSO)',
    },
    verifyDomain: {
        accessYourDNS: ({domainName}) => `Accede a tu proveedor de DNS y abre la configuración DNS de <strong>${domainName}</strong>.`,
        addTXTRecord: 'Añade el siguiente registro TXT:',
        beforeProceeding: ({domainName}) =>
            `Antes de continuar, verifica que eres propietario de <strong>${domainName}</strong> actualizando su configuración DNS.`,
        codeFetchError: 'No se pudo obtener el código de verificación',
        genericError: 'No pudimos verificar tu dominio. Por favor, inténtalo de nuevo y contacta con Valetor si el problema persiste.',
        openTrialDNS: 'Abrir la configuración DNS de prueba',
        saveChanges: 'Guarda los cambios y vuelve aquí para verificar tu dominio.',
        title: 'Verificar dominio',
        warning:
            'Tras la verificación, todos los miembros de Tallivo de tu dominio recibirán un correo electrónico que les avisará de que su cuenta se gestionará bajo tu dominio.',
        // Takes no arguments but is still a function, so callers must invoke it to get text; the
        // help address is read at that moment.
        youMayNeedToConsult: () =>
            `Es posible que necesites consultar con el servicio informático de tu organización para completar la verificación. <a href="${CONST.DOMAIN_VERIFICATION_HELP_URL}">Más información</a>.`,
    },
} satisfies TranslationTable['domain'];
