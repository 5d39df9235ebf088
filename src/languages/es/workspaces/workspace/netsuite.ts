/*
 * Supplies the Spanish texts for setting up a NetSuite connection: credentials, import mappings,
 * export choices and advanced options. Most entries are fixed strings; the rest are functions that
 * splice caller values into a sentence when called. The help footers for custom lists, segments
 * and records share one builder, which numbers the steps and closes with a link taken from
 * `CONST`. Two string constants hold wording that several entries repeat, so a change to either
 * reaches each place that uses it. Nothing here keeps state, so entries can be read or called in
 * any order.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Appended directly after the final period of the journal entry and vendor bill descriptions, for
 * both reimbursable and non-reimbursable expenses. The two leading newlines belong to the constant
 * because the templates add no separator of their own; without them the sentence would run
 * straight on from the period. The expense report descriptions do not carry it.
 */
const VENDOR_PER_CARD =
    '\n\nSi deseas establecer un proveedor específico para cada tarjeta, ve a *Configuraciones > Dominios > Tarjetas de Empresa*.\n';

/**
 * First step of three footers: the custom list's transaction field ID, and the custom record's
 * internal ID and script ID. It carries no number of its own, because `withInstructions` adds one
 * according to the position in the array.
 */
const SEARCH_LINE_FIELDS = 'Introduzca "Campos de línea de transacción" en la búsqueda global.';

/**
 * Builds a Markdown footer from up to three blocks separated by blank lines: the lead, the
 * numbered steps and an italic sentence linking to `helpLink`. With lead "A" and steps "B" and
 * "C", the result is "A", a blank line, "1. B", "2. C", a blank line and the help sentence. The
 * help sentence always appears because its text is fixed, so callers must pass a usable link even
 * when they have no steps.
 */
function withInstructions(lead: string, steps: string[], helpLink: string) {
    // Numbering starts at 1 because `index` starts at 0, so steps must be passed in reading order
    // and without their own numbers. A single newline keeps the steps together as one block. An
    // empty array gives an empty string here, which the filter below relies on.
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    // `filter(Boolean)` removes empty blocks before joining. With no steps, `list` is an empty
    // string; if it stayed in the array, the join would put four newlines between the lead and the
    // help sentence instead of two. An empty lead would be dropped in the same way. The
    // underscores must stay outside the link brackets so that the whole sentence is italic.
    return [lead, list, `_Para obtener instrucciones más detalladas, [visite nuestro sitio de ayuda](${helpLink})_.`]
        .filter(Boolean)
        .join('\n\n');
}

/**
 * `satisfies` checks this object against the shared table type while keeping its own inferred
 * type, so a missing key or a mismatched function fails at compile time. It also gives the arrow
 * functions below their parameter types, which is why they carry no annotations. Keys are the
 * contract and must stay as they are; only the values are translated. Some keys come in parallel
 * sets: `ACCRUAL` and `CASH` appear under both `alternateText` and `values`, so a new method needs
 * both a label and an explanation. Keep asterisks paired, since they mark emphasis within the
 * text.
 */
