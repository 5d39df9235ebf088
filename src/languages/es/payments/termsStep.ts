/*
 * Builds the Spanish terms and fees text for the wallet. Fixed strings sit beside functions that
 * take fees, limits or names as arguments, and others that fill in links, issuer names and a phone
 * number from shared constants. shortTermsForm holds the compact fee summary and longTermsForm the
 * detailed descriptions. Two of the consent sentences exist both with HTML links and in a Plain
 * form.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const termsStep = {
    agreeToTerms: 'Debes aceptar los términos y condiciones para continuar.',
    // Returns HTML, so it has to be rendered as markup or the tags will show. The privacy link
    // comes from CONST, while walletAgreementUrl goes into href as given and must be a complete
    // URL. agreeToThePlain repeats the sentence without links, so edit both together.
    agreeToThe: ({walletAgreementUrl}) =>
        `Estoy de acuerdo con la <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacidad</a> y el <a href="${walletAgreementUrl}">Acuerdo de la billetera</a>.`,
    agreeToThePlain: 'Estoy de acuerdo con la Privacidad y el Acuerdo de la billetera.',
    checkTheBoxes: 'Por favor, marca las siguientes casillas.',
    electronicFundsWithdrawal: 'Retiro electrónico de fondos',
    enablePayments: 'Habilitar pagos',
    // Needs a call even though it has no arguments. haveReadAndAgreePlain is the same sentence
    // without the tag.
    haveReadAndAgree: () => `He leído y acepto recibir <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">divulgaciones electrónicas</a>.`,
    haveReadAndAgreePlain: 'He leído y acepto recibir divulgaciones electrónicas.',
    headerTitle: 'Condiciones y tarifas',
    headerTitleRefactor: 'Tarifas y condiciones',
    inactivity: 'Inactividad',
    longTermsForm: {
        automated: 'Automatizado',
        // replace with a string pattern changes just the first plus sign, so a number starting
        // '+1' is shown starting '+ 1', and one without a plus stays as it is. conditionsDetails
        // prints the same constant without that extra space.
        contactTallivoPayments: () =>
            `Comunícate con ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} llamando al ${PAYMENTS_PHONE_NUMBER.replace('+', '+ ')}, o por correo electrónico a ${CONST.EMAIL.VALETOR} o iniciando sesión en ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'No hay tarifas por el servicio de atención al cliente.',
        customerServiceTitle: 'Atención al cliente',
        // percentage is followed by a literal % sign, so pass the bare number, while amount must
        // already carry its currency. With 1.5 and '$0.25' the text says '1.5%' and 'tarifa mínima
        // de $0.25'. The trailing line break separates it from any text placed after it.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Hay una tarifa para transferir fondos desde tu Billetera Tallivo a la tarjeta de débito vinculada utilizando la opción de transferencia instantánea. Esta transferencia generalmente se completa dentro de varios minutos. La tarifa es el ${percentage}% del importe de la transferencia (con una tarifa mínima de ${amount}).\n`,
        electronicFundsInstantFeeMin: ({amount}) => `Mínimo ${amount}`,
        electronicFundsStandardDetails:
            "'No hay cargo por transferir fondos desde tu Billetera Tallivo a tu cuenta bancaria utilizando la opción estándar. Esta transferencia generalmente se completa en 1-3 días laborables.",
        // amount is the insured limit, already formatted. The bank's name appears twice, both
        // times from one constant, so the two mentions can't drift apart.
        fdicInsuranceBancorp: ({amount}) =>
            `Tus fondos pueden acogerse al seguro de la FDIC. Tus fondos se mantendrán o serán transferidos a ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, una institución asegurada por la FDIC. Una vez allí, tus fondos están asegurados hasta ${amount} por la FDIC en caso de que ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} quiebre, si se cumplen los requisitos específicos del seguro de depósitos y tu tarjeta está registrada. Ver ${CONST.TERMS.FDIC_PREPAID} para más detalles.`,
        feeAmountHeader: 'Importe',
        // The web addresses come from CONST, but the phone number is written into the sentence and
        // has to be edited here if it changes.
        generalInformation: () =>
            `Para obtener información general sobre cuentas de prepago, visita ${CONST.TERMS.CFPB_PREPAID}. Si tienes alguna queja sobre una cuenta de prepago, llama a la Oficina para la Protección Financiera del Consumidor al 1-855-411-2372 o visita ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'No hay tarifa por inactividad.',
        instant: 'Instantáneo',
        listOfAllFees: 'Lista de todas las tarifas de la Billetera Tallivo',
        liveAgent: 'Agente en vivo',
        monthlyFeeDetails: 'No hay cuota mensual.',
        moreDetailsHeader: 'Descripción',
        openingAccountDetails: 'No hay tarifa por abrir una cuenta.',
        openingAccountTitle: 'Apertura de una cuenta',
        printerFriendlyView: 'Ver versión para imprimir',
        sendingFundsDetails:
            'No hay cargo por enviar fondos a otro titular de cuenta con tu saldo, tu cuenta bancaria o tu tarjeta de débito.',
        sendingFundsTitle: 'Envío de fondos a otro titular de cuenta',
        typeOfFeeHeader: 'Todas las tarifas',
    },
    monthlyFee: 'Cuota mensual',
    noOverdraftOrCredit: 'Sin sobregiro ni crédito.',
    reviewTheFees: 'Echa un vistazo a las tarifas.',
    shortTermsForm: {
        atmBalanceInquiry: 'Consulta de saldo en cajeros automáticos (en la red o fuera de la red)',
        atmWithdrawal: 'Retiro en cajeros automáticos',
        cashReload: 'Recarga en efectivo',
        // FEES_URL serves as both link target and visible text. The result is HTML, unlike
        // contactTallivoPayments, which has no tags.
        conditionsDetails: () =>
            `Encuentra detalles y condiciones para todas las tarifas y servicios visitando <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> o llamando al ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Atención al cliente (automatizada o con agente en vivo)',
        // Shares its key with an entry in longTermsForm but is worded to follow a fee: '$0.25'
        // gives '(mínimo $0.25)' here and 'Mínimo $0.25' there.
        electronicFundsInstantFeeMin: ({amount}) => `(mínimo ${amount})`,
        electronicFundsWithdrawalInstant: 'Retiro electrónico de fondos (instantáneo)',
        fdicInsurance: 'Tus fondos pueden acogerse al seguro de la FDIC.',
        // The link target and its visible text are two separate constants, so they have to be kept
        // pointing at the same page.
        generalInfo: () =>
            `Para obtener información general sobre cuentas de prepago, visita <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'en la red',
        inactivityAfterTwelveMonths: 'Inactividad (tras 12 meses sin transacciones)',
        outOfNetwork: 'fuera de la red',
        perPurchase: 'Por compra',
        // walletProgram is the issuer's display name and is followed directly by the full stop.
        tallivoPaymentsAccount: ({walletProgram}) => `La Billetera Tallivo es emitida por ${walletProgram}.`,
        weChargeOneFee: 'Cobramos otro tipo de tarifa. Es:',
    },
    standard: 'Estándar',
} satisfies TranslationTable['termsStep'];
