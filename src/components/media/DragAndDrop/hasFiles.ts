/** Whether what is dragged are files, not words or links. */
export function hasFiles({dataTransfer}: DragEvent): boolean {
    return !!dataTransfer?.types.includes('Files');
}
