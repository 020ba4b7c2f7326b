/** A phone's camera reads barcodes by itself. */
export async function prepareBarcodeReader() {}

/** What the scanner reads without a camera. */
export const plannedScan = async (): Promise<string | null> => null;
