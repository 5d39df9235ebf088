/*
 * Supplies the Spanish wording for turning optional workspace features on and off. Most features
 * have their own group with a title and subtitle, and those with restrictions add prompts
 * explaining what must be disconnected or changed first. The companyCards group is by far the
 * largest, since it also covers connecting a bank, naming a feed, exporting transactions and
 * unassigning cards. Functions appear only in that group, where a bank, feed or accounting
 * connection has to be named; everything else is a fixed string.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some texts here depend on one another. In companyCards, personal repeats
 * cardFeedAllowDeletingTransaction and corporate repeats cardFeedRestrictDeletingTransaction, so
 * each pair should be reworded together. workflowWarningModal.featureEnabledText and
 * workflows.disableApprovalPrompt give nearly the same Smart Limit instruction, one for switching
 * off workflows and the other for approvals. bankConnectionDescription and pendingFeedDescription
 * stop in mid-sentence, so whatever is shown after them must complete the phrase. Prompts that say
 * a feature cannot be disabled describe rules enforced elsewhere and must change along with those
 * rules.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Controla y organiza los gastos.',
        title: 'Categorías',
    },
    companyCards: {
        assignCard: 'Asignar tarjeta',
        bankConnectionDescription: 'Intente agregar sus tarjetas de nuevo. De lo contrario, puede',
        bankConnectionError: 'Problema de conexión con el banco',
        cardDetails: 'Datos de la tarjeta de empresa',
        cardFeedAllowDeletingTransaction: 'Permitir eliminación de transacciones',
        cardFeedName: 'Nombre del feed de tarjetas',
        cardFeedNameDescription: 'Dale al feed de tarjetas un nombre único para distinguirlo de los demás.',
        cardFeedRestrictDeletingTransaction: 'Restringir eliminación de transacciones',
        cardFeedTransaction: 'Eliminar transacciones',
        cardFeedTransactionDescription:
            'Elige si los titulares pueden eliminar transacciones de sus tarjetas. Las nuevas transacciones seguirán estas reglas.',
        cardName: 'Nombre de la tarjeta',
        cardNumber: 'Número de la tarjeta',
        cardholder: 'Titular de la tarjeta',
        connectWithPlaid: 'Conectarse a través de Plaid',
        connectWithTallivoCard: 'Pruebe la tarjeta Tallivo',
        corporate: 'Restringir eliminación de transacciones',
        defaultCard: 'Tarjeta predeterminada',
        disableCardButton: 'Chatear con Valetor',
        disableCardPrompt:
            'No puedes desactivar las tarjetas de empresa porque esta función está en uso. Contacta con Valetor para saber cómo seguir.',
        disableCardTitle: 'Desactivar tarjetas de empresa',
        emptyAddedFeedDescription: 'Empieza asignando tu primera tarjeta a un miembro.',
        emptyAddedFeedTitle: 'Asigna tarjetas de empresa',
        error: {
            feedNameRequired: 'El nombre del feed de tarjetas es obligatorio',
            statementCloseDateRequired: 'Por favor, selecciona una fecha de cierre del estado de cuenta.',
        },
        feed: {
            features: {
                assignCards: 'Asigna tarjetas a todo el equipo',
                automaticImport: 'Importación automática de transacciones',
                support: 'Compatible con los principales proveedores de tarjetas',
            },
            title: 'Importa tarjetas de empresa',
        },
        giveItNameInstruction: 'Dale a la tarjeta un nombre que la distinga de las demás.',
        // The type is added in lowercase, and only when integration and type are both non-empty;
        // this check also keeps toLowerCase from running on a missing type. Integration QuickBooks
        // with type "Company Card" gives "Exportación a QuickBooks company card", and without a
        // type it gives "Exportación a QuickBooks". Lowercasing covers the whole type, so any
        // capitals in it, including those of a proper name, are lost.
        integrationExport: ({integration, type}) => `Exportación a ${integration}${integration && type ? ` ${type.toLowerCase()}` : ''}`,
        // Combines two instructions: pick the account that receives the transactions, or follow
        // the link to choose another export option, which changes the accounts on offer.
        // exportPageLink goes straight into the href, so the caller must pass a usable link
        // target. The text contains an anchor tag and therefore needs to be shown by something
        // that renders markup.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Seleccione la cuenta ${integration} donde se deben exportar las transacciones. Seleccione otra <a href="${exportPageLink}">opción de exportación</a> para cambiar las cuentas disponibles.`,
        // Shares its first sentence with integrationExportTitle but leaves out the link to other
        // export options, so it needs no exportPageLink and contains no markup. Reword the shared
        // sentence in both places.
        integrationExportTitleXero: ({integration}) => `Seleccione la cuenta ${integration} donde se deben exportar las transacciones.`,
        lastUpdated: 'Última actualización',
        noAccountsFound: 'No se encontraron cuentas',
        // Goes with noAccountsFound and tells the reader how to recover: add the account in the
        // named system, then sync again. A connection named Xero gives "Añade la cuenta en Xero y
        // sincroniza la conexión de nuevo".
        noAccountsFoundDescription: ({connection}) => `Añade la cuenta en ${connection} y sincroniza la conexión de nuevo`,
        // Deliberately an unfinished sentence: it ends in a comma and a space, and pendingBankLink
        // continues it in lowercase. Shown in that order, the two read "Si no se abrió, por favor
        // haga clic aquí". Removing the trailing space would run the words together, and changing
        // either half can break the grammar of the whole.
        pendingBankDescription: ({bankName}) =>
            `Conéctese a ${bankName} a través de la ventana del navegador que acaba de abrir. Si no se abrió, `,
        pendingBankLink: 'por favor haga clic aquí',
        pendingBankTitle: 'Revisa la ventana de tu navegador',
        pendingFeedDescription: 'Estamos revisando los datos de tu feed. Cuando terminemos, nos pondremos en contacto contigo a través de',
        pendingFeedTitle: 'Estamos revisando tu solicitud...',
        personal: 'Permitir eliminación de transacciones',
        removeCardFeed: 'Quitar el feed de tarjetas',
        removeCardFeedDescription:
            '¿Estás seguro de que quieres eliminar este feed de tarjetas? Esto anulará la asignación de todas las tarjetas.',
        // Asks about one feed by name, so a feed called Visa gives "Eliminar el feed de Visa". The
        // consequence, that all its cards become unassigned, is stated in
        // removeCardFeedDescription and not here.
        removeCardFeedTitle: ({feedName}) => `Eliminar el feed de ${feedName}`,
        setFeedNameDescription: 'Dale al feed de tarjetas un nombre único para distinguirlo de los demás',
        setTransactionLiabilityDescription:
            'Si se activa, los titulares pueden eliminar transacciones de sus tarjetas. Las nuevas transacciones seguirán esta regla.',
        statementCloseDateDescription: 'Dinos cuándo cierra el estado de cuenta de tu tarjeta y crearemos uno equivalente en Tallivo.',
        statementCloseDateTitle: 'Fecha de cierre del estado de cuenta',
        subtitle: 'Importa los gastos de tus tarjetas de empresa actuales.',
        tallivoCardBannerLearnMoreButton: 'Más información',
        tallivoCardBannerSubtitle:
            'Disfruta de devolución de dinero en cada compra en Estados Unidos, tarjetas virtuales ilimitadas y límites de gasto personalizados.',
        tallivoCardBannerTitle: 'Obtén la Tarjeta Tallivo',
        title: 'Tarjetas de empresa',
        transactionStartDate: 'Fecha de inicio de transacciones',
        unassign: 'Desasignar',
        unassignCard: 'Desasignar tarjeta',
        unassignCardDescription:
            'Al desasignar esta tarjeta se eliminarán de la cuenta del titular todas las transacciones de los informes en borrador.',
        updateCard: 'Actualizar tarjeta',
        updating: 'Actualizando...',
    },
    connections: {
        subtitle: 'Sincroniza tu plan de cuentas y más.',
        title: 'Contabilidad',
    },
    connectionsWarningModal: {
        disconnectText: 'Para desactivar la contabilidad, tienes que desconectar la conexión contable de tu espacio de trabajo.',
        featureEnabledText: 'Para activar o desactivar esta función, tienes que cambiar la configuración de importación contable.',
        featureEnabledTitle: 'No tan rápido...',
        manageSettings: 'Gestionar la configuración',
    },
    distanceRates: {
        subtitle: 'Añade, actualiza y aplica tasas.',
        title: 'Tasas de distancia',
    },
    earnSection: {
        subtitle: 'Agiliza tus ingresos y cobra más rápido.',
        title: 'Ganar',
    },
    integrateSection: {
        subtitle: 'Conecta Tallivo con los productos financieros más usados.',
        title: 'Integrar',
    },
    invoices: {
        subtitle: 'Envía y recibe facturas.',
        title: 'Facturas',
    },
    manageSection: {
        subtitle: 'Añade controles que ayuden a mantener los gastos dentro del presupuesto.',
        title: 'Gestionar',
    },
    organizeSection: {
        subtitle: 'Agrupa y analiza los gastos, y registra cada impuesto pagado.',
        title: 'Organizar',
    },
    perDiem: {
        subtitle: 'Establece tasas per diem para controlar el gasto diario de los empleados.',
        title: 'Per diem',
    },
    receiptPartners: {
        subtitle: 'Importa recibos automáticamente.',
        title: 'Socios de recibos',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Entendido',
        description: '¿Está seguro de que desea desconectar esta integración?',
        disconnectText: 'Para desactivar esta función, desconecta primero la integración de Uber for Business.',
        featureEnabledTitle: 'Desconectar Uber',
    },
    reportFields: {
        subtitle: 'Configura campos personalizados para los gastos.',
        title: 'Campos de informes',
    },
    rules: {
        subtitle: 'Exige recibos, señala gastos elevados y más.',
        title: 'Reglas',
    },
    spendSection: {
        subtitle: 'Habilita otras funcionalidades que ayudan a aumentar tu equipo.',
        title: 'Gasto',
    },
    subtitle:
        'Usa los botones de abajo para activar más funciones a medida que creces. Cada función aparecerá en el menú de navegación para que puedas personalizarla.',
    tags: {
        subtitle: 'Clasifica costes y controla los gastos facturables.',
        title: 'Etiquetas',
    },
    tallivoCard: {
        disableCardButton: 'Chatear con Valetor',
        disableCardPrompt: 'No puedes desactivar la Tarjeta Tallivo porque ya está en uso. Contacta con Valetor para saber cómo seguir.',
        disableCardTitle: 'Desactivar la Tarjeta Tallivo',
        feed: {
            ctaTitle: 'Emitir nueva tarjeta',
            features: {
                cashBack: 'Devolución de dinero en cada compra en Estados Unidos',
                spend: 'Controles de gastos y límites personalizados',
                unlimited: 'Un número ilimitado de tarjetas virtuales',
            },
            subTitle: 'Da a tu equipo tarjetas con los límites que tú fijes y ve cada compra al instante.',
            title: 'Consigue la Tarjeta Tallivo',
        },
        subtitle: 'Conoce y controla mejor los gastos.',
        title: 'Tarjeta Tallivo',
    },
    taxes: {
        subtitle: 'Documenta y recupera los impuestos deducibles.',
        title: 'Impuestos',
    },
    workflowWarningModal: {
        confirmText: 'Ir a Tarjeta Tallivo',
        featureEnabledText:
            'Las Tarjetas Tallivo de este espacio de trabajo dependen de la aprobación para definir sus Límites Inteligentes.\n\nPor favor, cambia el tipo de límite de las tarjetas con Límites Inteligentes antes de deshabilitar las flujos de trabajo.',
        featureEnabledTitle: 'No tan rápido...',
    },
    workflows: {
        disableApprovalPrompt:
            'Las Tarjetas Tallivo de este espacio de trabajo dependen de la aprobación para definir sus Límites Inteligentes. Por favor, cambia el tipo de límite de las Tarjetas Tallivo con Límites Inteligentes antes de deshabilitar las aprobaciones.',
        subtitle: 'Configura cómo se aprueban y se pagan los gastos.',
        title: 'Flujos de trabajo',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
