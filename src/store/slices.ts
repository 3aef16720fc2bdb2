// Joins the slices of all areas. Each is kept in the store under its name.
export * from './accounts/slice';
export * from './calendar/slice';
export * from './checkout/slice';
export * from './consentForms/slice';
export * from './finance/slice';
export * from './home/slice';
export * from './loader/slice';
export * from './marketplace/slice';
export * from './practice/aftercareSlice';
export * from './merchant/slice';
export * from './practice/clinicSlices';
export * from './pharmacyOrders/slice';
export * from './prescribers/slice';
export * from './shop/slice';
