/*
 * Holds the Spanish labels, input hint, success notice and validation messages of the form for
 * adding a payment card. It is separate from the debit card table, so a wording change meant for
 * both forms has to be made in both objects.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Here paymentCardNumber and expirationDate are the names found both outside and inside error, as
 * field text and as failure message. The hint includes a slash, so March 2030 is written 03/30.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Añadir una tarjeta de pago',
    billingAddress: 'Dirección de facturación',
    cvv: 'CVV',
    error: {
        addressCity: 'Por favor, introduce una ciudad',
        addressState: 'Por favor, selecciona un estado',
        addressStreet: 'Por favor, introduce una dirección de facturación válida que no sea un apartado postal',
        addressZipCode: 'Por favor, introduce un código postal válido',
        expirationDate: 'Por favor, selecciona una fecha de vencimiento válida',
        genericFailureMessage: 'Se ha producido un error al añadir tu tarjeta. Por favor, inténtalo de nuevo.',
        invalidName: 'El nombre solo puede incluir letras',
        password: 'Por favor, introduce tu contraseña de Tallivo',
        paymentCardNumber: 'Por favor, introduce un número de tarjeta válido',
        securityCode: 'Por favor, introduce un código de seguridad válido',
    },
    expiration: 'Fecha de vencimiento',
    expirationDate: 'MM/AA',
    growlMessageOnSave: 'Tu tarjeta de pago se añadió correctamente',
    nameOnCard: 'Nombre en la tarjeta',
    paymentCardNumber: 'Número de la tarjeta',
    tallivoPassword: 'Contraseña de Tallivo',
} satisfies TranslationTable['addPaymentCardPage'];
