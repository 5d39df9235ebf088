import type {addMiddleware} from '@src/libs/server/Network/pipeline';

/** Gives the requests of a client that have no answer yet. A client with modules of its own hands in its own pipeline. */
export function followAnswers(add: typeof addMiddleware): ReadonlySet<Promise<unknown>> {
    const unanswered = new Set<Promise<unknown>>();
    add((response) => {
        const settled = response.catch(() => {}).finally(() => unanswered.delete(settled));
        unanswered.add(settled);
        return response;
    });
    return unanswered;
}
