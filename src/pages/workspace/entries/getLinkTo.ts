import {environmentURL} from '@src/libs/platform/Environment';

/** The whole address of a page of the client, for the links in texts. */
export const getLinkTo = (route: string): string => `${environmentURL.replace(/\/$/, '')}/${route}`;
