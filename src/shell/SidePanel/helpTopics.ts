/** What the help panel is about, by the beginning of the address. */
const TOPICS = new Map(
    Object.entries({home: 'inbox', r: 'chats', search: 'reports', workspaces: 'workspaces', settings: 'account'} as const),
);

/** The help for an address, and whether it was written for exactly that one. */
export function findHelpTopic(route: string) {
    const [area = '', ...rest] = route.split('?')[0]?.split('/').filter(Boolean) ?? [];
    const topic = TOPICS.get(area);
    return {topic: topic ?? 'inbox', isExactMatch: !!topic && rest.length === 0} as const;
}
