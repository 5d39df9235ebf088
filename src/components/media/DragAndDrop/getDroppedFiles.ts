/** The items stand in the order of the files, and tell folders from them. */
export function getDroppedFiles({dataTransfer}: DragEvent) {
    return {files: [...(dataTransfer?.files ?? [])], items: [...(dataTransfer?.items ?? [])].filter(({kind}) => kind === 'file')};
}
