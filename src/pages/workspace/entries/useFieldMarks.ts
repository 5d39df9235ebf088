import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearPolicyErrorsAt} from '@src/libs/actions/workspaces';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';

type Marked = Parameters<typeof getSettingMarks>[0];

/** Gives the row of a setting its pending mark, its error and the way to put that away. `path` leads from the workspace to the record. */
export function useFieldMarks(record: Marked, ...path: string[]) {
    const {policyID} = useWorkspace();
    return (...fields: string[]) => ({...getSettingMarks(record, ...fields), onClose: () => clearPolicyErrorsAt(policyID, path, fields)});
}
