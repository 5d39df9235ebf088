const continuations = new Map<string, string>();

/** Notes that a chat goes on in another one. */
export const noteContinuation = (reportID: string, nextID: string) => continuations.set(reportID, nextID);

/** The chat in which one goes on that was made up here. Whoever holds an ID over a wait, as while files are looked at, asks for it. */
export const getContinuation = (reportID: string | undefined) => continuations.get(reportID ?? '');
