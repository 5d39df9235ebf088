import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';

/** Who may see a pane of accounting, and what it waits for. */
export const CONNECTION_ACCESS = {featureName: CONST.POLICY.MORE_FEATURES.ARE_CONNECTIONS_ENABLED, needsConnectionData: true} as const;

/** The frame of the panes of accounting. */
export function ConnectionLayout(pane: WorkspacePaneProps) {
    return <WorkspacePane {...CONNECTION_ACCESS} {...pane} />;
}
