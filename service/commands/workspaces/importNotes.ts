import type {Workspace} from './workspace';

/**
 * Where the service notes which tag lists or report fields have come from accounting: those of the present connection, which takes them
 * back with its settings, and those that earlier ones have left.
 */
export const importNotesOf = ({policyID}: Workspace, kind: 'tags' | 'fields') => ({
    own: `imported_${kind}_${policyID}`,
    left: `left_${kind}_${policyID}`,
});

export function namesIn({service}: Workspace, note: string): string[] {
    const noted = service.world.vault.read('service', note);
    return Array.isArray(noted) ? noted.map(String) : [];
}
