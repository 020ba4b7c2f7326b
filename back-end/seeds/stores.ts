export type Position = [lng: number, lat: number];

export type Store = {
  code: string;
  name: string;
  line1: string;
  line2?: string;
  town: string;
  postalCode: string;
  position: Position;
  /** The record that the app gets has no position. */
  isUnmapped?: boolean;
  /** One list of numbers for each of its entries. */
  phones?: string[][];
  /** When it closes on any day; null: it never opens. Missing: nobody knows its hours. */
  closes?: [hour: number, minute: number] | null;
  isPharmacy?: boolean;
  isClinic?: boolean;
  /** How the store words that orders can be collected there. */
  pickUp?: string;
  /** What it says about every product that is not sold out. */
  stock?: string;
};

const usual = {
  closes: [19, 0],
  isPharmacy: true,
  pickUp: 'Click & Collect',
  stock: 'In stock',
} satisfies Partial<Store>;

// biome-ignore format: one store a line
export const stores: Store[] = [
  { ...usual, code: '401', name: 'Halwen Claremont', line1: 'Cavendish Corner', line2: '14 Dreyer Street', town: 'Cape Town', postalCode: '7700', position: [18.4649, -33.9812], phones: [['021 555 0101']], isClinic: true },
  { ...usual, code: '402', name: 'Halwen Newlands', line1: 'Dean Street Arcade', line2: '2 Dean Street', town: 'Cape Town', postalCode: '7700', position: [18.462, -33.9745], phones: [['021 555 0102']], closes: [17, 5], stock: 'Low stock' },
  { ...usual, code: '403', name: 'Halwen Kenilworth', line1: 'Kenilworth Centre', line2: 'Doncaster Road', town: 'Cape Town', postalCode: '7708', position: [18.473, -33.9925], phones: [['021 555 0103']], closes: null, stock: 'Out of stock' },
  { ...usual, code: '404', name: 'Halwen Rondebosch', line1: 'Fountain Centre', line2: '45 Main Road', town: 'Cape Town', postalCode: '7700', position: [18.476, -33.963], phones: [['021 555 0104']], isPharmacy: false, pickUp: 'click & COLLECT', stock: 'NA' },
  { ...usual, code: '405', name: 'Halwen Wynberg', line1: 'Maynard Mall', line2: '120 Main Road', town: 'Cape Town', postalCode: '7800', position: [18.469, -34.004], phones: [['021 555 0105'], ['021 555 0125', '021 555 0126']], closes: [0, 0], stock: undefined },
  { ...usual, code: '406', name: 'Halwen Observatory', line1: '88 Lower Main Road', town: 'Cape Town', postalCode: '7925', position: [18.471, -33.938], closes: undefined, pickUp: undefined },
  { ...usual, code: '407', name: 'Halwen Gardens', line1: 'Gardens Centre', line2: 'Mill Street', town: 'Cape Town', postalCode: '8001', position: [18.4172, -33.9315], isUnmapped: true, phones: [['021 555 0107']] },
  { ...usual, code: '408', name: 'Halwen V&A Waterfront', line1: 'Shop 217, Upper Level', line2: 'Dock Road', town: 'Cape Town', postalCode: '8001', position: [18.4207, -33.9036], phones: [['021 555 0108']], isClinic: true },
  { ...usual, code: '409', name: 'Halwen Green Point', line1: 'The Point Centre', line2: '76 Main Road', town: 'Cape Town', postalCode: '8005', position: [18.408, -33.906], phones: [['021 555 0109']] },
  { ...usual, code: '410', name: 'Halwen Sea Point', line1: 'Adelphi Arcade', line2: '127 Main Road', town: 'Cape Town', postalCode: '8005', position: [18.387, -33.918], phones: [['021 555 0110']] },
  { ...usual, code: '451', name: 'Halwen Musgrave', line1: 'Musgrave Centre', line2: '115 Musgrave Road', town: 'Durban', postalCode: '4001', position: [30.999, -29.849], phones: [['031 555 0151']] },
  { ...usual, code: '452', name: 'Halwen Umhlanga', line1: 'Lighthouse Mall', line2: '10 Chartwell Drive', town: 'Umhlanga', postalCode: '4320', position: [31.085, -29.726], phones: [['031 555 0152']] },
  { ...usual, code: '133', name: 'Halwen Polokwane', line1: 'Savannah Mall', line2: 'Grobler Street', town: 'Polokwane', postalCode: '0699', position: [29.45, -23.904], phones: [['015 555 0133']] },
  { ...usual, code: '162', name: 'Halwen Mthatha', line1: 'Circus Triangle', line2: 'Sutherland Street', town: 'Mthatha', postalCode: '5099', position: [28.785, -31.589], phones: [['047 555 0162']] },
];

export const storeOf = (code: string) => stores.find((store) => store.code === code);

export const isPharmacy = (code: string) => storeOf(code)?.isPharmacy === true;
