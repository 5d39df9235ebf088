import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getLengthError} from '@src/libs/validation/getLengthError';

/** What is wrong with a workspace's name. An emoji counts as one character. */
export function getWorkspaceNameError(name: string): string | undefined {
    const {length} = Array.from(name.trim());
    if (length === 0) {
        return translateLocal('workspace.editor.nameIsRequiredError');
    }
    const limit = CONST.TITLE_CHARACTER_LIMIT;
    return getLengthError(length, limit);
}
