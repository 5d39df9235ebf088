/*
 * Builds the Spanish texts for connecting company card feeds and assigning cards to members. Two
 * private helpers produce the wording that several providers share, and the enableFeed entries
 * call them with a brand and, where needed, a help address from CONST. Other entries are fixed
 * strings or short functions that insert a name or link. Setup instructions use Markdown, while
 * several other messages use HTML-like tags, so keep the syntax a string already has when editing
 * it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Shared opening for direct feeds. issuer follows "integración directa con", so it can be a brand
 * or a noun phrase with its article. The result ends in a colon and carries no steps of its own,
 * so it reads as a lead-in to whatever is shown after it.
 */
function feedIntroduction(issuer: string) {
    return `Tenemos una integración directa con ${issuer} y podemos importar los datos de sus transacciones a Tallivo de forma rápida y precisa.\n\nPara empezar, simplemente:`;
}

/**
 * Shared three-step instructions for commercial feeds, currently used for Mastercard and Visa.
 * helpLink appears twice, behind the help article in step 1 and the bank contact in step 2, so
 * both links open the same page. The blank lines made by the double line breaks keep the numbered
 * Markdown steps apart, and the asterisks around step 3 mark it for emphasis.
 */
function commercialFeedSteps(brand: string, helpLink: string) {
    return `1. Visite [este artículo de ayuda](${helpLink}) para obtener instrucciones detalladas sobre cómo configurar sus tarjetas comerciales ${brand}.\n\n2. [Póngase en contacto con su banco](${helpLink}) para comprobar que admite un feed personalizado para su programa, y pídale que lo habilite.\n\n3. *Cuando el feed esté habilitado y tenga sus datos, pase a la siguiente pantalla.*`;
}

/**
 * The provider keys cdf, gl1025 and vcf recur in cardProviders, enableFeed and feedDetails, while
 * stripe is in the first two only. A change to one of these keys therefore has to be made in every
 * group that has it, and TranslationTable must agree or the satisfies check fails.
 */
