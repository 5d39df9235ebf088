/** What a page gets that draws all panes of a table. */
export interface PaneProps<Table> {
    route: {name: keyof Table};
}
