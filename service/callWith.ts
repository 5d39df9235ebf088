import type {Call} from './Command';

/** A call with parameters of its own, for work that is a part of another command. */
export function callWith<Name extends string>(call: Call, parameters: Readonly<Partial<Record<Name, unknown>>>): Call<Name> {
    const textOf = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
    const fields = new Map(
        Object.entries(parameters).flatMap(([name, value]) => (value === undefined ? [] : [[name, textOf(value)] as const])),
    );
    return {
        ...call,
        fields,
        text: (name) => fields.get(name) ?? '',
        json: (name) => parameters[name],
        list: () => [],
        file: () => undefined,
    };
}
