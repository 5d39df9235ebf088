/*
 * Provides the Spanish texts for adding, verifying, removing and choosing contact methods,
 * together with the message for each failed operation. Most entries are fixed strings; the
 * functions insert an address supplied by the caller. The removal hint quotes the setAsDefault
 * label word for word, so a change to that label has to be made in both places.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: 'Métodos de contacto',
    // Pass the contact method that the code was sent to, since the sentence tells the user where
    // to look for it.
    enterMagicCode: ({contactMethod}) =>
        `Por favor, introduce el código mágico enviado a ${contactMethod}. Debería llegar en un par de minutos.`,
    failedNewContact: 'No se pudo añadir este método de contacto.',
    featureRequiresValidate: 'Para usar esta función tienes que validar tu cuenta.',
    genericFailureMessages: {
        addContactMethod: 'No se pudo añadir este método de contacto. Contacta con Valetor para obtener ayuda.',
        contactMethodRequired: 'El método de contacto es obligatorio',
        deleteContactMethod: 'No se pudo eliminar el método de contacto. Contacta con Valetor para obtener ayuda.',
        enteredMethodIsAlreadySubmitted: 'Este método de contacto ya existe',
        invalidContactMethod: 'Método de contacto no válido',
        passwordRequired: 'la contraseña es obligatoria.',
        requestContactMethodValidateCode: 'No se pudo enviar un nuevo código mágico. Espera un poco e inténtalo de nuevo.',
        setDefaultContactMethod:
            'No se pudo establecer un nuevo método de contacto predeterminado. Contacta con Valetor para obtener ayuda.',
        validateSecondaryLogin: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
    },
    getInTouch: 'Usaremos este método cuando necesitemos ponernos en contacto contigo.',
    goBackContactMethods: 'Volver a los métodos de contacto',
    // The email is the destination for forwarded receipts, not the user's own contact method. It
    // goes into the text attribute of the copy-text tag, so the quotes around it must stay. The
    // SMS number comes from the shared constant, which keeps it out of the translated wording.
    helpText: ({email}) =>
        `Añade más formas de enviar recibos. Reenvíalos a <copy-text text="${email}"/> o envíalos por mensaje de texto al ${RECEIPT_SHORT_CODE} (solo números de EE. UU.).`,
    newContactMethod: 'Nuevo método de contacto',
    pleaseVerify: 'Por favor, verifica este método de contacto',
    removeAreYouSure: '¿Estás seguro de que quieres eliminar este método de contacto? Esta acción no se puede deshacer.',
    removeContactMethod: 'Eliminar método de contacto',
    setAsDefault: 'Establecer como predeterminado',
    validateAccount: 'Valida tu cuenta',
    yourDefaultContactMethod:
        'Este es tu método de contacto predeterminado. Antes de eliminarlo, elige otro y haz clic en "Establecer como predeterminado".',
} satisfies TranslationTable['contacts'];