export const companyCards = {
    addCards: 'Añadir tarjetas',
    addNewCard: {
        amexBusiness: 'Seleccione esta opción si en el anverso de sus tarjetas pone "Business"',
        amexCorporate: 'Seleccione esta opción si en el anverso de sus tarjetas pone "Corporate"',
        amexPersonal: 'Selecciona esta opción si tus tarjetas son personales',
        cardProviders: {
            cdf: 'Tarjetas comerciales Mastercard',
            gl1025: 'Tarjetas de empresa American Express',
            stripe: 'Tarjetas comerciales Stripe',
            vcf: 'Tarjetas comerciales Visa',
        },
        commercialFeedDetails:
            'Requiere configuración con tu banco. Es la opción habitual de las empresas grandes y suele ser la mejor si cumples los requisitos.',
        commercialFeedPlaidDetails: 'Requiere configuración con tu banco, pero te guiaremos. Suele estar limitada a empresas grandes.',
        directFeedDetails: 'La forma más sencilla. Inicia sesión con las credenciales de tu tarjeta y conéctate al instante.',
        enableFeed: {
            // Fills the shared steps with Mastercard, so the first one speaks of "tarjetas
            // comerciales Mastercard". The wrapper delays building the text, and reading CONST,
            // until the entry is called.
            cdf: () => commercialFeedSteps('Mastercard', CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS),
            // Has its own text instead of using commercialFeedSteps, because its second step is
            // about the production letter Amex sends rather than asking the bank to enable a feed.
            // Edits to the shared steps do not reach this entry and must be repeated here if they
            // apply.
            gl1025: () =>
                `1. Visite [este artículo de ayuda](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) para saber si American Express puede habilitar un feed personalizado para su programa.\n\n2. Una vez activada la alimentación, Amex le enviará una carta de producción.\n\n3. *Cuando tenga la información de alimentación, pase a la siguiente pantalla.*`,
            // Generic version for when no brand is named: the phrase passed in brings its own
            // article, giving "integración directa con el emisor de su tarjeta".
            heading: () => feedIntroduction('el emisor de su tarjeta'),
            mastercard: () => feedIntroduction('Mastercard'),
            // Stripe also has separate steps, since the feed is switched on in the Stripe
            // dashboard and then submitted from the app. The last step refers to a button labelled
            // Enviar below the text, so the two need to keep the same wording.
            stripe: () =>
                `1. Visite el panel de Stripe y vaya a [Configuraciones](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. En Integraciones de productos, haga clic en Habilitar junto a Tallivo.\n\n3. Cuando el feed esté habilitado, haga clic abajo en Enviar y nos ocuparemos de añadirlo.`,
            // provider is placed after "feed" unchanged, so Visa gives "Habilita tu feed Visa".
            title: ({provider}) => `Habilita tu feed ${provider}`,
            // Same steps as cdf with the Visa name and help page; a wording change in the helper
            // alters both entries.
            vcf: () => commercialFeedSteps('Visa', CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP),
            // Direct Visa feed, distinct from vcf above: it yields the short introduction, not the
            // numbered commercial steps.
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Introduzca el nombre del banco',
        error: {
            pleaseSelectBank: 'Seleccione un banco antes de continuar',
            pleaseSelectBankAccount: 'Seleccione una cuenta bancaria antes de continuar',
            pleaseSelectCountry: 'Seleccione un país antes de continuar',
            pleaseSelectFeedType: 'Seleccione un tipo de feed antes de continuar',
            pleaseSelectProvider: 'Seleccione un proveedor de tarjetas antes de continuar',
        },
        exitModal: {
            cancelText: 'Saltar',
            confirmText: 'Informar problema',
            prompt: 'Hemos visto que no terminaste de añadir tus tarjetas. Si encontraste algún problema, avísanos para que podamos ayudarte.',
            title: '¿Algo no funciona?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'ID de distribución',
                helpLabel: '¿Dónde encuentro el ID de distribución?',
                title: '¿Cuál es el ID de distribución de Mastercard?',
            },
            gl1025: {
                fileNameLabel: 'Nombre del archivo de entrega',
                helpLabel: '¿Dónde encuentro el nombre del archivo de entrega?',
                title: '¿Cuál es el nombre del archivo de entrega de Amex?',
            },
            vcf: {
                bankLabel: 'ID de la entidad financiera (banco)',
                companyLabel: 'ID de la empresa',
                helpLabel: '¿Dónde encuentro estos ID?',
                processorLabel: 'ID del procesador',
                title: '¿Cuáles son los datos del feed de Visa?',
            },
        },
        howDoYouWantToConnect: '¿Cómo deseas conectarte a tu banco?',
        // Only the word "opciones" is the link; the address comes from CONST when the function is
        // called.
        learnMoreAboutOptions: () =>
            `<muted-text>Más información sobre estas <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">opciones</a>.</muted-text>`,
        other: 'Otros',
        whatBankIssuesCard: '¿Qué banco emite estas tarjetas?',
        whereIsYourBankLocated: '¿En qué país está tu banco?',
        whoIsYourBankAccount: '¿Cuál es tu banco?',
        yourCardProvider: '¿Quién es su proveedor de tarjetas?',
    },
    assignCard: 'Asignar tarjeta',
    // Starts with a lowercase verb, so it is meant to follow the name of whoever did the
    // assigning. link comes after "una" and should be a feminine noun phrase: assignee Ana and a
    // link reading "tarjeta de empresa" give "ha asignado a Ana una tarjeta de empresa."
    assignedCard: ({assignee, link}) => `ha asignado a ${assignee} una ${link}. Las transacciones importadas aparecerán en este chat.`,
    // Same sentence as assignedCard without the promise that imported transactions will appear in
    // this chat. Keep the shared part identical when rewording either one.
    assignedCardElsewhere: ({assignee, link}) => `ha asignado a ${assignee} una ${link}.`,
    brokenConnectionError:
        '<rbr>La conexión del feed de tarjetas está rota. Por favor, <a href="#">inicia sesión en tu banco</a> para que podamos restablecerla.</rbr>',
    card: 'Tarjeta',
    cardName: 'Nombre de la tarjeta',
    cardNumber: 'Número de la tarjeta',
    cardholder: 'Titular de la tarjeta',
    chooseCard: 'Elige una tarjeta',
    chooseCardFeed: 'Elige feed de tarjetas',
    // The assignee is shown in bold. The valetor-link tag carries no address of its own, so its
    // target has to be provided by whatever renders the text.
    chooseCardFor: ({assignee}) =>
        `Elige una tarjeta para <strong>${assignee}</strong>. ¿No encuentras la tarjeta que buscas? <valetor-link>Avísanos.</valetor-link>`,
    chooseTransactionStartDate: 'Elige una fecha de inicio de transacciones',
    commercialFeed: 'Fuente comercial',
    companyCard: 'tarjeta de empresa',
    confirmationDescription: 'Empezaremos a importar transacciones de inmediato.',
    customCloseDate: 'Fecha de cierre personalizada',
    customStartDate: 'Fecha de inicio personalizada',
    directFeed: 'Fuente directa',
    // Names a card after its holder, so Ana gives "Tarjeta de Ana".
    cardOfHolder: ({name}) => `Tarjeta de ${name}`,
    // Plural label for a whole feed rather than one card: Visa becomes "Tarjetas Visa".
    feedName: ({feedName}) => `Tarjetas ${feedName}`,
    findCard: 'Encontrar tarjeta',
    fromTheBeginning: 'Desde el principio',
    letsDoubleCheck: 'Comprobemos que todo esté correcto.',
    noActiveCards: 'No hay tarjetas activas en este feed',
    selectCards: 'Seleccionar tarjetas',
    somethingMightBeBroken:
        '<muted-text><centered-text>O puede que algo no funcione. En cualquier caso, si tienes alguna pregunta, <valetor-link>contacta a Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        'Importaremos todas las transacciones a partir de esta fecha. Si no indicas ninguna, nos remontaremos tanto como lo permita tu banco.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Día personalizado del mes',
        LAST_BUSINESS_DAY_OF_MONTH: 'Último día hábil del mes',
        LAST_DAY_OF_MONTH: 'Último día del mes',
    },
    ukRegulation:
        'Tallivo, Inc. es agente de Plaid Financial Ltd., una entidad de pago autorizada y regulada por la Financial Conduct Authority conforme al Reglamento de Servicios de Pago de 2017 (Número de Referencia de la Firma: 804718). Plaid te presta servicios regulados de información sobre cuentas a través de Tallivo Limited como su agente.',
    whoNeedsCardAssigned: '¿Quién necesita una tarjeta?',
} satisfies TranslationTable['workspace']['companyCards'];
