/*
 * Holds the German labels, help texts and error messages for editing a workspace's basic settings,
 * such as its name, currency and type. Only the explanation of a locked currency needs data from
 * the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext:
        'Eine Adresse des Arbeitsbereichs ist erforderlich, um Tallivo Travel zu aktivieren. Bitte geben Sie eine Adresse ein, die mit Ihrem Unternehmen verbunden ist.',
    avatarUploadFailureMessage: 'Beim Hochladen des Avatars ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    // The value is joined to the noun by a hyphen, so a short code reads best: 'EUR' gives
    // 'EUR-Bankkonto'. The argument object is required, since destructuring undefined throws.
    currencyInputDisabledText: ({currency}) =>
        `Die Standardwährung kann nicht geändert werden, da dieser Arbeitsbereich mit einem ${currency}-Bankkonto verknüpft ist.`,
    currencyInputHelpText: 'Alle Ausgaben in diesem Arbeitsbereich werden in diese Währung umgerechnet.',
    currencyInputLabel: 'Standardwährung',
    descriptionInputLabel: 'Beschreibung',
    genericFailureMessage: 'Beim Aktualisieren des Arbeitsbereichs ist ein Fehler aufgetreten. Bitte versuchen Sie es erneut.',
    initialValueInputLabel: 'Anfangswert',
    nameInputHelpText: 'Unter diesem Namen erscheint Ihr Arbeitsbereich.',
    nameInputLabel: 'Name',
    nameIsRequiredError: 'Sie müssen Ihrem Arbeitsbereich einen Namen geben',
    policy: 'Ausgabenrichtlinie',
    save: 'Speichern',
    typeInputLabel: 'Typ',
} satisfies TranslationTable['workspace']['editor'];
