/*
 * Spanish texts for connecting Sage Intacct and deciding how its data is imported. A lookup table
 * outside the exported object translates mapping names, and the mappingTitle entry reads it with a
 * general fallback. Other functions insert a title or a count; the remaining entries are fixed
 * strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined for the type checker, which is why readers need a
 * fallback. Keys are matched exactly, including case.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'departamentos',
    classes: 'clases',
    locations: 'ubicaciones',
    customers: 'clientes',
    projects: 'proyectos',
};

export const intacct = {
    accountTypesDescription: 'Su plan de cuentas de Sage Intacct se importará a Tallivo como categorías.',
    addAUserDefinedDimension: 'Añadir una dimensión definida por el usuario',
    addUserDefinedDimension: 'Añadir dimensión definida por el usuario',
    detailedInstructionsLink: 'Ver instrucciones detalladas',
    detailedInstructionsRestOfSentence: ' para añadir dimensiones definidas por el usuario.',
    dimensionExists: 'Ya existe una dimensión con este nombre.',
    displayedAsReportFieldDescription: 'La selección de departamento se aplicará a todos los gastos del informe de un empleado.',
    displayedAsTagDescription: 'Se podrá seleccionar el departamento para cada gasto del informe de un empleado.',
    downloadTallivoPackage: 'Descargar el paquete Tallivo para Sage Intacct',
    employeeDefault: 'Predeterminado del empleado de Sage Intacct',
    employeeDefaultDescription: 'Si el empleado tiene un departamento predeterminado, se aplicará a sus gastos en Sage Intacct.',
    enterCredentials: 'Introduzca sus credenciales de Sage Intacct',
    entity: 'Entidad',
    expenseTypes: 'Tipos de gasto',
    expenseTypesDescription: 'Los tipos de gasto de Sage Intacct se importarán a Tallivo como categorías.',
    followSteps: 'Siga los pasos de nuestras instrucciones para conectarse a Sage Intacct',
    importTaxDescription: 'Importar las tasas de impuesto de compras desde Sage Intacct.',
    integrationName: 'Nombre de la integración',
    // The key projects gives "proyectos", while a key absent from the table, such as items, gives
    // the general word "asignaciones".
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'asignaciones',
    prerequisitesTitle: 'Antes de conectar...',
    removeDimension: 'Eliminar dimensión definida por el usuario',
    removeDimensionPrompt: '¿Está seguro de que desea eliminar esta dimensión definida por el usuario?',
    sageIntacctSetup: 'Configuración de Sage Intacct',
    // Inserts mappingTitle as received and translates nothing. Passing the result of the
    // mappingTitle entry shows "proyectos", whereas passing the raw key would show "projects".
    toggleImportTitle: ({mappingTitle}) => `Elija cómo gestionar en Tallivo los datos de Sage Intacct: <strong>${mappingTitle}</strong>.`,
    userDefinedDimension: 'Dimensión definida por el usuario',
    userDefinedDimensions: 'Dimensiones definidas por el usuario',
    // The two forms differ in kind: one is a finished string, while other is a function that must
    // be called with the count, so 3 gives "3 UDD añadidas".
    userDimensionsAdded: () => ({one: '1 UDD añadida', other: (count) => `${count} UDD añadidas`}),
} satisfies TranslationTable['workspace']['intacct'];
