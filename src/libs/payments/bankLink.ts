/** Some banks ask their customers to sign in on a page of their own, which only a browser may show. */
export const getBankLinkNoticeKey = () => 'bankAccount.desktopConnection' as const;

/** The address at which a bank's own sign-in page has sent the user back; nothing while no bank has. */
export function getBankLinkOAuthRedirectURL(): string | undefined {
    const {href, search} = window.location;
    return new URLSearchParams(search).has('oauth_state_id') ? href : undefined;
}
