import type {RequestParameters} from '@src/types/lodex/Request';

/** Throws when a command lacks a parameter without which the service cannot answer it. */
export function requireParameters(names: readonly string[], parameters: RequestParameters, commandName: string) {
    const missing = names.find((name) => parameters[name] === undefined || parameters[name] === null);
    if (missing !== undefined) {
        const supplied = Object.keys(parameters).join(', ') || 'none';
        throw new Error(`Parameter ${missing} is required for "${commandName}". Supplied parameters: ${supplied}`);
    }
}
