/*
 * Holds the Spanish texts of the onboarding flow: the questions about purpose, company and work
 * email, the welcome messages, and the tasks a new user receives. A task has a title and a
 * description, either of which may be a string or a function that takes links. Longer descriptions
 * pass an introduction, an ordered list of steps and a closing text to guide, and some add a video
 * to the closing. Links are written in Markdown and their targets come from the caller, so titles
 * and descriptions need a renderer for it.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * The employees keys are size ranges in text order, so "1001+" stands before "101-1000", and title
 * sits among them. Looping over that object would therefore give neither the sizes in order nor
 * the sizes alone. Functions here get their parameter types from satisfies, so a renamed parameter
 * in TranslationTable shows up as a type error.
 */
export const onboarding = {
    accounting: {
        none: 'Ninguno',
        other: 'Otro',
        title: '¿Utilizas algún software de contabilidad?',
    },
    confirmWorkspace: {
        subtitle:
            'Crea un espacio de trabajo para organizar recibos, reembolsar gastos, gestionar viajes, crear informes y más, todo a la velocidad del chat.',
        title: 'Confirmar espacio de trabajo',
    },
    employees: {
        '1-10': '1-10 empleados',
        '1001+': 'Más de 1.000 empleados',
        '101-1000': '101-1.000 empleados',
        '11-50': '11-50 empleados',
        '51-100': '51-100 empleados',
        title: '¿Cuántos empleados tienes?',
    },
    error: {
        requiredFirstName: 'Introduce tu nombre para continuar',
    },
    errorSelection: 'Selecciona una opción para continuar',
    explanationModal: {
        description:
            'Una aplicación para gestionar en un chat todos los gastos de tu empresa y personales. Inténtalo y dinos qué te parece. ¡Hay mucho más por venir!',
        secondaryDescription: 'Para volver a Tallivo Classic, haz clic en tu foto de perfil > Ir a Tallivo Classic.',
        title: 'Bienvenido a Tallivo',
    },
    getStarted: 'Comenzar',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Habilita funciones adicionales:',
        featuresAlreadyEnabled: 'Aquí están nuestras funciones más populares:',
        title: '¿Qué funciones te interesan?',
    },
    inviteMembers: {
        subtitle: 'Añade a tu equipo o invita a tu contador. ¡Cuantos más, mejor!',
        title: 'Invita a miembros',
    },
    // The name falls in the middle of the sentence, after "de", so it has to work without an
    // article.
    joinRequestSent: ({workspaceName}) => `Hemos pedido a los administradores de ${workspaceName} que te den acceso.`,
    joinAWorkspace: 'Unirse a un espacio de trabajo',
    listOfWorkspaces: 'Estos son los espacios de trabajo a los que puedes unirte. No te preocupes, también puedes hacerlo más tarde.',
    mergeBlockScreen: {
        // Names the address that failed, so the user can spot a typing mistake before trying
        // again.
        subtitle: ({workEmail}) =>
            `No pudimos añadir ${workEmail}. Por favor, inténtalo de nuevo más tarde en Configuración o chatea con Valetor para obtener ayuda.`,
        title: 'No se pudo añadir el correo electrónico de trabajo',
    },
    messages: {
        onboardingAdminMessage: 'Aprende a gestionar el espacio de trabajo de tu equipo como administrador y a enviar tus propios gastos.',
        onboardingChatSplitMessage: 'Dividir cuentas con amigos es tan fácil como enviar un mensaje. Así se hace.',
        onboardingEmployerOrSubmitMessage: 'Que te reembolsen es tan fácil como enviar un mensaje. Repasemos lo básico.',
        onboardingLookingAroundMessage:
            'Tallivo es conocido por la gestión de gastos, viajes y tarjetas corporativas, pero hacemos mucho más. Dime qué te interesa y te ayudaré a empezar.',
        onboardingPersonalSpendMessage: 'Así es como puedes organizar tus gastos en unos pocos clics.',
        onboardingTrackWorkspaceMessage:
            '# Vamos a configurarte\n👋 ¡Estoy aquí para ayudarte! Para empezar, he adaptado la configuración de tu espacio de trabajo a propietarios únicos y negocios similares. ¡Puedes ajustarla haciendo clic en el enlace de abajo!\n\nAsí es como puedes organizar tus gastos en unos pocos clics:',
        onboardingManageTeamMessage:
            '# ¡Bienvenido! Vamos a configurar tu espacio de trabajo\n👋 Hola, soy tu especialista de configuración. Sigue estos pasos para que tu equipo empiece a usar Tallivo.',
        onboardingTestDriveReceiverMessage: '*¡Tu prueba de Tallivo está lista! Empieza aquí abajo.*',
    },
    progress: 'Progreso de la configuración',
    skip: 'Saltar',
    peopleYouMayKnow: '¡Ya hay aquí personas que quizá conozcas! Verifica tu correo electrónico para unirte a ellas.',
    purpose: {
        errorBackButton: 'Por favor, termina las preguntas de configuración para empezar a usar la aplicación',
        errorContinue: 'Por favor, haz clic en continuar para configurar tu cuenta',
        newDeckEmployer: 'Cobrar de mi empresa',
        newDeckLookingAround: 'Algo más',
        newDeckManageTeam: 'Gestionar los gastos de mi equipo',
        newDeckPersonalSpend: 'Controlar y presupuestar gastos',
        newDeckSplitChat: 'Chatea y divide gastos con tus amigos',
        title: '¿Qué quieres hacer hoy?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // integrationName does several jobs: it is compared with the "other" value, shown to
            // the user and used to find the video. It must therefore be the display name the
            // mapping uses.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once, since the closing text needs it both as the condition and as
                // part of the image address. A falsy result means there is no video for this
                // integration.
                const videoPath = accountingVideoPath(integrationName);
                // For the "other" value, the introduction and the search step speak of "tu
                // software de contabilidad" instead of a name. The video and the blank line before
                // it share one condition, so without a video the closing ends right after the
                // link.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Conecta tu software de contabilidad' : `Conéctate a ${integrationName}`} para la clasificación y sincronización automática de gastos, lo que facilita el cierre de fin de mes.`,
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Contabilidad*.',
                        `Busca ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'tu software de contabilidad' : integrationName}.`,
                        'Haz clic en *Configurar*.',
                    ],
                    `[Ir a contabilidad](${workspaceAccountingLink}).${videoPath ? `\n\n![Conéctate a ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Makes the same choice as the description, but the linked words differ: the generic
            // phrase in one case, only the integration's name in the other.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Conecta [tu software de contabilidad](${workspaceAccountingLink})`
                    : `Conéctate a [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The order of the steps matters: workflows are switched on under the extra features
            // before their page is opened, and approvals are switched on there. The closing link
            // goes to the features page, where the third step arrives, not to the workflows page.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Añade aprobaciones de gastos* para revisar los gastos de tu equipo y mantenerlos bajo control.\n\nAsí es como puedes añadir aprobaciones de gastos:',
                    [
                        'Ve a *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Más características*.',
                        'Habilita *Flujos de trabajo*.',
                        'Ve a *Flujos de trabajo* en el editor del espacio de trabajo.',
                        'Habilita *Aprobaciones*.',
                        'Serás asignado como aprobador de gastos. Podrás cambiarlo a cualquier administrador una vez que lo invites a tu equipo.',
                    ],
                    `[Ir a Más características](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Añadir aprobaciones de gastos',
        },
        adminSubmitExpenseTask: {
            // A function without parameters, so the emoji constant and the guide are evaluated
            // when the text is requested and not while the module loads. The emoji stands for the
            // create button in the first step.
            description: () =>
                guide(
                    '*Envía un gasto* introduciendo una cantidad o escaneando un recibo.',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Crear gasto*.',
                        'Introduce una cantidad o escanea un recibo.',
                        'Confirma los detalles.',
                        'Haz clic en *Crear*.',
                    ],
                    '¡Y listo!',
                ),
            title: 'Envía un gasto',
        },
        combinedTrackSubmitExpenseTask: {
            // Follows adminSubmitExpenseTask except for the fourth step, which asks for the boss's
            // email or phone where the admin confirms the details. A change to the shared steps
            // has to be made in both.
            description: () =>
                guide(
                    '*Envía un gasto* introduciendo una cantidad o escaneando un recibo.',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Crear gasto*.',
                        'Introduce una cantidad o escanea un recibo.',
                        'Añade el correo o el teléfono de tu jefe.',
                        'Haz clic en *Crear*.',
                    ],
                    '¡Y listo!',
                ),
            title: 'Envía un gasto',
        },
        connectCorporateCardTask: {
            // The closing link takes the same target as the title, so the user can start from
            // either place.
            description: ({corporateCardLink}) =>
                guide(
                    'Conecta tu tarjeta corporativa para importar y clasificar gastos automáticamente.',
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Tarjetas de empresa*.',
                        'Sigue las instrucciones para conectar tu tarjeta.',
                    ],
                    `[Ir a conectar mis tarjetas corporativas](${corporateCardLink}).`,
                ),
            // Only "tu tarjeta corporativa" is clickable; the verb stays outside the link.
            title: ({corporateCardLink}) => `Conecta [tu tarjeta corporativa](${corporateCardLink})`,
        },
        createReportTask: {
            // The report is created first and the expense is added from within it, the reverse of
            // the tasks that start with "Crear gasto".
            description: () =>
                guide(
                    'Así es como puedes crear un informe:',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Crear informe*.',
                        'Haz clic en *Añadir gasto*.',
                        'Añade tu primer gasto.',
                    ],
                    '¡Y listo!',
                ),
            title: 'Crea tu primer informe',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Crea un espacio de trabajo y configura los ajustes con la ayuda de tu especialista asignado.',
            // Here the verb itself is the link, and it leads to the confirmation of a new
            // workspace. The description needs no link and is a plain string.
            title: ({workspaceConfirmationLink}) => `[Crea](${workspaceConfirmationLink}) un espacio de trabajo`,
        },
        createWorkspaceTask: {
            // Has a single step but still passes an array, as guide expects a list. The closing
            // speaks of the workspace as ready, so workspaceSettingsLink has to lead to one that
            // already exists.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Crea un espacio de trabajo* para organizar gastos, escanear recibos, chatear y más.',
                    ['Haz clic en *Espacios de trabajo* > *Nuevo espacio de trabajo*.'],
                    `*¡Tu nuevo espacio de trabajo está listo!* [Échale un vistazo](${workspaceSettingsLink}).`,
                ),
            // Shares its target with the closing link of the description, so both open the
            // settings of the same workspace.
            title: ({workspaceSettingsLink}) => `Crea un [espacio de trabajo](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Ends with the accountant's email as the last step. The closing link opens the
            // members page directly, which saves the first three steps.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invita a tu contador* para que colabore en tu espacio de trabajo y gestione los gastos de tu negocio.',
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Miembros*.',
                        'Haz clic en *Invitar miembros*.',
                        'Introduce el correo electrónico de tu contador.',
                    ],
                    `[Invita a tu contador ahora](${workspaceMembersLink}).`,
                ),
            // Only "contador" is linked, with "tu" left outside, while inviteTeamTask links "tu
            // equipo" as a whole.
            title: ({workspaceMembersLink}) => `Invita a tu [contador](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // Joins opening the members page and inviting into one step, where
            // inviteAccountantTask uses two. The closing holds a link and a video separated by a
            // blank line, so the two end up in different paragraphs.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invita a tu equipo* a Tallivo para que empiecen a organizar gastos hoy mismo.',
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Miembros* > *Invitar miembros*.',
                        'Introduce correos o teléfonos.',
                        '¡Añade un mensaje personal si quieres!',
                    ],
                    `[Ir a miembros del espacio de trabajo](${workspaceMembersLink}).\n\n${video('Invita a tu equipo', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Uses the members link that the description also closes with.
            title: ({workspaceMembersLink}) => `Invita a [tu equipo](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Built with join instead of guide, so the step numbers are typed into the strings.
            // Adding or removing a step means renumbering the ones after it by hand.
            description: ({workspaceSettingsLink}) =>
                [
                    'Aquí te mostramos cómo revisar y actualizar la configuración de tu espacio de trabajo:',
                    '1. Haz clic en Espacios de trabajo.',
                    '2. Selecciona tu espacio de trabajo.',
                    '3. Revisa y actualiza tu configuración.',
                    `[Ir a tu espacio de trabajo.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Links to the same settings page as the last line of the description.
            title: ({workspaceSettingsLink}) => `Revisa tu [configuración del espacio de trabajo](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph and so has no steps: importing through the
            // accounting link, or manual setup through the categories link. Swapping the two links
            // would still compile, since both are just inserted into text.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Configura categorías y etiquetas* para que tu equipo pueda clasificar los gastos fácilmente.\n\nImpórtalas automáticamente al [conectarte con tu software contable](${workspaceAccountingLink}), o configúralas manualmente en tu [configuración del espacio de trabajo](${workspaceCategoriesLink}).`,
            // Needs the tags link, which the description does not use, while the accounting link
            // appears only there. A caller that fills both texts has to supply all three.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Configura [categorías](${workspaceCategoriesLink}) y [etiquetas](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // The steps first switch off categories that are not needed and then add new ones. The
            // video follows the link after a blank line, as in setupTagsTask.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Configura categorías* para que tu equipo pueda clasificar los gastos y facilitar los informes.',
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Categorías*.',
                        'Desactiva las categorías que no necesites.',
                        'Añade tus propias categorías en la esquina superior derecha.',
                    ],
                    `[Ir a la configuración de categorías del espacio de trabajo](${workspaceCategoriesLink}).\n\n${video('Configura categorías', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Points to the categories page, the same target as the description's closing link.
            title: ({workspaceCategoriesLink}) => `Configura [categorías](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Tags have to be enabled under the extra features before their own page can be used,
            // so the fourth step must stay before the fifth. The closing link leads to the
            // features page for that reason.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Usa etiquetas para añadir detalles como proyectos, clientes, ubicaciones y departamentos.',
                    [
                        'Haz clic en *Espacios de trabajo*.',
                        'Selecciona tu espacio de trabajo.',
                        'Haz clic en *Más características*.',
                        'Habilita *Etiquetas*.',
                        'Ve a *Etiquetas* en el editor del espacio de trabajo.',
                        'Haz clic en *+ Añadir etiqueta* para crear la tuya.',
                    ],
                    `[Ir a Más características](${workspaceMoreFeaturesLink}).\n\n${video('Configura etiquetas', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Links straight to the tags page, unlike the description, so title and description
            // take different parameters.
            title: ({workspaceTagsLink}) => `Configura [etiquetas](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // Splitting starts from a chat, so the second step is "Iniciar chat" and the
            // participants are entered before the expense exists. Only then does the "+" button in
            // that chat offer to split.
            description: () =>
                guide(
                    '*Divide gastos* con una o más personas.',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Iniciar chat*.',
                        'Introduce correos o teléfonos.',
                        'Haz clic en el botón gris *+* en el chat > *Dividir gasto*.',
                        'Crea el gasto seleccionando *Manual*, *Escanear* o *Distancia*.',
                    ],
                    'Puedes añadir más detalles si quieres, o simplemente enviarlo. ¡Vamos a que te reembolsen!',
                ),
            title: 'Divide un gasto',
        },
        startChatTask: {
            // The closing has two paragraphs: what happens if the other person has no account yet,
            // and how they can reply by email or text message. The blank line between them keeps
            // them apart.
            description: () =>
                guide(
                    '*Inicia un chat* con cualquier persona usando su correo o número.',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Iniciar chat*.',
                        'Introduce un correo o un teléfono.',
                    ],
                    'Si aún no usa Tallivo, recibirá una invitación automáticamente.\n\nCada chat también se convierte en un correo o un mensaje de texto al que puede responder directamente.',
                ),
            title: 'Inicia un chat',
        },
        testDriveAdminTask: {
            // Links the whole call to action and then gives the reason for the tour in the same
            // sentence.
            description: ({testDriveURL}) =>
                `[Haz un recorrido rápido por el producto](${testDriveURL}) para ver por qué Tallivo es la forma más rápida de gestionar tus gastos.`,
            // Shares testDriveURL with the description but links only the word "prueba".
            title: ({testDriveURL}) => `Haz una [prueba](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            // Worded like the admin title, so a change to one usually belongs in the other.
            title: ({testDriveURL}) => `Haz una [prueba](${testDriveURL})`,
            // Repeats the title's link inside a longer sentence, so the description also works
            // when shown alone.
            description: ({testDriveURL}) => `Haz una [prueba](${testDriveURL}) con nosotros y descubre cómo se gestionan tus gastos.`,
        },
        trackExpenseTask: {
            // Differs from the submitting tasks in the fourth step: the expense goes to the user's
            // personal space, not to a boss or an approver.
            description: () =>
                guide(
                    '*Organiza un gasto* en cualquier moneda, tengas recibo o no.',
                    [
                        `Haz clic en el botón ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Elige *Crear gasto*.',
                        'Introduce una cantidad o escanea un recibo.',
                        'Elige tu espacio *personal*.',
                        'Haz clic en *Crear*.',
                    ],
                    '¡Y listo! Sí, así de fácil.',
                ),
            title: 'Organiza un gasto',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Prueba',
        employeeFakeReceipt: {
            description: '¡Mi recibo de prueba!',
        },
        // With a URL the name is a Markdown link, without one it is plain text. The default
        // argument allows a call with nothing, and an empty URL counts as none, so no link with an
        // empty target appears.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Haz una [prueba](${testDriveURL})` : 'Haz una prueba'),
    },
    welcome: '¡Bienvenido!',
    welcomeSignOffTitle: '¡Es un placer conocerte!',
    welcomeSignOffTitleManageTeam:
        '¡Cuando termines las tareas anteriores, podremos explorar más funciones, como los flujos de aprobación y las reglas!',
    whatsYourName: '¿Cómo te llamas?',
    whereYouWork: '¿Dónde trabajas?',
    workEmail: {
        addWorkEmail: 'Añadir correo electrónico de trabajo',
        explanationModal: {
            // Reads the receipts address from the shared constant, so the text follows if that
            // address changes.
            descriptionOne: () => `Reenvía a ${CONST.EMAIL.RECEIPTS} para escanear`,
            descriptionThree: 'Disfruta de una experiencia más personalizada',
            descriptionTwo: 'Únete a los compañeros que ya usan Tallivo',
        },
        subtitle: 'Tallivo funciona mejor cuando conectas tu correo electrónico de trabajo.',
        title: '¿Cuál es tu correo electrónico de trabajo?',
    },
    workEmailValidation: {
        // Shows the address the code went to, which lets the user notice a wrong one while
        // waiting.
        magicCodeSent: ({workEmail}) =>
            `Por favor, introduce el código mágico enviado a ${workEmail}. Debería llegar en uno o dos minutos.`,
        title: 'Verifica tu correo electrónico de trabajo',
    },
    workEmailValidationError: {
        offline: 'No pudimos añadir tu correo electrónico laboral porque parece que estás desconectado',
        // Shows a sample address from a private domain, shared through contactDetails instead of
        // being written into the translation.
        publicEmail: () =>
            `Por favor, introduce un correo electrónico laboral válido de un dominio privado, por ejemplo: ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Crear espacio de trabajo',
        explanationModal: {
            descriptionOne: 'Organiza recibos',
            descriptionThree: 'Crea y comparte informes',
            descriptionTwo: 'Categoriza y etiqueta gastos',
        },
        subtitle:
            'Accede a herramientas potentes que simplifican la gestión de tus gastos, todo en un solo lugar. Con un espacio de trabajo:',
        title: 'Mantente organizado con un espacio de trabajo',
    },
    // Adds the plural "s" only above one: a count of 1 gives "1 miembro" and 5 gives "5 miembros",
    // each followed by a dot and the owner. employeeCount has to be a number for the comparison.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} miembro${employeeCount > 1 ? 's' : ''} • ${policyOwner}`,
    // The domain says where the existing workspace comes from, and the email says where the code
    // was sent. They are separate values, and nothing here checks that the email belongs to that
    // domain.
    workspaceYouMayJoin: ({domain, email}) =>
        `Alguien de ${domain} ya ha creado un espacio de trabajo. Por favor, introduce el código mágico enviado a ${email}.`,
} satisfies TranslationTable['onboarding'];
