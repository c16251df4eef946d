/*
 * Stands in for the form while it is loading: the children are rendered as they are, and each
 * button that would be shown is replaced by a skeleton of its configured size.
 */
import type { ReactNode } from "react";
import { ButtonSkeleton } from "../../basics/button/ButtonSkeleton.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { FormConfig } from "./formConfig.ts";

interface FormSkeletonProps {
  className?: string;
  showButtons?: boolean;
  config: FormConfig;
  children?: ReactNode;
}

/**
 * The same block name as the real form's, so that the styles for its layout and buttons apply here
 * too.
 */
const css = cssBlock("wx-form");

export const FormSkeleton = ({ className, showButtons, config, children }: FormSkeletonProps) => {
  const { cancelButton, submitButton } = config;
  return (
    <div className={css.block({ skeleton: true }, className)}>
      {children}
      {showButtons && (
        <div className={css.element("buttons")}>
          {cancelButton.show && (
            <ButtonSkeleton size={cancelButton.size} className={css.element("cancel-button")} />
          )}
          {submitButton.show && (
            <ButtonSkeleton size={submitButton.size} className={css.element("submit-button")} />
          )}
        </div>
      )}
    </div>
  );
};
FormSkeleton.displayName = "FormSkeleton";
