import {getUrlWithBackToParam, withQuery} from '@src/constants/navigation/route';

/** Codes, proof, and the good news. */
export const SETUP_STEPS = 3;

/** A further step of the set-up, which keeps in mind where it all leads. */
export function getStepRoute(path: string, params: Partial<Record<string, string>> | undefined): string {
    return getUrlWithBackToParam(withQuery(path, {forwardTo: params?.forwardTo}), params?.backTo);
}
