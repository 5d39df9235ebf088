export const login = {
    hero: {
        body: 'Body',
        header: 'Header',
    },
};
