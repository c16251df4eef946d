/*
 * Shows a select for each choice and the examples in one frame per width. The address holds the
 * state: a change submits the form, which reloads the page with the new parameters, and each frame
 * gets the same query to read for itself.
 */
import { createRoot } from "react-dom/client";
import { choices, getChoice } from "./choices.ts";
import "./gallery.css";

const names = Object.keys(choices) as (keyof typeof choices)[];

/**
 * "all" comes first in the list and is no width: it gives frames of 320, 390 and 768 pixels, "390"
 * just one.
 */
const getWidths = () => {
  const [all, ...widths] = choices.width;
  const width = getChoice("width");
  return width === all ? widths : [width];
};

/** The choices above, the components below: in frames, so that media queries see the chosen width. */
const Gallery = () => (
  <>
    <form className="choices" onChange={({ currentTarget }) => currentTarget.submit()}>
      {names.map((name) => (
        <label key={name}>
          {name}{" "}
          <select name={name} defaultValue={getChoice(name)}>
            {choices[name].map((value) => (
              <option key={value}>{value}</option>
            ))}
          </select>
        </label>
      ))}
    </form>
    <main className="frames">
      {getWidths().map((width) => (
        <iframe
          key={width}
          title={`${width} pixels wide`}
          width={width}
          src={`examples.html${window.location.search}`}
        />
      ))}
    </main>
  </>
);

createRoot(document.getElementById("root")!).render(<Gallery />);
