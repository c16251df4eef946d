/*
 * Shows a showtime's hall, lets the guest choose seats in it and reports which selection rules the
 * choice breaks. The data takes two paths: a reduced picture of it feeds the appearance rules, the
 * hall and the legend, while the full data feeds the choice and its validation. The selection
 * isn't kept here: it comes in as ids, and a tap sends the new seats out through the events, so
 * the map shows them once the parent passes them back. The parent starts a validation through the
 * ref, and the violations found stay until the guest changes the choice or the next validation
 * replaces them.
 */
import { useEffect, useImperativeHandle, useMemo, useState } from "react";
import { dismissNotification, NotificationType } from "ulk-domain/notifications";
import {
  getClosedAreaLimits,
  getRequiredSeatCount,
  getSeatsById,
  SeatSelectionRuleName,
} from "ulk-domain/seats";
import type { SeatMapData } from "ulk-domain/seats";
import { CounterStyle } from "../../../basics/counter/Counter.tsx";
import { Notification } from "../../../basics/notification/Notification.tsx";
import { notificationId } from "../../../basics/notification/notificationId.ts";
import { AnimateOut } from "../../../basics/presence/AnimateOut.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUnchanged } from "../../../frame/hooks/useUnchanged.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { getAppearanceRulesBySeatId } from "../appearance/seatAppearanceRules.ts";
import { createHall } from "../map/createHall.ts";
import { SeatPickerZoomController } from "../map/SeatPickerZoomController.tsx";
import { SelectedSeatsContext } from "../map/SelectedSeatsContext.ts";
import { SeatDescriptions } from "./SeatDescriptions.tsx";
import { seatPickerDefaults, seatPickerSchema } from "./SeatPicker.defaults.ts";
import type { SeatPickerProps } from "./SeatPicker.defaults.ts";
import { SeatPickerCounter } from "./SeatPickerCounter.tsx";
import { SeatPickerKeyboardInstructions } from "./SeatPickerKeyboardInstructions.tsx";
import { validateSelectedSeats } from "./selectionRules.ts";
import type { SeatSelectionViolation } from "./selectionRules.ts";
import { useSeatChoice } from "./useSeatChoice.ts";
import { useSeatingConfig, useSeatPickerDisplayText } from "./useSeatPickerSettings.ts";
import "./SeatPicker.css";

const css = cssBlock("wx-seat-picker");
/**
 * The notification is shown and dismissed by this same id, so both places must use it.
 */
const violationsId = notificationId("seat-picker", NotificationType.Error, "invalid-selection");

/** Without what only the choice is checked against. */
const getPictureData = (data: SeatMapData): SeatMapData => ({
  ...data,
  reservedSeatIds: [],
  seatSelectionLimits: {
    min: 0,
    max: 0,
    limitsPerAreaCategory: getClosedAreaLimits(data.seatSelectionLimits),
  },
});

