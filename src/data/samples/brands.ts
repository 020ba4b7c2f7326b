/** Eight digits and capital letters for each maker. */
export const brandCodes: Record<string, string> = {
  'Black Opal': '00000K6O',
  "L'Oreal": '000000AX',
  'Max Factor': '00000B4R',
  Maybelline: '000009ZW',
  'NYX Professional Makeup': '00008NMV',
  'Portia M': '0000LJ37',
  Revlon: '000003XO',
  Revolution: '0000MVRI',
  Rimmel: '00000DUP',
  Smudge: '00000NSM',
  Sorbet: '00000J8F',
  'The Body Shop': '000007X4',
  'Wet n Wild': '00000LY8',
  Yardley: '0000032O',
  AXE: '000002AX',
  Novara: '0000NVRA',
  'Maison Karoo': '0000MKRO',
  'Karoo Care': '0000KRCR',
  Brillo: '0000BRLO',
  'Kaapse Hare': '0000KHRE',
  Halwen: '0000HLWN',
  Somnil: '0000SMNL',
  Duinsand: '0000DNSD',
  Lumela: '0000LMLA',
  Zuurberg: '0000ZRBG',
  Tuinroos: '0000TNRS',
  'Little Heron': '0000LHRN',
  'Zest & Co': '0000ZSTC',
  '7 Dunes': '0000SVND',
  Dassieklip: '0000DSKL',
  Fynveld: '0000FNVL',
  Oryxa: '0000RYXA',
  Suikerveld: '0000SKVL',
  Umoyana: '0000MYNA',
  Vaalbos: '0000VLBS',
  Voltana: '0000VLTN',
};

/** A name as it stands in an address. */
export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
