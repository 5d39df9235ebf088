/*
 * Supplies the Dutch wording for managing workspace members: finding, importing, changing roles,
 * removing, and the errors around it. Fixed texts are plain strings, while texts that name a
 * person or a count are functions that build the sentence from one object argument. Nothing here
 * decides which removal prompt applies; the caller picks the entry that fits the member's role and
 * passes the names in.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check compares keys and value types with the table while keeping the narrower
 * literal type, and it also gives the destructured parameters their types, which is why they carry
 * no annotations.
 */
export const people = {
    addedWithPrimary: 'Sommige leden zijn met hun primaire login toegevoegd.',
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} moet nog een rapport in behandeling afhandelen. Vraag hen dat te doen voordat je hen uit de werkruimte verwijdert.`,
    error: {
        cannotRemove: 'Je kunt jezelf of de eigenaar van de werkruimte niet verwijderen',
        genericAdd: 'Dit lid kon niet aan de werkruimte worden toegevoegd',
        genericRemove: 'Dit lid kon niet uit de werkruimte worden verwijderd',
    },
    findMember: 'Lid zoeken',
    genericFailureMessage: 'Er is een fout opgetreden bij het verwijderen van een lid uit de werkruimte, probeer het opnieuw',
    importMembers: 'Leden importeren',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Toegevoegd via secundaire login ${secondaryLogin}.`,
    makeAdmin: 'Tot beheerder maken',
    makeAuditor: 'Tot auditor maken',
    makeMember: 'Tot lid maken',
    removeGroupMemberButtonTitle: 'Uit groep verwijderen',
    removeMemberPrompt: ({memberName}) => `Weet je zeker dat je ${memberName} wilt verwijderen?`,
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Als je ${approver} uit deze werkruimte verwijdert, vervangen we hen in de goedkeuringsworkflow door ${workspaceOwner}, de eigenaar van de werkruimte.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Als je ${memberName} uit deze werkruimte verwijdert, vervangen we hen als voorkeursexporteur door ${workspaceOwner}, de eigenaar van de werkruimte.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} moet nog onkostendeclaraties goedkeuren. Vraag hen dat te doen, of neem hun rapporten over voordat je hen uit de werkruimte verwijdert.`,
    // Unlike the approver, exporter and technical contact prompts, this one refuses the removal,
    // so it takes no workspaceOwner: a new payer has to be set first. The path quotes menu labels
    // and must follow them if they change.
    removeMemberPromptReimburser: ({memberName}) =>
        `Je kunt ${memberName} niet uit deze werkruimte verwijderen. Stel een nieuwe uitbetaler in via Werkstromen > Betalingen doen of bijhouden en probeer het opnieuw.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Als je ${memberName} uit deze werkruimte verwijdert, vervangen we hen als technisch contactpersoon door ${workspaceOwner}, de eigenaar van de werkruimte.`,
    removeMemberTitle: 'Lid verwijderen',
    // Returns both plural forms and leaves the choice to the caller, since no count is passed in.
    // Only the singular names the member; its wording equals removeMemberPrompt, so change the two
    // together.
    removeMembersPrompt: ({memberName}) => ({
        one: `Weet je zeker dat je ${memberName} wilt verwijderen?`,
        other: 'Weet je zeker dat je deze leden wilt verwijderen?',
    }),
    removeMembersTitle: () => ({one: 'Lid verwijderen', other: 'Leden verwijderen'}),
    // The owner arrives here as ownerName, not workspaceOwner as in the prompts above; a value
    // passed under the wrong key would print as "undefined".
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} is goedkeurder in deze werkruimte. Als je de werkruimte niet meer met hen deelt, vervangen we hen in de goedkeuringsworkflow door de eigenaar van de werkruimte, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Uit chat verwijderen',
    removeWorkspaceMemberButtonTitle: 'Uit werkruimte verwijderen',
    selectAll: 'Alles selecteren',
    transferOwner: 'Eigenaar overdragen',
    // Putting the number after a colon keeps the sentence correct for 0, 1 or more, so no plural
    // forms are needed.
    workspaceMembersCount: ({count}) => `Totaal aantal leden van de werkruimte: ${count}`,
} satisfies TranslationTable['workspace']['people'];
