/** On phones each frame begins without anything of an earlier one. */
export const forgetPages = () => {};
