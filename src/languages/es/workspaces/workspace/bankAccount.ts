/*
 * Gathers the Spanish wording for setting up, restarting and disconnecting a workspace bank
 * account, including the prompts for a workspace whose currency is not USD. Most entries are fixed
 * strings; the exceptions are functions, one filled with a bank name and one with a help address
 * from CONST. The satisfies clause ties the set to the bankAccount section of TranslationTable.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const bankAccount = {
    accountDescriptionWithCards:
        'Esta cuenta bancaria se usará para emitir tarjetas corporativas, reembolsar gastos, y cobrar y pagar facturas.',
    allSet: '¡Todo listo!',
    almostDone: '¡Casi listo!',
    areYouSure: '¿Estás seguro?',
    chooseAnExisting: 'Elige una cuenta bancaria existente para pagar gastos o añade una nueva.',
    clearProgress: 'Empezar de nuevo descartará lo completado hasta ahora.',
    connectBankAccountNote: 'Nota: Las cuentas bancarias personales no se pueden usar para pagos en espacios de trabajo.',
    continueWithSetup: 'Continuar con la configuración',
    disconnectBankAccount: 'Desconectar cuenta bancaria',
    // The bank name is set in bold inside the sentence. The text also promises that pending
    // reimbursements will still complete, so it has to be reworded if that behaviour changes.
    disconnectYourBankAccount: ({bankName}) =>
        `Desconecta tu cuenta bancaria de <strong>${bankName}</strong>. Los reembolsos pendientes serán completados sin problemas.`,
    finishInChat: 'Continuemos en el chat',
    letsFinishInChat: '¡Continuemos en el chat!',
    oneMoreThing: '¡Una cosa más!',
    startOver: 'Empezar de nuevo',
    streamlinePayments: 'Optimiza pagos',
    updateCurrencyPrompt:
        'Parece que la moneda de tu espacio de trabajo no es USD. Haz clic en el botón de abajo para cambiarla a USD ahora.',
    updateDetails: 'Actualizar detalles',
    updateToUSD: 'Actualizar a USD',
    updateWorkspaceCurrency: 'Actualizar la moneda del espacio de trabajo',
    workspaceCurrency: 'Moneda del espacio de trabajo',
    workspaceCurrencyNotSupported: 'Moneda del espacio de trabajo no soportada',
    yesDisconnectMyBankAccount: 'Sí, desconecta mi cuenta bancaria',
    yesStartOver: 'Sí, empezar de nuevo',
    youAreAlmostDone:
        'Casi has terminado de configurar tu cuenta bancaria, con la que podrás emitir tarjetas corporativas, reembolsar gastos, y cobrar y pagar facturas.',
    // Needs no data from the caller, yet must be called like the other functions: the link target
    // is taken from CONST during the call, not when the module loads.
    yourWorkspace: () =>
        `Tu espacio de trabajo está configurado en una moneda no soportada. Consulta la <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lista de monedas soportadas</a>.`,
} satisfies TranslationTable['workspace']['bankAccount'];
