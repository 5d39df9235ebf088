export const getCurrentUrl = () => window.location.href;

/** Whether the page was opened by a link that asks for a workspace's admin room. */
export function shouldOpenOnAdminRoom(): boolean {
    const url = getCurrentUrl();
    return URL.canParse(url) && new URL(url).searchParams.get('openOnAdminRoom') === 'true';
}
