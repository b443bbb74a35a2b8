export { CompleteDetailsForm, type SubmitDetails } from './CompleteDetailsForm';
export {
  groupCategoriesByParent,
  groupEnabledCategories,
  OrganizationCategoriesResource,
} from './categories';
export { observationsInEffect } from './categoryObservations';
export { RegistrationCodeDialog } from './RegistrationCodeDialog';
export { useUpdateProfile } from './useUpdateProfile';
