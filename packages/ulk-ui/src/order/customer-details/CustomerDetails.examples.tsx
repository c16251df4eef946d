/*
 * Sample renderings of the customer form and the saved summary, each keyed by its title. The saved
 * ones draw the inner preview and get their customer as a prop, while the form is drawn through
 * its public component.
 */
import { FieldSkeleton } from "../../forms/field/FieldSkeleton.tsx";
import { customerDetailsDefaults } from "./CustomerDetails.defaults.ts";
import { CustomerDetailsFormFieldName } from "./customerDetailsFields.ts";
import { WexelCustomerDetailsFormComponent } from "./CustomerDetailsForm.tsx";
import { WexelCustomerDetailsFormFieldComponent } from "./CustomerDetailsFormField.tsx";
import { CustomerDetailsPreview } from "./CustomerDetailsPreview.tsx";
import { CustomerDetailsSkeleton } from "./CustomerDetailsSkeleton.tsx";

const mira = {
  name: { givenName: "Mira", familyName: "Halvorsen" },
  email: "mira.halvorsen@post.example",
  phoneNumber: "+49 30 555 0142",
};

/**
 * The name doubles as the React key, so a name may be passed only once per call.
 */
const drawFields = (...names: CustomerDetailsFormFieldName[]) =>
  names.map((name) => <WexelCustomerDetailsFormFieldComponent key={name} name={name} />);

const { GivenName, FamilyName, Email, PhoneNumber, TaxNumber } = CustomerDetailsFormFieldName;

/**
 * The preview is drawn with complete props, so the defaults are spread in by hand. Where config is
 * replaced, its defaults are spread again inside, or summaryFields would be missing.
 */
export const customerDetailsExamples = {
  Form: (
    <WexelCustomerDetailsFormComponent config={{ submitButton: { show: true } }}>
      {drawFields(GivenName, FamilyName, Email, PhoneNumber, TaxNumber)}
    </WexelCustomerDetailsFormComponent>
  ),
  "Form, loading": [1, 2].map((field) => <FieldSkeleton key={field} showLabel />),
  Saved: <CustomerDetailsPreview {...customerDetailsDefaults} orderCustomer={mira} />,
  "Saved, can't be changed": (
    <CustomerDetailsPreview
      {...customerDetailsDefaults}
      config={{ ...customerDetailsDefaults.config, isDisabled: true }}
      orderCustomer={{ ...mira, phoneNumber: undefined }}
    />
  ),
  Loading: <CustomerDetailsSkeleton />,
};
