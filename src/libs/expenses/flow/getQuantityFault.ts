/** What is wrong with the typed quantity of a per diem's line, which must be a whole number. */
export function getQuantityFault(text: string) {
    if (!text) {
        return 'common.error.fieldRequired';
    }
    if (!/^-?\d+$/.test(text)) {
        return 'iou.error.invalidQuantity';
    }
    return Number(text) > 0 ? undefined : 'iou.error.quantityGreaterThanZero';
}
