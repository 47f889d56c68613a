/** Rwanda's districts, by the province names that the app stores. */
export const DISTRICTS_BY_PROVINCE: Record<string, string[]> = {
  Kigali: ['Gasabo', 'Kicukiro', 'Nyarugenge'],
  East: ['Bugesera', 'Gatsibo', 'Kayonza', 'Kirehe', 'Ngoma', 'Nyagatare', 'Rwamagana'],
  North: ['Burera', 'Gakenke', 'Gicumbi', 'Musanze', 'Rulindo'],
  South: ['Gisagara', 'Huye', 'Kamonyi', 'Muhanga', 'Nyamagabe', 'Nyanza', 'Nyaruguru', 'Ruhango'],
  West: ['Karongi', 'Ngororero', 'Nyabihu', 'Nyamasheke', 'Rubavu', 'Rutsiro', 'Rusizi'],
};

export const DISTRICTS = Object.values(DISTRICTS_BY_PROVINCE).flat();
