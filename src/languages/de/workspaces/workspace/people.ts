/*
 * Holds the German texts for managing workspace members: adding, importing, changing roles and
 * removing. Plain labels are strings, while messages that name a person are functions that build
 * the sentence from the values passed in. Removal has several prompts, one for each role the
 * member may hold, and the caller picks the one that fits, since nothing here inspects the member.
 * Texts that differ by quantity return a one/other pair and leave that choice to the caller as
 * well.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Because of the `satisfies` check at the end, a key the table type requires cannot be dropped or
 * misspelled here without a compile error.
 */
export const people = {
    addedWithPrimary: 'Einige Mitglieder wurden mit ihren primären Anmeldungen hinzugefügt.',
    // The name opens the sentence and is followed by a singular verb, so pass one member, not a
    // joined list.
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} muss noch einen offenen Bericht bearbeiten. Bitten Sie die Person, dies zu erledigen, bevor Sie sie aus dem Arbeitsbereich entfernen.`,
    error: {
        cannotRemove: 'Sie können sich selbst oder den Inhaber des Arbeitsbereichs nicht entfernen.',
        genericAdd: 'Beim Hinzufügen dieses Arbeitsbereichsmitglieds ist ein Problem aufgetreten',
        genericRemove: 'Beim Entfernen dieses Arbeitsbereichsmitglieds ist ein Problem aufgetreten',
    },
    findMember: 'Mitglied finden',
    genericFailureMessage:
        'Beim Entfernen eines Mitglieds aus dem Arbeitsbereich ist ein Fehler aufgetreten, bitte versuchen Sie es erneut.',
    importMembers: 'Mitglieder importieren',
    // The login is inserted as given, directly before the closing full stop.
    invitedBySecondaryLogin: ({secondaryLogin}) => `Hinzugefügt durch sekundären Login ${secondaryLogin}.`,
    makeAdmin: 'Zum Admin machen',
    makeAuditor: 'Zum Prüfer machen',
    makeMember: 'Zum Mitglied machen',
    removeGroupMemberButtonTitle: 'Aus Gruppe entfernen',
    // The plain confirmation, with no consequence mentioned. The role-specific prompts below
    // replace it when removal changes something else in the workspace or has to wait.
    removeMemberPrompt: ({memberName}) => `Möchten Sie ${memberName} wirklich entfernen?`,
    // The person being removed arrives as `approver` here, not as `memberName` as in the
    // neighbouring prompts. The text announces that the workspace owner takes over in the approval
    // workflow, so both names are needed.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Wenn du ${approver} aus diesem Arbeitsbereich entfernst, ersetzen wir diese Person im Genehmigungsworkflow durch ${workspaceOwner}, den/die Eigentümer(in) des Arbeitsbereichs.`,
    // Tells the reader that the owner becomes the preferred exporter once this member is gone. The
    // text is a statement of the outcome; the reassignment itself has to happen elsewhere.
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Wenn du ${memberName} aus diesem Arbeitsbereich entfernst, wird ${workspaceOwner}, der/die Inhaber/in des Arbeitsbereichs, als bevorzugte/r Exporteur/in festgelegt.`,
    // Asks for outstanding approvals to be finished or taken over first, so it names no successor
    // and needs just the member.
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} muss noch Spesenabrechnungen genehmigen. Bitten Sie sie/ihn darum oder übernehmen Sie die Berichte, bevor Sie die Person aus dem Arbeitsbereich entfernen.`,
    // Says the removal is not possible until a new payer is chosen, unlike the approver, exporter
    // and technical contact prompts, which announce the owner as replacement. The menu path is
    // written out in the sentence, so it must be kept in step with the labels used for those
    // screens.
    removeMemberPromptReimburser: ({memberName}) =>
        `Sie können ${memberName} nicht aus diesem Arbeitsbereich entfernen. Bitte legen Sie unter Arbeitsabläufe > Zahlungen vornehmen oder verfolgen einen neuen Zahler fest und versuchen Sie es dann erneut.`,
    // Same pattern as the exporter prompt: the member leaves and the owner takes over, here as
    // technical contact.
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Wenn du ${memberName} aus diesem Arbeitsbereich entfernst, ersetzen wir sie/ihn als technischen Kontakt durch ${workspaceOwner}, den/die Eigentümer(in) des Arbeitsbereichs.`,
    removeMemberTitle: 'Mitglied entfernen',
    // Returns both plural forms at once and takes no count. `memberName` appears in `one` alone;
    // `other` speaks of "diese Mitglieder", so the name has no effect when several people are
    // selected.
    removeMembersPrompt: ({memberName}) => ({
        one: `Möchten Sie ${memberName} wirklich entfernen?`,
        other: 'Möchten Sie diese Mitglieder wirklich entfernen?',
    }),
    // A function even though it needs no input, so it must be called before `one` or `other` can
    // be read.
    removeMembersTitle: () => ({one: 'Mitglied entfernen', other: 'Mitglieder entfernen'}),
    // The owner is passed as `ownerName` here, whereas the role prompts above call it
    // `workspaceOwner`; the keys are not interchangeable.
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} ist ein Genehmiger in diesem Arbeitsbereich. Wenn Sie diesen Arbeitsbereich mit ihnen nicht mehr teilen, ersetzen wir sie im Genehmigungsprozess durch den Arbeitsbereichsinhaber, ${ownerName}.`,
    removeRoomMemberButtonTitle: 'Aus dem Chat entfernen',
    removeWorkspaceMemberButtonTitle: 'Aus dem Arbeitsbereich entfernen',
    selectAll: 'Alle auswählen',
    transferOwner: 'Besitzer übertragen',
    // The count follows a colon, so one wording serves every quantity: 0 gives "Gesamtanzahl der
    // Arbeitsbereichsmitglieder: 0", and no one/other pair is needed.
    workspaceMembersCount: ({count}) => `Gesamtanzahl der Arbeitsbereichsmitglieder: ${count}`,
} satisfies TranslationTable['workspace']['people'];
