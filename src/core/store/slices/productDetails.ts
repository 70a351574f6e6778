/*
 * Builds the product details slice with the shared shelf factory.
 */
import { createShelfSlice } from '../createShelfSlice';

const detailsSlice = createShelfSlice({ name: 'productsAndServices/details' });

export const detailsSliceAction = detailsSlice.actions;
export const detailsReducer = detailsSlice.reducer;
