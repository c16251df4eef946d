/*
 * Draws the first survey question as a small form with a rating and one button. The chosen rating
 * lives in local state as a number; for validation it is turned into a decimal text that fits the
 * question's step, and on submit back into a number. The same validator checks the field by itself
 * and the whole form before sending, and its result supplies the error under the rating. Saving
 * and the handling of a failed save come from useSaveSurveyAnswer.
 */
import { useMemo, useState } from "react";
import { toFixedByStep } from "ulk-domain/records";
import { fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { Form } from "../../forms/form/Form.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import { RatingField } from "../../forms/rating/RatingField.tsx";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { IconPosition, Size } from "../../frame/vocabulary.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import type { FilmSurvey } from "./useFilmSurvey.ts";
import { useSaveSurveyAnswer } from "./useSaveSurveyAnswer.ts";
import "./CompletedOrderSurveyPrompt.css";

/**
 * The prefix for every class name in this form, including the one made for the rating's id.
 */
const css = cssBlock("wx-completed-order-survey-prompt");

/**
 * Starts from the form's defaults and overrides only what differs, so other button settings follow
 * them. The form has no cancel button. Built once outside the component, the object stays the same
 * between renders.
 */
const formConfig = {
  cancelButton: { ...formConfigDefaults.cancelButton, show: false },
  submitButton: {
    ...formConfigDefaults.submitButton,
    size: Size.Medium,
    iconPosition: IconPosition.Left,
  },
};

/** The first question of the survey. The app asks the others. */
export const CompletedOrderSurveyPrompt = ({ survey, question }: FilmSurvey) => {
  // The question's id is also the field's key: the rules, the form's values and the errors must
  // all use it, or the rating would go unchecked.
  const { id, isRequired, range } = question;
  const { minimum, maximum, step } = range;
  const { displayText } = useCompletedOrderComponent();
  const { survey: texts, numberCounterFormat } = useDisplayText();
  const i18n = useI18n();
  const { save, handleFailure } = useSaveSurveyAnswer();
  // Undefined if this question has no answer yet. An earlier answer fills in the rating and can be
  // sent again unchanged.
  const saved = survey.responses.find(({ questionId }) => questionId === id)?.response;
  // The saved answer counts only as the first value, so a survey that is fetched again doesn't
  // overwrite what the guest has chosen since.
  const [chosen, setChosen] = useState(saved);
  // Compares with undefined rather than testing for truth, since 0 may be a valid rating where the
  // range allows it. No choice stays undefined, which lets the required rule catch it.
  const value = chosen === undefined ? undefined : toFixedByStep(chosen, step);

  // Keeps the same rules object until the question's id, limits or required state change, so the
  // validator isn't handed new rules at each render, for instance after each star.
  const validation = useMemo(
    (): Record<string, FieldValidationConfig> => ({
      [id]: { type: "Decimal", required: isRequired, range: { min: minimum, max: maximum } },
    }),
    [id, isRequired, minimum, maximum],
  );
  // The form calls validateForm before it submits and the rating calls validateField; both report
  // through this one result.
  const { validator, validationResult } = useFormValidator(validation);
  return (
    <div className={css.block()}>
      <div className={css.element("heading")}>{i18n.translatable(survey.title)}</div>
      <div className={css.element("page-counter")}>
        {i18n.template(numberCounterFormat, {
          numerator: 1,
          // The last page says thank you.
          denominator: survey.pages.length + 1,
        })}
      </div>
      <Form
        className={css.element("form")}
        config={formConfig}
        displayText={{ submitButtonLabel: displayText.surveyPromptSubmitButtonLabel }}
        validator={() => validator.validateForm({ [id]: value })}
        events={{
          // An optional question can be sent without a choice, and undefined then has to stay
          // undefined, as Number(undefined) would give NaN. The fourth star goes out as the number
          // 4, not as text.
          onSubmit: () => save(question, value === undefined ? undefined : Number(value)),
          onAfterFailedSubmit: handleFailure,
        }}
      >
        <RatingField
          id={fieldInputClassName(css, "FilmRating")}
          className={css.element("rating")}
          mode={question.displayType === "Stars" ? "stars" : "numbers"}
          minimum={minimum}
          maximum={maximum}
          displayText={{
            label: i18n.translatable(question.title),
            requiredMessage: texts.requiredQuestionMessage,
          }}
          initialValue={saved}
          error={validationResult.validationErrors[id]}
          validationConfig={validation[id]}
          validate={(rating) =>
            validator.validateField(
              id,
              rating === undefined ? undefined : toFixedByStep(rating, step),
            )
          }
          onChangeValue={setChosen}
        />
      </Form>
    </div>
  );
};
// Names the component for React's developer tools, whatever the build does to function names.
CompletedOrderSurveyPrompt.displayName = "CompletedOrderSurveyPrompt";
