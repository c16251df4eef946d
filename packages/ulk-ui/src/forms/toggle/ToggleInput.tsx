import type { DisplayTextLabel } from "ulk-domain/notifications";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAssets } from "../../frame/useUlkContext.ts";
import "./ToggleInput.css";

interface ToggleInputProps {
  /** After the switch, and clickable too. */
  label: DisplayTextLabel;
  /** Whether it is on. */
  value: boolean;
  onChangeValue: (isOn: boolean) => void;
  /** Shows a loading icon, and ignores clicks. */
  loading?: boolean;
  disabled?: boolean;
  className?: string;
}

const css = cssBlock("wx-toggle-input");

/** A switch for what takes effect at once. */
export const ToggleInput = (props: ToggleInputProps) => {
  const { label, value, onChangeValue, loading, disabled, className } = props;
  const { loadingIconName } = useAssets();
  return (
    <label className={css.block({ on: value, loading, disabled }, className)}>
      <input
        type="checkbox"
        role="switch"
        className={css.element("input")}
        checked={value}
        // With `disabled` it would lose the focus while it loads.
        disabled={disabled && !loading}
        aria-disabled={loading || undefined}
        onChange={(event) => {
          if (!loading) onChangeValue(event.currentTarget.checked);
        }}
      />
      <span className={css.element("track")}>
        <span className={css.element("thumb")}>
          {loading && <Icon name={loadingIconName} className={css.element("loading-icon")} />}
        </span>
      </span>
      <DisplayText label={label} />
    </label>
  );
};
ToggleInput.displayName = "ToggleInput";
