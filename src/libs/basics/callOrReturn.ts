/** The result of a function, or the value that stands in its place. */
export function callOrReturn<Value extends string | number | boolean | object | null | undefined, Args extends unknown[]>(
    valueOrFunction: Value | ((...args: Args) => Value),
    ...args: Args
): Value {
    return typeof valueOrFunction === 'function' ? valueOrFunction(...args) : valueOrFunction;
}
