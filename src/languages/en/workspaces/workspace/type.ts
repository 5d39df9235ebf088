/**
 * Display names for three workspace types, looked up by lower-case key.
 */
export const type = {
    free: 'Free',
    gathra: 'Gathra',
    plenar: 'Plenar',
};
