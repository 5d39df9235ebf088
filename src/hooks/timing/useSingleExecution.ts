/** Lets an action run once at a time where a press may come twice. On a desktop nothing has to be held back. */
export function useSingleExecution() {
    return {isExecuting: false, singleExecution};
}

function singleExecution<Arguments extends unknown[]>(action?: (...parameters: Arguments) => unknown) {
    return (...parameters: Arguments): void => {
        action?.(...parameters);
    };
}
