import {getPathFromState as toolkitGetPathFromState} from '@react-navigation/core';
import {config} from '../linkingConfig/config';
import type {AnyState} from '../types';

/** The address of a state, with a leading "/". */
export function getPathFromState(state: AnyState): string {
    // The toolkit leaves a slash before the query where an optional part is missing
    return toolkitGetPathFromState(state, config).replace(/(?<=.)\/\?/, '?');
}
