/*
 * Holds the Spanish wording for a workspace's Tallivo Cards: issuing them, changing limits,
 * choosing the bank account that pays the balance and setting how often it is settled. Plain
 * strings cover fixed labels and legal notices, and arrow functions insert names, dates, amounts
 * or links into a sentence. Nothing is formatted here, so callers have to pass values that are
 * ready to show. The closing satisfies check keeps keys and parameters in line with the shared
 * translation type.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries are full sentences and others are fragments that follow a person's name. Those
 * starting with a lowercase verb, such as "emitió a", rely on the caller to show who acted in
 * front of them.
 */
export const tallivoCard = {
    accountEndingIn: 'Cuenta terminada en',
    // Names both the account and its payer, because the reader cannot pick this account and needs
    // to know whom to ask. With 1234 the text says "termina en 1234".
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Este espacio de trabajo ya tiene una cuenta bancaria que termina en ${lastFour}, desde la que paga ${payer}. Solo el administrador que la añadió puede elegirla aquí.`,
    addNewBankAccount: 'Añadir una cuenta bancaria nueva',
    addShippingDetails: 'Añadir detalles de envío',
    // The assignee is the subject here, so the sentence is complete by itself, unlike the
    // issuedCard texts.
    addedShippingDetails: ({assignee}) => `${assignee} agregó los detalles de envío. La Tarjeta Tallivo llegará en 2-3 días hábiles.`,
    // The date is inserted as received, so it must already be in a form a Spanish reader expects.
    balanceWillBeSettledOn: ({settlementDate}) => `El saldo se liquidará el ${settlementDate}.`,
    bankAccountVerified: '¡Cuenta bancaria verificada!',
    bankAccountVerifiedDescription: 'Ya puedes emitir Tarjetas Tallivo para los miembros de tu espacio de trabajo.',
    bankAccountVerifiedHeader: 'Cuenta bancaria verificada',
    cardDetails: 'Datos de la tarjeta',
    cardLimit: 'Límite de la tarjeta',
    // The name follows "la cuenta de", so it should be a bare name without an article.
    cardPending: ({name}) => `La tarjeta está pendiente y se emitirá una vez que la cuenta de ${name} haya sido validada.`,
    changeCardLimit: 'Cambiar el límite de la tarjeta',
    changeCardLimitType: 'Cambiar el tipo de límite de la tarjeta',
    // Used when the monthly limit is already spent at the moment the type changes. The amount
    // needs its currency symbol beforehand: "$500" gives "el límite de $500 mensual".
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Si cambias el tipo de límite de esta tarjeta a Mensual, las nuevas transacciones serán rechazadas porque ya se ha alcanzado el límite de ${limit} mensual.`,
    // Same situation as the monthly warning, but the limit reached here counts unapproved
    // spending, hence the different ending.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Si cambias el tipo de límite de esta tarjeta a Límite inteligente, las nuevas transacciones serán rechazadas porque ya se ha alcanzado el límite de ${limit} no aprobado.`,
    changeLimit: 'Cambiar límite',
    changeLimitType: 'Cambiar tipo de límite',
    chooseBankAccount: 'Elegir cuenta bancaria',
    chooseExistingBank: 'Elige una cuenta bancaria comercial existente para pagar el saldo de su Tarjeta Tallivo o añade una nueva',
    currentBalance: 'Saldo actual',
    currentBalanceDescription:
        'El saldo actual es la suma de todas las transacciones contabilizadas de la Tarjeta Tallivo desde la última fecha de liquidación.',
    deactivate: 'Desactivar tarjeta',
    disclaimer:
        'La tarjeta comercial Tallivo Visa® es emitida por The Bancorp Bank, N.A., miembro de la FDIC, en virtud de una licencia de Visa U.S.A. Inc., y puede que no se acepte en todos los comercios que admiten tarjetas Visa. Apple® y el logotipo de Apple® son marcas comerciales de Apple Inc., registradas en EE.UU. y otros países. App Store es una marca de servicio de Apple Inc. Google Play y el logotipo de Google Play son marcas comerciales de Google LLC.',
    earnedCashback: 'Reembolso',
    earnedCashbackDescription:
        'El saldo de devolución se basa en el gasto mensual realizado con la tarjeta Tallivo en tu espacio de trabajo.',
    euUkDisclaimer:
        'Las tarjetas para residentes del EEE son emitidas por Transact Payments Malta Limited y las de residentes del Reino Unido por Transact Payments Limited, en virtud de una licencia de Visa Europe Limited. Transact Payments Malta Limited está debidamente autorizada y regulada por la Autoridad de Servicios Financieros de Malta como institución financiera conforme a la Ley de Instituciones Financieras de 1994. Número de registro: C 91879. Transact Payments Limited está autorizada y regulada por la Comisión de Servicios Financieros de Gibraltar.',
    findCard: 'Encontrar tarjeta',
    finishSetup: 'Terminar configuración',
    // The three limit warnings differ in when spending can resume. This one gives no end to the
    // rejections, because a fixed limit neither resets by month nor frees up through approvals.
    fixedLimitWarning: ({limit}) => `Si cambias el límite de esta tarjeta a ${limit}, se rechazarán las nuevas transacciones.`,
    frequency: {
        daily: 'Cada día',
        monthly: 'Mensual',
    },
    getStartedIssuing: 'Empieza emitiendo tu primera tarjeta virtual o física.',
    goToValetor: 'Ir a Valetor',
    gotIt: 'Entendido',
    issueAndManageCards: 'Emitir y gestionar Tarjetas Tallivo',
    issueCard: 'Emitir tarjeta',
    issueNewCard: 'Emitir nueva tarjeta',
    // Promises a delivery time, so it suits only a physical card whose shipping details are known.
    issuedCard: ({assignee}) => `emitió a ${assignee} una Tarjeta Tallivo. La tarjeta llegará en 2-3 días laborables.`,
    // Gives no delivery estimate, since shipping waits until the details are confirmed.
    issuedCardNoShippingDetails: ({assignee}) =>
        `emitió a ${assignee} una Tarjeta Tallivo. La tarjeta se enviará una vez que se confirmen los detalles de envío.`,
    // The link value stands where the card's name would be, between "una" and "virtual", so it has
    // to read as a feminine singular noun phrase. A virtual card is usable at once, so shipping is
    // not mentioned.
    issuedCardVirtual: ({assignee, link}) => `emitió a ${assignee} una ${link} virtual. La tarjeta puede utilizarse inmediatamente.`,
    lastFour: '4 últimos dígitos',
    limit: 'Límite',
    // Rejections end with the next month, when a monthly limit starts again.
    monthlyLimitWarning: ({limit}) =>
        `Si cambias el límite de esta tarjeta a ${limit}, las nuevas transacciones serán rechazadas hasta el próximo mes.`,
    name: 'Nombre',
    newCard: 'Nueva tarjeta',
    oneMoreStep: 'Un paso más',
    oneMoreStepDescription:
        'Parece que tenemos que verificar tu cuenta bancaria manualmente. Ve al chat con Valetor, donde te esperan las instrucciones.',
    // Rejections end once earlier card expenses are approved, so the text tells the reader what to
    // do and not just how long to wait.
    pacewiseLimitWarning: ({limit}) =>
        `Si cambias el límite de esta tarjeta a ${limit}, las nuevas transacciones serán rechazadas hasta que apruebes antiguos gastos de la tarjeta.`,
    physical: 'Física',
    remainingLimit: 'Límite restante',
    remainingLimitDescription:
        'Tu límite restante depende de su antigüedad como cliente, de la información de la empresa que diste al registrarte y del efectivo disponible en tu cuenta bancaria comercial. Puede variar de un día a otro.',
    requestLimitIncrease: 'Solicitar aumento de límite',
    settleBalance: 'Liquidar saldo',
    settlementAccount: 'Cuenta de liquidación',
    settlementAccountDescription: 'Elige una cuenta para pagar el saldo de tu Tarjeta Tallivo.',
    // Contains an HTML link, so it must be rendered as markup. The account number sits outside the
    // link, in parentheses, to let the reader compare the two accounts without leaving the page.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Asegúrate de que esta cuenta coincide con tu <a href="${reconciliationAccountSettingsLink}">Cuenta de conciliación</a> (${accountNumber}) para que la conciliación continua funcione correctamente.`,
    settlementFrequency: 'Frecuencia de liquidación',
    settlementFrequencyDescription: 'Elige con qué frecuencia pagarás el saldo de tu Tarjeta Tallivo.',
    settlementFrequencyInfo:
        'Si quieres cambiar a la liquidación mensual, tendrás que conectar tu cuenta bancaria a través de Plaid y tener un historial de saldo positivo en los últimos 90 días.',
    verificationInProgress: 'Verificación en curso...',
    verifyingBankAccount: 'Verificando cuenta bancaria...',
    verifyingBankAccountDescription: 'Por favor, espere mientras confirmamos que esta cuenta se puede usar para emitir Tarjetas Tallivo.',
    verifyingHeader: 'Verificando',
    verifyingTheDetails: 'Estamos verificando algunos datos. Valetor te avisará cuando puedas emitir Tarjetas Tallivo.',
    virtual: 'Virtual',
} satisfies TranslationTable['workspace']['tallivoCard'];
