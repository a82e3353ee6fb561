/** Whether the camera reads barcodes: some browsers do so by themselves, the others leave it to typing. */
export const canScanBarcodes = () => 'BarcodeDetector' in globalThis && Boolean(navigator.mediaDevices);
