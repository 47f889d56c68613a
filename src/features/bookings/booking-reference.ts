/** "#NV-00042": how people name a booking to each other. */
export const bookingReference = ({ id }: { id: number }) => `#NV-${String(id).padStart(5, '0')}`;
