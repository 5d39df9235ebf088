/*
 * Checks that a login comes out the same whether encoded once, three times or not at all, and that
 * a stray percent sign survives.
 */
import {expect, it} from 'vitest';
import {decodeContactMethodRouteParam} from './decodeContactMethodRouteParam';

it.each([
    ['ilse%40fjordpost.example', 'ilse@fjordpost.example'],
    ['ilse%252540fjordpost.example', 'ilse@fjordpost.example'],
    ['ilse@fjordpost.example', 'ilse@fjordpost.example'],
    ['100%@fjordpost.example', '100%@fjordpost.example'],
])('reads %s as %s', (param, login) => expect(decodeContactMethodRouteParam(param)).toBe(login));
