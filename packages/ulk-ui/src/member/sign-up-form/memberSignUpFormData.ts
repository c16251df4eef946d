/*
 * Holds the starting values of the sign-up form and turns what was typed into the request for the
 * domain.
 */
import { buildMemberPersonalDetails } from "../details-form/buildMemberPersonalDetails.ts";
import { defaultMemberFormData } from "../details-form/memberFormData.ts";

export const emptyMemberSignUpFormData = {
  ...defaultMemberFormData,
  username: "",
  email: "",
  password: "",
};
export type MemberSignUpFormData = typeof emptyMemberSignUpFormData;

/**
 * A credential left blank becomes undefined, so an identifier that the form does not ask for is
 * not sent as empty text.
 */
export const buildMemberSignUpRequest = (formData: MemberSignUpFormData, clubId?: number) => ({
  credentials: {
    username: formData.username || undefined,
    email: formData.email || undefined,
    password: formData.password || undefined,
  },
  clubMembership: { clubId },
  personalDetails: buildMemberPersonalDetails(formData),
  acceptedTermsAndConditions: formData.termsAndConditions,
});
