/** Route entries: a path template, and the builder of a concrete address. Templates have no leading "/". */

export type RouteValue = string | number;

/** The template's parameters in order; those that end in "?" may be left out. */
type ParamsOf<Template extends string> = Template extends `${infer Head}/${infer Tail}`
    ? [...ParamsOf<Head>, ...ParamsOf<Tail>]
    : Template extends `:${string}?`
      ? [value?: RouteValue]
      : Template extends `:${string}`
        ? [value: RouteValue]
        : [];

type NamesOf<Template extends string> = Template extends `${infer Head}/${infer Tail}`
    ? NamesOf<Head> | NamesOf<Tail>
    : Template extends `:${string}?`
      ? never
      : Template extends `:${infer Name}`
        ? Name
        : never;

type QueryValue = RouteValue | boolean | undefined;

/** Appends the return target to an address. */
export function getUrlWithBackToParam(url: string, backTo?: string, shouldEncode = true): string {
    if (!backTo) {
        return url;
    }
    return `${url}${url.includes('?') ? '&' : '?'}backTo=${shouldEncode ? encodeURIComponent(backTo) : backTo}`;
}

/** Appends the set members of a record as query parameters. */
export function withQuery(url: string, query: Record<string, QueryValue>): string {
    const pairs = Object.entries(query).flatMap(([name, value]) =>
        value === undefined || value === '' || value === false ? [] : [`${name}=${encodeURIComponent(value)}`],
    );
    return pairs.length === 0 ? url : `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

function fill(template: string, valueOf: (name: string, index: number) => unknown): string {
    let index = 0;
    return template
        .split('/')
        .flatMap((segment) => {
            if (!segment.startsWith(':')) {
                return [segment];
            }
            const value = valueOf(segment.replace(/^:|\?$/g, ''), index++);
            return value === undefined || value === '' ? [] : [encodeURIComponent(value as RouteValue)];
        })
        .join('/');
}

/** The address of a template whose parameters are those of another screen. */
export const fillRoute = (template: string, params: Record<string, unknown>) => fill(template, (name) => params[name]);

/** A route whose builder takes the template's parameters in order, then the return target. */
export function route<const Template extends string>(template: Template) {
    const count = template.split('/').filter((segment) => segment.startsWith(':')).length;
    return {
        route: template,
        getRoute: (...values: [...ParamsOf<Template>, backTo?: string]): string => {
            const list: readonly unknown[] = values;
            return getUrlWithBackToParam(
                fill(template, (_name, index) => list[index]),
                list[count] as string | undefined,
            );
        },
    };
}

/** A route whose builder takes one record: the template's parameters by name, and whatever travels in the query. */
export function namedRoute<Query extends object = object>() {
    return <const Template extends string>(template: Template) => ({
        route: template,
        getRoute: (params: Record<NamesOf<Template>, RouteValue> & Query & {backTo?: string}): string => {
            const {backTo, ...rest} = params as Record<string, QueryValue> & {backTo?: string};
            const names = new Set(
                template.split('/').flatMap((segment) => (segment.startsWith(':') ? [segment.replace(/^:|\?$/g, '')] : [])),
            );
            const query = Object.fromEntries(Object.entries(rest).filter(([name]) => !names.has(name)));
            return getUrlWithBackToParam(
                withQuery(
                    fill(template, (name) => rest[name]),
                    query,
                ),
                backTo,
            );
        },
    });
}
