/*
 * Supplies the Polish texts for managing workspace members: adding, changing roles and removing.
 * The removal prompts vary with the person's role: some announce that the workspace owner takes
 * over, others say what must be done before removal is possible. Choosing the right one is up to
 * the caller.
 */
import type {TranslationTable} from '@src/languages/types';

export const people = {
    addedWithPrimary: 'Niektórych członków dodano z ich głównymi loginami.',
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} ma raport w toku, który wymaga działania. Zanim usuniesz tę osobę z przestrzeni roboczej, poproś ją o jego wykonanie.`,
    error: {
        cannotRemove: 'Nie możesz usunąć siebie ani właściciela przestrzeni roboczej.',
        genericAdd: 'Wystąpił problem z dodaniem tego członka do przestrzeni roboczej',
        genericRemove: 'Wystąpił problem z usunięciem tego członka z przestrzeni roboczej',
    },
    findMember: 'Znajdź członka',
    genericFailureMessage: 'Wystąpił błąd podczas usuwania członka z przestrzeni roboczej, spróbuj ponownie',
    importMembers: 'Importuj członków',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Dodano przez login dodatkowy ${secondaryLogin}.`,
    makeAdmin: 'Ustaw jako administratora',
    makeAuditor: 'Ustaw jako audytora',
    makeMember: 'Ustaw jako członka',
    removeGroupMemberButtonTitle: 'Usuń z grupy',
    removeMemberPrompt: ({memberName}) => `Czy na pewno chcesz usunąć ${memberName}?`,
    // Takes approver where its siblings take memberName. The word "użytkownika" before the name
    // carries the case ending, so the name itself can be inserted unchanged.
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Jeśli usuniesz użytkownika ${approver} z tej przestrzeni roboczej, w przepływie zatwierdzania zastąpi go jej właściciel, ${workspaceOwner}.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Jeśli usuniesz użytkownika ${memberName} z tej przestrzeni roboczej, jako preferowanego eksportującego zastąpi go jej właściciel, ${workspaceOwner}.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} ma raporty wydatków czekające na zatwierdzenie. Zanim usuniesz tę osobę z przestrzeni roboczej, poproś ją o ich zatwierdzenie lub przejmij nad nimi kontrolę.`,
    // Refuses the removal instead of asking for confirmation: a new reimburser has to be set
    // first, and no owner steps in automatically.
    removeMemberPromptReimburser: ({memberName}) =>
        `Nie możesz usunąć ${memberName} z tej przestrzeni roboczej. Ustaw nową osobę wypłacającą zwroty w Przepływy pracy > Dokonuj lub śledź płatności, a następnie spróbuj ponownie.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Jeśli usuniesz użytkownika ${memberName} z tej przestrzeni roboczej, jako kontakt techniczny zastąpi go jej właściciel, ${workspaceOwner}.`,
    removeMemberTitle: 'Usuń członka',
    // Returns both plural forms and leaves the choice to the caller. Only the singular names the
    // member, so memberName has no effect on the text for several people.
    removeMembersPrompt: ({memberName}) => ({
        one: `Czy na pewno chcesz usunąć ${memberName}?`,
        other: 'Czy na pewno chcesz usunąć tych członków?',
    }),
    removeMembersTitle: () => ({one: 'Usuń członka', other: 'Usuń członków'}),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} jest osobą zatwierdzającą w tej przestrzeni roboczej. Gdy przestaniesz udostępniać im tę przestrzeń roboczą, zastąpimy ich w procesie zatwierdzania właścicielem przestrzeni roboczej, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Usuń z czatu',
    removeWorkspaceMemberButtonTitle: 'Usuń z przestrzeni roboczej',
    selectAll: 'Wybierz wszystko',
    transferOwner: 'Przenieś własność',
    // Placing the number after a colon avoids Polish noun inflection: 1, 2 and 5 all fit the same
    // sentence.
    workspaceMembersCount: ({count}) => `Łączna liczba członków przestrzeni roboczej: ${count}`,
} satisfies TranslationTable['workspace']['people'];
