import {config} from './config';
import {getStateFromPath} from './getStateFromPath';
import {prefixes} from './prefixes';

/** How addresses and navigation states turn into each other. */
export const linkingConfig = {prefixes, config, getStateFromPath};
