/** Whether the camera reads barcodes. */
export const canScanBarcodes = () => true;
