/*
 * Shows the switch on, off, loading and disabled. Only the first keeps its value in state and can
 * be switched, as the others have a fixed value and ignore changes.
 */
import { useState } from "react";
import { ToggleInput } from "./ToggleInput.tsx";

const label = "Show all films";
const ignore = () => {};

const AllFilms = () => {
  const [value, setValue] = useState(true);
  return <ToggleInput label={label} value={value} onChangeValue={setValue} />;
};

export const toggleInputExamples = {
  On: <AllFilms />,
  Off: <ToggleInput label={label} value={false} onChangeValue={ignore} />,
  Loading: <ToggleInput label={label} value loading onChangeValue={ignore} />,
  Disabled: <ToggleInput label={label} value={false} disabled onChangeValue={ignore} />,
};
