/*
 * Supplies the German wording for the tax screens of a workspace: action labels, confirmations,
 * failure messages and field names. Plain entries are ready strings, while entries that depend on
 * data are functions returning the finished text or a pair of singular and plural forms. The
 * closing satisfies clause checks the object against the tax section of TranslationTable and also
 * gives the arrow functions their parameter types, which is why the destructured arguments carry
 * no annotations.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Steuersatz löschen',
        deleteMultiple: 'Steuersätze löschen',
        disable: 'Steuersatz deaktivieren',
        // Returns both forms and takes no count, so choosing between one and other is left to the
        // caller. Keep both keys when rewording.
        disableTaxRates: () => ({one: 'Steuersatz deaktivieren', other: 'Steuersätze deaktivieren'}),
        enable: 'Steuersatz aktivieren',
        // Follows the same one/other shape as disableTaxRates, so the two actions can be handled
        // alike.
        enableTaxRates: () => ({one: 'Steuersatz aktivieren', other: 'Steuersätze aktivieren'}),
    },
    addRate: 'Steuersatz hinzufügen',
    customTaxName: 'Benutzerdefinierter Steuername',
    // The noun is fixed in the plural, so the sentence is meant for a count above one: a taxAmount
    // of 3 gives "Möchten Sie wirklich 3 Steuern löschen?". The single case has its own entry,
    // deleteTaxConfirmation.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Möchten Sie wirklich ${taxAmount} Steuern löschen?`,
    deleteTaxConfirmation: 'Möchten Sie diese Steuer wirklich löschen?',
    error: {
        createFailureMessage:
            'Beim Erstellen des Steuersatzes ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut oder bitten Sie Valetor um Hilfe.',
        customNameRequired: 'Der benutzerdefinierte Steuername ist erforderlich',
        deleteFailureMessage:
            'Beim Löschen des Steuersatzes ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut oder bitten Sie Valetor um Hilfe.',
        taxCodeAlreadyExists: 'Dieser Steuercode wird bereits verwendet',
        taxRateAlreadyExists: 'Dieser Steuername wird bereits verwendet',
        updateFailureMessage:
            'Beim Aktualisieren des Steuersatzes ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut oder bitten Sie Valetor um Hilfe.',
        updateTaxClaimableFailureMessage: 'Der erstattungsfähige Teil muss geringer sein als der Distanzsatzbetrag.',
        valuePercentageRange: 'Bitte geben Sie einen gültigen Prozentsatz zwischen 0 und 100 ein.',
    },
    findTaxRate: 'Steuersatz finden',
    foreignDefault: 'Standard für Fremdwährungen',
    // The result contains an anchor tag, so it has to be shown by something that renders markup,
    // otherwise the tag appears as text. settingsLink becomes the link target and connectionName
    // part of the link text.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Die Steuern unten werden aus den <a href="${settingsLink}">Einstellungen von ${connectionName}</a> importiert.`,
    subtitle: 'Fügen Sie Steuernamen und Steuersätze hinzu und legen Sie Standardwerte fest.',
    taxCode: 'Steuercode',
    taxRate: 'Steuersatz',
    taxReclaimableOn: 'Steuer erstattungsfähig auf',
    updateTaxCodeFailureMessage: 'Beim Aktualisieren des Steuercodes ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    value: 'Wert',
    workspaceDefault: 'Standard für Arbeitsbereichswährung',
} satisfies TranslationTable['workspace']['taxes'];
