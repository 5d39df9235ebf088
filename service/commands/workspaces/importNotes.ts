import {difference, findKey, mapValues} from 'es-toolkit';
import {tagOrderNote} from '../../books';
import {fieldsAt, textOf} from '../../store/records';
import type {StoredPolicy, Workspace} from './workspace';

/**
 * Where the service notes which tag lists or report fields have come from accounting: those of the present connection, which takes them
 * back with its settings, and those that earlier ones have left.
 */
export const importNotesOf = ({policyID}: Pick<Workspace, 'policyID'>, kind: 'tags' | 'fields') => ({
    own: `imported_${kind}_${policyID}`,
    left: `left_${kind}_${policyID}`,
});

export function namesIn({service}: Workspace, note: string): string[] {
    const noted = service.world.vault.read('service', note);
    return Array.isArray(noted) ? noted.map(String) : [];
}

export const lentFeaturesNote = (policyID: string) => `lentFeatures_${policyID}`;
/** Absent only while the tax rates are those of the present connection. */
export const disabledRatesNote = (policyID: string) => `disabledRates_${policyID}`;
export const givenNamesNote = (policyID: string) => `givenNames_${policyID}`;
export const invitedEmployeesNote = (policyID: string) => `invitedEmployees_${policyID}`;

/** What admins have called the tag lists that come from accounting, by the names that these have there. */
export const givenNamesOf = ({service, policyID}: Workspace): Record<string, string> =>
    mapValues(fieldsAt(service.world.vault.read('service', givenNamesNote(policyID))), textOf);

/** A list that accounting has brought, or has added its tags to, stays the same under another name. */
export function renameImported(workspace: Workspace, oldName: string, newName: string) {
    const given = givenNamesOf(workspace);
    const notes = Object.values(importNotesOf(workspace, 'tags')).filter((note) => namesIn(workspace, note).includes(oldName));
    const nameThere = findKey(given, (name) => name === oldName) ?? (notes.length > 0 ? oldName : undefined);
    if (!nameThere) {
        return;
    }
    for (const note of notes) {
        workspace.change.note(
            note,
            namesIn(workspace, note).map((name) => (name === oldName ? newName : name)),
        );
    }
    workspace.change.note(givenNamesNote(workspace.policyID), {...given, [nameThere]: newName});
}

/** What accounting has brought into a workspace, it has also brought into a copy. Whom an admin has removed there stays away here, too. */
export function copyImportNotes(workspace: Workspace, {id, employeeList = {}}: StoredPolicy) {
    const {service, change, policyID} = workspace;
    const original = {policyID: id};
    const notes = [
        ...Object.values(importNotesOf(original, 'tags')),
        ...Object.values(importNotesOf(original, 'fields')),
        ...[tagOrderNote, givenNamesNote, disabledRatesNote, lentFeaturesNote].map((noteOf) => noteOf(id)),
    ];
    for (const note of notes) {
        change.note(note.replace(id, policyID), service.world.vault.read('service', note) ?? null);
    }
    change.note(invitedEmployeesNote(policyID), difference(namesIn(workspace, invitedEmployeesNote(id)), Object.keys(employeeList)));
}
