/*
 * Holds the Spanish labels, input hint, success notice and validation messages of the form for
 * adding a debit card. The strings are constants, so the checks they describe have to happen in
 * the code that shows them.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * debitCardNumber and expirationDate occur at two levels: the outer ones are a label and an input
 * hint, those under error are failure messages. The hint means two digits for the month, then two
 * for the year, so March 2030 is 0330.
 */
export const addDebitCardPage = {
    addADebitCard: 'Añadir una tarjeta de débito',
    billingAddress: 'Dirección de facturación',
    cvv: 'CVV',
    debitCardNumber: 'Número de la tarjeta de débito',
    error: {
        addressCity: 'Por favor, introduce una ciudad',
        addressState: 'Por favor, selecciona un estado',
        addressStreet: 'Por favor, introduce una dirección de facturación válida que no sea un apartado postal',
        addressZipCode: 'Por favor, introduce un código postal válido',
        debitCardNumber: 'Por favor, introduce un número de tarjeta de débito válido',
        expirationDate: 'Por favor, selecciona una fecha de vencimiento válida',
        genericFailureMessage: 'Se ha producido un error al añadir su tarjeta. Vuelva a intentarlo.',
        invalidName: 'El nombre solo puede incluir letras',
        password: 'Por favor, introduce tu contraseña de Tallivo',
        securityCode: 'Por favor, introduce un código de seguridad válido',
    },
    expiration: 'Fecha de vencimiento',
    expirationDate: 'MMAA',
    growlMessageOnSave: 'Tu tarjeta de débito se añadió correctamente',
    nameOnCard: 'Nombre en la tarjeta',
    tallivoPassword: 'Contraseña de Tallivo',
} satisfies TranslationTable['addDebitCardPage'];
