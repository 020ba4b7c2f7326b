import wasm from 'zxing-wasm/reader/zxing_reader.wasm';
import { askOutside } from './outside';

const readerFile = typeof wasm === 'string' ? wasm : (wasm as { uri: string }).uri;

/**
 * Most browsers have no barcode reader. The one that comes with the camera would fetch its WebAssembly file from a
 * public address; this gives it the app's own copy.
 */
export async function prepareBarcodeReader() {
  // Fetched here as the camera does it: a fixed import would put the reader into the page's start.
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: { locateFile: () => readerFile } });
}

/** What the scanner reads without a camera: the device service tells it. */
export const plannedScan = async () => (await askOutside<{ scan?: string }>('/device'))?.scan ?? null;