export const netsuite = {
    advancedConfig: {
        accountingMethods: {
            alternateText: {
                ACCRUAL: 'Los gastos por cuenta propia se exportarán cuando estén aprobados definitivamente',
                CASH: 'Los gastos por cuenta propia se exportarán cuando estén pagados',
            },
            description: 'Elige cuándo exportar los gastos:',
            label: 'Cuándo Exportar',
            values: {
                ACCRUAL: 'Devengo',
                CASH: 'Caja',
            },
        },
        approvalAccount: 'Cuenta de aprobación de cuentas por pagar',
        approvalAccountDescription:
            'Elija la cuenta contra la que se aprobarán las transacciones en NetSuite. Si sincroniza informes reembolsados, los pagos de facturas también se crearán contra esta cuenta.',
        autoCreateEntities: 'Crear empleados/proveedores automáticamente',
        autoSyncDescription: 'Tallivo se sincronizará automáticamente con NetSuite todos los días.',
        customFormID: 'ID de formulario personalizado',
        customFormIDDescription:
            'Por defecto, Tallivo crea las entradas con el formulario de transacción preferido de NetSuite. También puedes indicar un formulario de transacción concreto.',
        customFormIDNonReimbursable: 'Gasto no reembolsable',
        customFormIDReimbursable: 'Gasto reembolsable',
        daruzuzionsAccount: 'Cuenta de cobros',
        daruzuzionsAccountDescription:
            'Las facturas marcadas como pagadas en Tallivo y exportadas a NetSuite aparecerán en la siguiente cuenta.',
        defaultApprovalAccount: 'Predeterminada de NetSuite',
        enableCategories: 'Activar las categorías recién importadas',
        error: {
            customFormID: 'Por favor, introduzca un ID numérico de formulario personalizado válido',
        },
        exportJournalsTo: {
            description:
                'Cuando un asiento contable se crea en Tallivo y se registra en NetSuite, usted puede hacerlo pasar por un nivel adicional de aprobación en NetSuite.',
            label: 'Nivel de aprobación de asientos contables',
            values: {
                JOURNALS_APPROVAL_PENDING: 'Aprobación pendiente',
                JOURNALS_APPROVED: 'Aprobado para contabilización',
                JOURNALS_APPROVED_NONE: 'Preferencia predeterminada de NetSuite',
            },
        },
        exportReportsTo: {
            description:
                'Cuando un informe de gastos se aprueba en Tallivo y se exporta a NetSuite, puede establecer un nivel adicional de aprobación en NetSuite antes de su contabilización.',
            label: 'Nivel de aprobación de informes de gastos',
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Solo aprobado por contabilidad',
                REPORTS_APPROVED_BOTH: 'Aprobado por supervisor y contabilidad',
                REPORTS_APPROVED_NONE: 'Preferencia predeterminada de NetSuite',
                REPORTS_SUPERVISOR_APPROVED: 'Solo aprobado por el supervisor',
            },
        },
        exportVendorBillsTo: {
            description:
                'Cuando una factura de proveedor se aprueba en Tallivo y se exporta a NetSuite, puede establecer un nivel adicional de aprobación en NetSuite antes de su contabilización.',
            label: 'Nivel de aprobación de facturas de proveedor',
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: 'Aprobación pendiente',
                VENDOR_BILLS_APPROVED: 'Aprobado para contabilización',
                VENDOR_BILLS_APPROVED_NONE: 'Preferencia predeterminada de NetSuite',
            },
        },
        inviteEmployees: 'Invitar empleados y establecer aprobaciones',
        inviteEmployeesDescription:
            'Importe los registros de empleados de NetSuite e invítelos a este espacio de trabajo. Su flujo de aprobación será por defecto la aprobación del responsable y podrá ajustarlo en la página *Miembros*.',
        reimbursedReportsDescription:
            'Cada vez que se pague un informe con Tallivo ACH, se creará el pago de factura correspondiente en la siguiente cuenta de NetSuite.',
        reimbursementsAccount: 'Cuenta de reembolsos',
        reimbursementsAccountDescription:
            'Elija la cuenta bancaria que usará para los reembolsos y crearemos el pago asociado en NetSuite.',
    },
    exportDate: {
        description: 'Usa esta fecha al exportar informes a NetSuite.',
        label: 'Fecha de exportación',
        values: {
            EXPORTED: {
                description: 'Fecha en que se exportó el informe a NetSuite.',
                label: 'Fecha de exportación',
            },
            LAST_EXPENSE: {
                description: 'Fecha del gasto más reciente del informe.',
                label: 'Fecha del último gasto',
            },
            SUBMITTED: {
                description: 'Fecha en que se envió el informe para su aprobación.',
                label: 'Fecha de envío',
            },
        },
    },
    exportDescription: 'Configura cómo se exportan los datos de Tallivo a NetSuite.',
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Si cambias la exportación de las tarjetas de empresa a informes de gastos, se desactivarán los proveedores de NetSuite y las cuentas contables de cada tarjeta.\n\nNo te preocupes, guardaremos tus selecciones anteriores por si quieres volver a ellas más adelante.',
        values: {
            EXPENSE_REPORT: {
                label: 'Informes de gastos',
                nonReimbursableDescription: 'Los gastos no reembolsables se exportarán como informes de gastos a NetSuite.',
                reimbursableDescription: 'Los gastos reembolsables se exportarán como informes de gastos a NetSuite.',
            },
            JOURNAL_ENTRY: {
                label: 'Asientos contables',
                nonReimbursableDescription: `Los gastos no reembolsables se exportarán como asientos contables a la cuenta especificada en NetSuite.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Los gastos reembolsables se exportarán como asientos contables a la cuenta especificada en NetSuite.${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: 'Facturas de proveedores',
                nonReimbursableDescription: `Los gastos no reembolsables se exportarán como facturas por pagar al proveedor especificado en NetSuite.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Los gastos reembolsables se exportarán como facturas por pagar al proveedor especificado en NetSuite.${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: 'Exportar facturas a',
    exportToNextOpenPeriod: 'Exportar al siguiente período abierto',
    foreignCurrencyAmount: 'Exportar importe en moneda extranjera',
    import: {
        crossSubsidiaryCustomers: 'Clientes/proyectos entre subsidiarias',
        customersOrJobs: {
            customers: 'clientes',
            importCustomers: 'Importar clientes',
            importJobs: 'Importar proyectos',
            jobs: 'proyectos',
            // Joins the imported record kinds with " y " and puts the import type after a comma.
            // For example, "clientes" and "proyectos" with type "etiquetas" give "clientes y
            // proyectos, etiquetas". A single kind has no joiner, while three would repeat it, as
            // in "a y b y c". An empty array would leave the text starting with the comma.
            label: ({importFields, importType}) => `${importFields.join(' y ')}, ${importType}`,
            subtitle: 'Elija cómo gestionar los *clientes* y *proyectos* de NetSuite en Tallivo.',
            title: 'Clientes/proyectos',
        },
        expenseCategories: 'Categorías de gastos',
        expenseCategoriesDescription: 'Las categorías de gastos de NetSuite se importarán a Tallivo como categorías.',
        importCustomFields: {
            chooseOptionBelow: 'Elija una de estas opciones:',
            customLists: {
                addForm: {
                    listNameTitle: 'Elija una lista personalizada',
                    mappingTitle: '¿Cómo debería mostrarse esta lista personalizada en Tallivo?',
                    // The footer is assembled on each call, so `CONST` is read then and not while
                    // this module loads. The three steps come out as 1 to 3, with the shared
                    // global search step first, because the later clicks start from its results.
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'Puede encontrar los ID de campo de transacción en NetSuite siguiendo estos pasos:',
                            [
                                SEARCH_LINE_FIELDS,
                                'Haga clic en una lista personalizada.',
                                'Busque el ID de campo de transacción en el lado izquierdo.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: '¿Cuál es el ID de campo de transacción?',
                },
                addText: 'Añadir lista personalizada',
                emptyTitle: 'Añada una lista personalizada',
                errors: {
                    uniqueTransactionFieldIDError: 'Ya existe una lista personalizada con este ID de campo de transacción',
                },
                fields: {
                    internalID: 'Identificación interna',
                    listName: 'Nombre',
                    mapping: 'Se muestra como',
                    transactionFieldID: 'ID de campo de transacción',
                },
                // Returns the bare link, unlike the footer above, which wraps the same constant in
                // a Markdown sentence. Changing the constant moves both together.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Ver instrucciones detalladas',
                helpText: 'para configurar listas personalizadas.',
                recordTitle: 'Lista personalizada',
                removePrompt: '¿Está seguro de que desea eliminar esta lista personalizada?',
                removeTitle: 'Eliminar lista personalizada',
                title: 'Listas personalizadas',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: '¿Cuál es el nombre del registro personalizado?',
                    // Follows the same route as the script ID footer for custom records: search,
                    // open a record, then look on the left. Only the last step names the internal
                    // ID, so keep the two footers in line when the navigation text changes.
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'Puede encontrar IDs internos de registros personalizados en NetSuite siguiendo estos pasos:',
                            [SEARCH_LINE_FIELDS, 'Haga clic en un registro personalizado.', 'Busque el ID interno en el lado izquierdo.'],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: '¿Cómo debería mostrarse este registro de segmento personalizado en Tallivo?',
                    customRecordName: 'Nombre del registro personalizado',
                    // The whole instruction fits in the lead, so the steps array is deliberately
                    // empty. The builder then drops the list block, and the result is just the
                    // lead, one blank line and the help sentence. The array still has to be
                    // passed, because the parameter is required and `map` is called on it.
                    customRecordNameFooter: () =>
                        withInstructions(
                            'Puede encontrar nombres de registros personalizados en NetSuite introduciendo el "Campo de columna de transacción" en la búsqueda global.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: '¿Cuál es el nombre del registro personalizado?',
                    // Shares its first two steps with the internal ID footer; the third points to
                    // the script ID, which is a different identifier on the same record.
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            'Puede encontrar IDs de script de registro personalizados en NetSuite en:',
                            [SEARCH_LINE_FIELDS, 'Haga clic en un registro personalizado.', 'Busque el ID de script en el lado izquierdo.'],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: '¿Cuál es el ID de columna de transacción?',
                    customSegmentAddTitle: '¿Cuál es el nombre del segmento personalizado?',
                    // The lead holds two paragraphs of its own: the preference that shows internal
                    // IDs has to be enabled first, and only then does the numbered route begin.
                    // Keeping that prerequisite out of the array stops it from becoming step 1 and
                    // shifting the four navigation steps that follow.
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            'En primer lugar, asegúrese de que ha habilitado los ID internos en NetSuite en *Inicio > Establecer preferencias > Mostrar ID interno*.\n\nPuede encontrar los ID internos de los segmentos personalizados en NetSuite en:',
                            [
                                '*Personalización > Listas, registros y campos > Segmentos personalizados*.',
                                'Haga clic en un segmento personalizado.',
                                'Haga clic en el hipervínculo situado junto a *Tipo de registro personalizado*.',
                                'Busque el ID interno en la tabla de la parte inferior.',
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: '¿Cuál es el ID interno?',
                    customSegmentMappingTitle: '¿Cómo debería mostrarse este segmento personalizado en Tallivo?',
                    customSegmentName: 'Nombre del segmento personalizado',
                    // Another footer without steps: the lead names the page directly, so no list
                    // is printed between it and the help sentence.
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Puede encontrar los nombres de los segmentos personalizados en NetSuite en la página *Personalizaciones > Vínculos, registros y campos > Segmentos personalizados*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: '¿Cuál es el nombre del segmento personalizado?',
                    // The third step is one array element built from three lines, so the builder
                    // gives it a single number. Joining with a newline and four spaces places "a."
                    // and "b." indented beneath "3."; passed as separate elements, they would
                    // become "4. a." and "5. b.". The two branches are alternatives: the first is
                    // for showing the segment as a tag on each line item, the second for showing
                    // it as a report field on the whole report.
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'Puede encontrar IDs de script de segmentos personalizados en NetSuite en:',
                            [
                                '*Personalización > Listas, Registros y Campos > Segmentos Personalizados*.',
                                'Haga clic en un segmento personalizado.',
                                [
                                    'Haga clic en la pestaña *Aplicación y abastecimiento*, cerca de la parte inferior, y después:',
                                    'a. Si desea mostrar el segmento personalizado como una *etiqueta* (a nivel de partida) en Tallivo, haga clic en la subpestaña *Columnas de transacción* y utilice el *ID de campo*.',
                                    'b. Si desea mostrar el segmento personalizado como un *campo de informe* (a nivel de informe) en Tallivo, haga clic en la subpestaña *Transacciones* y utilice el *ID de campo*.',
                                ].join('\n    '),
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: '¿Cuál es el ID de script?',
                    recordTitle: 'Registro personalizado',
                    segmentRecordType: '¿Desea añadir un segmento personalizado o un registro personalizado?',
                    segmentTitle: 'Segmento personalizado',
                },
                addText: 'Añadir segmento/registro personalizado',
                emptyTitle: 'Añada un segmento o un registro personalizado',
                errors: {
                    // Lowercases the entire field name so that it reads naturally mid-sentence:
                    // "Nombre" becomes "nombre". Abbreviations are lowered too, so "ID de script"
                    // appears as "id de script". `fieldName` must be a string, since the method is
                    // called on it without a check.
                    uniqueFieldError: ({fieldName}) => `Ya existe un segmento/registro personalizado con este ${fieldName.toLowerCase()}`,
                },
                fields: {
                    customRecordScriptID: 'ID de columna de transacción',
                    internalID: 'Identificación interna',
                    mapping: 'Se muestra como',
                    scriptID: 'ID de script',
                    segmentName: 'Nombre',
                },
                // Gives the plain link for the segment and record section, separate from the links
                // embedded in the footers above.
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Ver instrucciones detalladas',
                helpText: 'para configurar segmentos/registros personalizados.',
                recordTitle: 'Segmento/registro personalizado',
                removePrompt: '¿Está seguro de que desea eliminar este segmento/registro personalizado?',
                removeTitle: 'Eliminar segmento/registro personalizado',
                title: 'Segmentos/registros personalizados',
            },
            // One type gives "Importados como etiquetas"; two are linked with " y ", as in
            // "Importados como etiquetas y campos de informe". An empty array would leave only the
            // opening words and a trailing space, so callers should pass at least one type.
            label: ({importedTypes}) => `Importados como ${importedTypes.join(' y ')}`,
            // Inserts the field name exactly as given, without the lowercasing used by the
            // uniqueness error, so "ID de script" gives "Por favor, introduzca el ID de script".
            // The article is fixed as masculine singular.
            requiredFieldError: ({fieldName}) => `Por favor, introduzca el ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Elige cómo gestionar las *clases* en Tallivo.',
                title: 'Clases',
            },
            departments: {
                subtitle: 'Elige cómo gestionar los *departamentos* de NetSuite en Tallivo.',
                title: 'Departamentos',
            },
            locations: {
                subtitle: 'Elija cómo gestionar las *ubicaciones* en Tallivo.',
                title: 'Ubicaciones',
            },
        },
        importTaxDescription: 'Importar grupos de impuestos desde NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: 'No importado a Tallivo, aplicado en exportación',
                // Used for the choice that imports nothing: the value is filled in from the
                // employee record at export time. The field name follows "Si usa" with no article,
                // so a plural noun such as "departamentos" fits as it is.
                footerContent: ({importField}) =>
                    `Si usa ${importField} en NetSuite, aplicaremos el conjunto predeterminado en el registro del empleado al exportarlo a Informe de gastos o Entrada de diario.`,
                label: 'Predeterminado del empleado NetSuite',
            },
            REPORT_FIELD: {
                description: 'Nivel de informe',
                footerContent: ({importField}) =>
                    `La selección de ${importField} se aplicará a todos los gastos en el informe de un empleado.`,
                label: 'Campos de informe',
            },
            TAG: {
                description: 'Nivel de línea de pedido',
                // The verb is plural, so `importField` should be a plural noun: "ubicaciones"
                // gives "Se podrán seleccionar ubicaciones para cada gasto individual". This is
                // the finest-grained of the three options, chosen expense by expense.
                footerContent: ({importField}) =>
                    `Se podrán seleccionar ${importField} para cada gasto individual en el informe de un empleado.`,
                label: 'Etiquetas',
            },
        },
    },
    invoiceItem: {
        label: 'Artículo de factura',
        values: {
            create: {
                description: "Crearemos un 'Artículo de línea de factura de Tallivo' para ti al exportar (si aún no existe).",
                label: 'Crear uno para mí',
            },
            select: {
                description: 'Vincularemos las facturas de Tallivo al artículo que selecciones abajo.',
                label: 'Seleccionar existente',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: 'Cuenta de registro del impuesto provincial de los asientos contables',
    journalEntriesTaxPostingAccount: 'Cuenta de registro de impuestos de los asientos contables',
    journalPostingPreference: {
        label: 'Preferencia de registro de los asientos contables',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Entrada única y detallada para cada informe',
            JOURNALS_POSTING_TOTAL_LINE: 'Entrada única para cada gasto individual',
        },
    },
    noAccountsFound: 'No se encontraron cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en NetSuite y sincroniza la conexión de nuevo',
    noItemsFound: 'No se encontraron artículos de factura',
    noItemsFoundDescription: 'Añade artículos de factura en NetSuite y sincroniza la conexión de nuevo',
    noSubsidiariesFound: 'No se encontraron subsidiarias',
    noSubsidiariesFoundDescription: 'Añade una subsidiaria en NetSuite y sincroniza la conexión de nuevo',
    noVendorsFound: 'No se encontraron proveedores',
    noVendorsFoundDescription: 'Añade proveedores en NetSuite y sincroniza la conexión de nuevo',
    nonReimbursableJournalPostingAccount: 'Cuenta de registro de asientos no reembolsables',
    reimbursableJournalPostingAccount: 'Cuenta de registro de asientos reembolsables',
    subsidiary: 'Subsidiaria',
    subsidiarySelectDescription: 'Elige la subsidiaria de NetSuite de la que quieres importar datos.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'En NetSuite, ir a *Configuración > Usuarios/Roles > Tokens de Acceso* > crear un token de acceso para la aplicación "Tallivo" y el rol "Integración Tallivo" o "Administrador".\n\n*Importante:* Asegúrese de guardar el ID y el secreto del Token en este paso. Los necesitará para el siguiente paso.',
                title: 'Crear un token de acceso',
            },
            enableSoapServices: {
                description:
                    'En NetSuite, ir a *Configuración > Empresa > Habilitar funciones > SuiteCloud* > habilitar *Servicios Web SOAP*.',
                title: 'Habilitar servicios web SOAP',
            },
            enableTokenAuthentication: {
                description:
                    'En NetSuite, ir a *Configuración > Empresa > Habilitar Funciones > SuiteCloud* > habilitar *autenticación basada en token*.',
                title: 'Habilitar la autenticación basada en token',
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'ID de Cuenta NetSuite',
                    netSuiteTokenID: 'ID de Token',
                    netSuiteTokenSecret: 'Secreto de Token',
                },
                netSuiteAccountIDDescription: 'En NetSuite, ir a *Configuración > Integración > Preferencias de Servicios Web SOAP*.',
                title: 'Ingresa tus credenciales de NetSuite',
            },
            installBundle: {
                description:
                    'En NetSuite, ir a *Personalización > SuiteBundler > Buscar e Instalar Paquetes* > busca "Tallivo" > instala el paquete.',
                title: 'Instala el paquete de Tallivo',
            },
        },
        title: 'Configuración de NetSuite',
    },
} satisfies TranslationTable['workspace']['netsuite'];
