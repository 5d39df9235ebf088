/*
 * Supplies the Spanish text for viewing a payment card: its details, spending limits, fraud alerts
 * and loading errors. Fixed phrases are plain strings, while sentences that carry a card number,
 * an amount or a link are arrow functions that build the text from one object argument. No state
 * is kept, so a call depends on its argument alone.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies clause at the end checks this literal against the table and gives the destructured
 * parameters their types, which is why they carry no annotations. The object still keeps its own
 * inferred type.
 */
export const cardPage = {
    availableSpend: 'Límite restante',
    cardAddedToWallet: ({platform}) => `Añadida a ${platform} Wallet`,
    cardDetails: {
        address: 'Dirección',
        cardNumber: 'Número de la tarjeta virtual',
        copyCardNumber: 'Copiar número de la tarjeta',
        cvv: 'CVV',
        expiration: 'Vencimiento',
        revealCvv: 'Mostrar CVV',
        revealDetails: 'Mostrar datos',
        updateAddress: 'Actualizar dirección',
    },
    cardDetailsLoadingFailure:
        'Se ha producido un error al cargar los datos de la tarjeta. Comprueba tu conexión a internet e inténtalo de nuevo.',
    cardFraudAlert: {
        // Two newlines split the question from the charge, so the display has to preserve line
        // breaks. With amount "20 €", merchant "Café" and date "3 mayo" the last paragraph reads
        // "20 € para Café - 3 mayo".
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `se identificó actividad sospechosa en la tarjeta terminada en ${cardLastFour}. ¿Reconoces este cargo?\n\n${amount} para ${merchant} - ${date}`,
        // The x is literal text in front of the digits: "1234" is shown as "x1234".
        clearedMessage: ({cardLastFour}) =>
            `se aclaró la actividad sospechosa y se reactivó la tarjeta x${cardLastFour}. ¡Todo listo para seguir gastando!`,
        confirmButtonText: 'Sí, lo reconozco',
        deactivatedMessage: ({cardLastFour}) => `la tarjeta terminada en ${cardLastFour} ha sido desactivada`,
        reportFraudButtonText: 'No, no fui yo',
    },
    cardLocked: 'Tu tarjeta está bloqueada temporalmente mientras nuestro equipo revisa la cuenta de tu empresa.',
    enterMagicCode: ({contactMethod}) =>
        `Introduzca el código mágico enviado a ${contactMethod} para ver los datos de su tarjeta. Debería llegar en un par de minutos.`,
    fixedLimit: {
        name: 'Límite fijo',
        // The three limit titles describe different rules and must not be swapped: this one ends
        // with the card being deactivated, the monthly one resets on the first of the month, and
        // pacewiseLimit frees up as expenses are approved.
        title: ({formattedLimit}) => `Puedes gastar hasta ${formattedLimit} en esta tarjeta, luego se desactivará.`,
    },
    getPhysicalCard: 'Obtener tarjeta física',
    // Returns markup with an anchor, so it needs a renderer that understands HTML.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Por favor, <a href="${missingDetailsLink}">agrega tus datos personales</a> y vuelve a intentarlo.`,
    monthlyLimit: {
        name: 'Límite mensual',
        title: ({formattedLimit}) =>
            `Puedes gastar hasta ${formattedLimit} en esta tarjeta al mes. El límite se restablecerá el primer día del mes.`,
    },
    pacewiseLimit: {
        name: 'Límite inteligente',
        title: ({formattedLimit}) =>
            `Puedes gastar hasta ${formattedLimit} en esta tarjeta y el límite se restablecerá a medida que se aprueben tus gastos.`,
    },
    physicalCardNumber: 'Número de la tarjeta física',
    physicalCardPin: 'PIN',
    reportFraud: 'Reportar fraude con la tarjeta virtual',
    reportTravelFraud: 'Reportar fraude con la tarjeta de viaje',
    reviewTransaction: 'Revisar transacción',
    suspiciousBannerDescription: 'Hemos detectado una transacción sospechosa en la tarjeta. Haz clic abajo para revisarla.',
    suspiciousBannerTitle: 'Transacción sospechosa',
    tallivoCard: 'Tarjeta Tallivo',
    tallivoTravelCard: 'Tarjeta Tallivo de Viaje',
    travelCardCvv: 'CVV de la tarjeta de viaje',
    unexpectedError: 'Se ha producido un error al obtener los datos de tu tarjeta Tallivo. Por favor, inténtalo de nuevo.',
    validateCardTitle: 'Vamos a asegurarnos de que eres tú',
    virtualCardNumber: 'Número de la tarjeta virtual',
} satisfies TranslationTable['cardPage'];
