/** Texts that only the clubs' pages show. */
export const clubTexts = {
  BabyClub: 'Baby Club',
  SeniorsClub: 'Seniors Club',
  UpdateBabyClub: 'Update Baby Club',
  Child: (place: number) => `Child ${place}`,
  LeavesAtThree: (name: string) => `At 36 months old, ${name} will automatically get removed from Halwen BabyClub.`,
};
