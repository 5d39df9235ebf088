export {ownCardPages} from './ownCardScreens';

/** Cards that a bank's feed brings into a workspace. */
export const companyCardPages = {};
