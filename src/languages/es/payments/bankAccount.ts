/*
 * Holds the Spanish wording for adding a business bank account: prompts, labels, field errors and
 * the messages that stop the process. Fixed text is stored as strings, while entries that depend
 * on a route or on the shared postal code data are functions the caller has to invoke. The postal
 * code import is therefore needed at run time, unlike the type import, which serves the shape
 * check alone.
 */
import {COUNTRY_ZIP_REGEX_DATA} from '@src/constants/const/postalCodes';
import type {TranslationTable} from '@src/languages/types';

/**
 * accountNumber and routingNumber are labels at the top level and failure messages under error, so
 * take care which one a lookup reaches. Limits such as the 18 years, the last 4 digits and the 24
 * hour lockout are written into the sentences; changing them here alters the wording and not the
 * check. Two texts deal with repeated attempts: error.tooManyAttempts announces a 24 hour block,
 * while hasBeenThrottledError asks for a wait of a few minutes, so they are not interchangeable.
 */
export const bankAccount = {
    accountEnding: 'Cuenta terminada en',
    accountNumber: 'Número de cuenta',
    addBankAccount: 'Añadir cuenta bancaria',
    bankInfo: 'Información bancaria',
    checkHelpLine: 'Encontrarás el número de ruta y el número de cuenta en cualquier cheque de la cuenta.',
    chooseAnAccount: 'Elige una cuenta',
    chooseAnAccountBelow: 'Elige una de estas cuentas',
    confirmBankInfo: 'Confirmar información bancaria',
    connectManually: 'Conectar manualmente',
    connectOnlineWithPlaid: 'Inicia sesión en tu banco',
    desktopConnection:
        'Para conectarse con Chase, Wells Fargo, Capital One o Bank of America, haz clic aquí para completar este proceso en un navegador.',
    error: {
        accountNumber: 'Por favor, introduce un número de cuenta válido',
        address: 'Por favor, introduce una dirección válida',
        addressCity: 'Por favor, introduce una ciudad válida',
        addressState: 'Por favor, selecciona un estado',
        addressStreet: 'Por favor, introduce una dirección válida que no sea un apartado postal',
        age: 'Debes ser mayor de 18 años',
        companyName: 'Por favor, introduce un nombre de empresa válido',
        companyType: 'Por favor, selecciona un tipo de empresa válido',
        deletePaymentBankAccount:
            'Esta cuenta bancaria no se puede eliminar porque se usa para los pagos de la Tarjeta Tallivo. Si aun así quieres eliminarla, contacta con Valetor.',
        dob: 'Por favor, selecciona una fecha de nacimiento válida',
        email: 'Por favor, introduce un correo electrónico válido',
        firstName: 'Por favor, introduce el nombre',
        fullName: 'Por favor, introduce un nombre completo válido',
        incorporationDateFuture: 'La fecha de constitución no puede ser futura',
        incorporationState: 'Por favor, selecciona un estado válido',
        industryCode: 'Por favor, introduce un código de clasificación de industria válido',
        lastName: 'Por favor, introduce los apellidos',
        noBankAccountAvailable: 'Lo sentimos, no hay ninguna cuenta bancaria disponible',
        noBankAccountSelected: 'Por favor, elige una cuenta',
        noDefaultDepositAccountOrDebitCardAvailable: 'Por favor, añade una cuenta de depósito o una tarjeta de débito predeterminada',
        ownershipPercentage: 'Por favor, ingrese un porcentaje válido',
        phoneNumber: 'Por favor, introduce un número de teléfono válido',
        restrictedBusiness: 'Por favor, confirma que la empresa no está en la lista de negocios restringidos',
        routingAndAccountNumberCannotBeSame: 'El número de ruta y el de cuenta no pueden ser iguales',
        routingNumber: 'Por favor, introduce un número de ruta válido',
        ssnLast4: 'Por favor, introduce los últimos 4 dígitos del número de la seguridad social',
        taxID: 'Por favor, introduce un número de identificación fiscal válido',
        tooManyAttempts:
            'Debido a la gran cantidad de intentos de inicio de sesión, esta opción ha sido desactivada temporalmente durante 24 horas. Por favor, inténtalo de nuevo más tarde.',
        validationAmounts:
            'Los importes de validación que introdujiste son incorrectos. Por favor, comprueba tu cuenta bancaria e inténtalo de nuevo.',
        website: 'Por favor, introduce un sitio web válido',
        youNeedToSelectAnOption: 'Por favor, selecciona una opción para continuar',
        // The examples come from the US entry of the postal code table, so the message follows
        // that table when its samples change. The lookup runs on each call and takes no country,
        // which means the US samples appear whatever address is being entered. Without a US entry,
        // reading samples would throw.
        zipCode: () => `Formato de código postal incorrecto. Formato aceptable: ${COUNTRY_ZIP_REGEX_DATA.US.samples}.`,
    },
    hasBeenThrottledError: 'Se ha producido un error al añadir tu cuenta bancaria. Espera unos minutos e inténtalo de nuevo.',
    // The route becomes the link target that leads the user to the workspace settings, where the
    // currency can be switched to USD. It is inserted unchanged, so it must already be a complete
    // link for the right workspace.
    hasCurrencyError: ({workspaceRoute}) =>
        `¡Ups! Parece que la moneda de tu espacio de trabajo no está configurada en USD. Para continuar, ve a <a href="${workspaceRoute}">la configuración del espacio de trabajo</a>, configúrala en USD e inténtalo nuevamente.`,
    // Covers a user whose primary login is not an email address. The link wraps the instruction
    // itself, and the route should open the place where contact methods are changed; the closing
    // sentence explains that the phone number can stay as a secondary login.
    hasPhoneLoginError: ({contactMethodRoute}) =>
        `Para añadir una cuenta bancaria verificada, <a href="${contactMethodRoute}">asegúrate de que tu nombre de usuario principal sea un correo electrónico válido</a> y vuelve a intentarlo. Puedes añadir tu número de teléfono como nombre de usuario secundario.`,
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    manuallyAdd: '¿Cuáles son los detalles de tu cuenta bancaria comercial?',
    plaidBodyCopy: 'Ofrezca a sus empleados una forma más sencilla de pagar los gastos de la empresa y de recibir su reembolso.',
    routingNumber: 'Número de ruta',
    thisBankAccount: 'Esta cuenta bancaria se usará para los pagos de empresa de tu espacio de trabajo',
    toGetStarted:
        'Añade una cuenta bancaria para reembolsar gastos, emitir Tarjetas Tallivo, y cobrar y pagar facturas desde un solo lugar.',
    yourDataIsSecure: 'Tus datos están seguros',
} satisfies TranslationTable['bankAccount'];