/** The hall of a showtime, where the guest chooses seats. */
export const SeatPicker = (props: SeatPickerProps) => {
  const { data, selectedSeatIds, events, isDisabled } = props;
  const { SeatPickerLegend } = props.subcomponents;
  const config = useSeatingConfig(props.config);
  const texts = useSeatPickerDisplayText(props.displayText);
  const i18n = useI18n();

  // Saving the seats doesn't change it, and must not draw the hall again while the next page opens.
  const picture = useUnchanged(getPictureData(data));
  // getPictureData makes a new object on each render, so this memo and the next one work only
  // because useUnchanged keeps the identity of an equal picture.
  const rulesBySeatId = useMemo(
    () => getAppearanceRulesBySeatId(config.seats.appearanceRules, picture),
    [config, picture],
  );
  const hall = useMemo(
    () => createHall(picture, config, rulesBySeatId),
    [picture, config, rulesBySeatId],
  );
  // Taken from the full data, since the picture has its min and max set to 0.
  const { seatLayout, seatSelectionLimits } = data;
  // The array must stay the same one while the ids and the layout do: undoTap compares it by
  // identity to see whether the last tap changed the choice. An id without a seat is left out, so
  // three ids of which one is unknown count as two seats in the counter and in the validation.
  const selectedSeats = useMemo(
    // An incomplete hall may lack one: the guest then chooses another.
    () => selectedSeatIds.flatMap((id) => getSeatsById(seatLayout).get(id) ?? []),
    [seatLayout, selectedSeatIds],
  );

  const [violations, setViolations] = useState<readonly SeatSelectionViolation[]>([]);
  // Without a dependency list the handle is made anew after each render, so it checks the seats,
  // settings and texts of the latest one. A parent that has just received a change must let it
  // render before it validates, or the earlier choice is checked.
  useImperativeHandle(props.ref, () => ({
    validateSeatSelections: () => {
      const result = validateSelectedSeats(config.selectionRules, texts, data, selectedSeats);
      // Set for a valid choice too, as an empty list takes away the messages of an earlier
      // validation.
      setViolations(result.violatedRules);
      return result;
    },
  }));
  const { handleTap, undoTap } = useSeatChoice({
    selectedSeats,
    limits: seatSelectionLimits,
    events,
    isDisabled,
    // The messages describe the choice as it was validated, so they go as soon as the guest
    // changes it.
    onChanged: () => setViolations([]),
  });

  const { notification, legend, showKeyboardInstructions } = config;
  // Turning the notification off hides only the messages. The violations are still kept, and the
  // counter can still turn to its warning style.
  const hasViolations = notification.show && violations.length > 0;
  const isInList = !notification.displayInline;
  // This also runs on mount, when there are no violations yet, and so dismisses a notification
  // left under the same id. An inline one needs no dismissal, as it goes with the element below.
  useEffect(() => {
    if (isInList && !hasViolations) dismissNotification(violationsId);
  }, [isInList, hasViolations]);

  // Kept here and not in the instructions, because the class of the map depends on it too.
  const [areInstructionsOpen, setAreInstructionsOpen] = useState(false);
  // Zero leaves the counter out, whether it is switched off or no seats are required.
  const requiredSeatCount = config.showCounter
    ? getRequiredSeatCount(seatSelectionLimits.limitsPerAreaCategory)
    : 0;
  const isCountWrong = violations.some(
    ({ name }) => name === SeatSelectionRuleName.MustRespectSeatSelectionLimits,
  );
  const name = i18n.translatable(data.screen.name);
  // Without a format the map gets no screen name, while the descriptions fall back to the plain
  // name.
  const screenName =
    texts.screenNameFormat && i18n.template(texts.screenNameFormat, { screenName: name });

  // The selected seats reach the map through the context and not as a prop, so a new choice leaves
  // the props of SeatPickerZoomController as they were.
  return (
    <div className={css.block()}>
      {requiredSeatCount > 0 && (
        <SeatPickerCounter
          selectedSeatCount={selectedSeats.length}
          requiredSeatCount={requiredSeatCount}
          label={texts.counterLabel}
          style={isCountWrong ? CounterStyle.Warning : CounterStyle.Info}
        />
      )}
      <div className={css.element("legend", { [legend.position]: true })}>
        <SeatPickerLegend data={picture} config={config} rulesBySeatId={rulesBySeatId} />
      </div>
      {showKeyboardInstructions && (
        <div className={css.element("keyboard-instructions")}>
          <SeatPickerKeyboardInstructions
            isOpen={areInstructionsOpen}
            setIsOpen={setAreInstructionsOpen}
            heading={texts.keyboardInstructionsHeading}
            content={texts.keyboardInstructions}
          />
        </div>
      )}
      <div
        className={css.element("map", {
          hasKeyboardInstructions: showKeyboardInstructions,
          keyboardInstructionsOpen: areInstructionsOpen,
        })}
      >
        <SeatDescriptions hall={hall} screenName={screenName || name} />
        <SelectedSeatsContext value={selectedSeats}>
          <SeatPickerZoomController
            hall={hall}
            screenName={screenName}
            isDisabled={isDisabled}
            onTap={handleTap}
            onUndoTap={undoTap}
          />
        </SelectedSeatsContext>
      </div>
      <AnimateOut>
        {hasViolations && (
          <Notification
            id={violationsId}
            type={notification.style}
            messages={violations.map(({ message }) => message)}
            displayInline={notification.displayInline}
            wrapperClassName={css.element("notification")}
          />
        )}
      </AnimateOut>
    </div>
  );
};
SeatPicker.displayName = "SeatPicker";

/**
 * SeatPicker reads the legend from its subcomponents without a fallback, so whoever renders it
 * directly must pass one.
 */
export const WexelSeatPickerComponent = publicComponent(
  SeatPicker,
  seatPickerDefaults,
  seatPickerSchema,
);
