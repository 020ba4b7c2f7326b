export type Store = {
  code: string;
  name: string;
  line1: string;
  line2?: string;
  town: string;
  postalCode: string;
};

// biome-ignore format: one store a line
export const stores: Store[] = [
  { code: '401', name: 'Halwen Claremont', line1: 'Cavendish Corner', line2: '14 Dreyer Street', town: 'Cape Town', postalCode: '7700' },
  { code: '402', name: 'Halwen Newlands', line1: 'Dean Street Arcade', line2: '2 Dean Street', town: 'Cape Town', postalCode: '7700' },
  { code: '403', name: 'Halwen Kenilworth', line1: 'Kenilworth Centre', line2: 'Doncaster Road', town: 'Cape Town', postalCode: '7708' },
  { code: '404', name: 'Halwen Rondebosch', line1: 'Fountain Centre', line2: '45 Main Road', town: 'Cape Town', postalCode: '7700' },
  { code: '405', name: 'Halwen Wynberg', line1: 'Maynard Mall', line2: '120 Main Road', town: 'Cape Town', postalCode: '7800' },
  { code: '406', name: 'Halwen Observatory', line1: '88 Lower Main Road', town: 'Cape Town', postalCode: '7925' },
  { code: '407', name: 'Halwen Gardens', line1: 'Gardens Centre', line2: 'Mill Street', town: 'Cape Town', postalCode: '8001' },
  { code: '408', name: 'Halwen V&A Waterfront', line1: 'Shop 217, Upper Level', line2: 'Dock Road', town: 'Cape Town', postalCode: '8001' },
  { code: '409', name: 'Halwen Green Point', line1: 'The Point Centre', line2: '76 Main Road', town: 'Cape Town', postalCode: '8005' },
  { code: '410', name: 'Halwen Sea Point', line1: 'Adelphi Arcade', line2: '127 Main Road', town: 'Cape Town', postalCode: '8005' },
  { code: '451', name: 'Halwen Musgrave', line1: 'Musgrave Centre', line2: '115 Musgrave Road', town: 'Durban', postalCode: '4001' },
  { code: '452', name: 'Halwen Umhlanga', line1: 'Lighthouse Mall', line2: '10 Chartwell Drive', town: 'Umhlanga', postalCode: '4320' },
  { code: '133', name: 'Halwen Polokwane', line1: 'Savannah Mall', line2: 'Grobler Street', town: 'Polokwane', postalCode: '0699' },
  { code: '162', name: 'Halwen Mthatha', line1: 'Circus Triangle', line2: 'Sutherland Street', town: 'Mthatha', postalCode: '5099' },
];

export const storeOf = (code: string) => stores.find((store) => store.code === code);
