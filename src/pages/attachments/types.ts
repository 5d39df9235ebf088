/** What an address says about the file to show. */
export type AttachmentRouteParams = Record<string, string | undefined>;
