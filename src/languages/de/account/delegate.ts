/*
 * German texts for letting another member act in one's account: choosing an access level,
 * confirming with a magic code, removing access and switching accounts. Role names and
 * descriptions sit in two lookup maps outside the exported object. The role and roleDescription
 * functions read them by the same key, so a new role needs an entry in both.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes the result of a lookup possibly undefined for the compiler, so the code that reads
 * it has to deal with a role that has no entry.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Vollzugriff', submitter: 'Eingeschränkter Zugriff'};

/**
 * The keys must match those of ROLE_NAMES, or a role shows a name without a description.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Erlauben Sie einem anderen Mitglied, alle Aktionen in Ihrem Konto in Ihrem Namen durchzuführen. Dazu gehören Chats, Einreichungen, Genehmigungen, Zahlungen, Einstellungen und mehr.',
    submitter:
        'Erlauben Sie einem anderen Mitglied, die meisten Aktionen in Ihrem Konto in Ihrem Namen durchzuführen. Ausgenommen sind Genehmigungen, Zahlungen, Ablehnungen und Sperren.',
};

export const delegate = {
    accessLevel: 'Zugriffsebene',
    accessLevelDescription:
        'Wählen Sie unten eine Zugriffsebene. Sowohl Vollzugriff als auch eingeschränkter Zugriff erlauben es Sidekars, alle Gespräche und Ausgaben zu sehen.',
    addSidekar: 'Sidekar hinzufügen',
    changeAccessLevel: 'Zugriffsebene ändern',
    changesSetAside: ({email}) =>
        `Einige Änderungen im Konto von ${email} wurden noch nicht gesendet. Sie werden gesendet, sobald Sie wieder zu diesem Konto wechseln.`,
    confirmSidekar: 'Bestätigen Sie unten Ihren Sidekar.',
    enterMagicCode: ({contactMethod}) =>
        `Bitte geben Sie den magischen Code ein, der an ${contactMethod} gesendet wurde, um einen Sidekar hinzuzufügen. Er sollte in ein bis zwei Minuten ankommen.`,
    // For changing a Sidekar who already has access; enterMagicCode is the text for adding one.
    enterMagicCodeUpdate: ({contactMethod}) =>
        `Bitte geben Sie den magischen Code ein, der an ${contactMethod} gesendet wurde, um Ihren Sidekar zu aktualisieren.`,
    genericError: 'Ups, etwas ist schiefgelaufen. Bitte versuche es erneut.',
    makeSureItIsYou: 'Lassen Sie uns sicherstellen, dass Sie es sind',
    membersCanAccessYourAccount: 'Diese Mitglieder können auf Ihr Konto zugreifen:',
    noAccessMessage: 'Als Sidekar hast du keinen Zugriff auf\ndiese Seite. Sorry!\n',
    notAllowed: 'Nicht so schnell...',
    // The result is HTML, and the link target is read from CONST when the function is called.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Als <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">Sidekar</a> für ${accountOwnerEmail} haben Sie nicht die Erlaubnis, diese Aktion durchzuführen. Entschuldigung!`,
    onBehalfOfMessage: ({delegator}) => `im Auftrag von ${delegator}`,
    removeSidekar: 'Sidekar entfernen',
    removeSidekarConfirmation: 'Möchten Sie diesen Sidekar wirklich entfernen?',
    // The default {} allows a call without arguments. The key all gives "Vollzugriff"; a missing
    // role or one without an entry gives undefined, which ?? turns into an empty string.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Sidekar-Zugriff',
    sidekarDelegatedAccess: 'Sidekar: Delegierter Zugriff',
    sidekarDelegatedAccessDescription: 'Erlauben Sie anderen Mitgliedern den Zugriff auf Ihr Konto.',
    switchAccount: 'Konten wechseln:',
    youCanAccessTheseAccounts: 'Auf diese Konten können Sie über den Kontowechsler zugreifen:',
} satisfies TranslationTable['delegate'];
