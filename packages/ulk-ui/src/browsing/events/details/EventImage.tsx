/*
 * Shows a poster or a gallery picture of the event from the context. The outer component handles
 * the time before the event is there, and the inner one is mounted only with an event. The media
 * type selects the image address, the placeholder, the alternative text and a CSS modifier.
 */
import { cdnClient } from "ulk-domain/media";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Image } from "../../../basics/image/Image.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { EventOrSkeleton } from "../context/EventOrSkeleton.tsx";
import "./EventImage.css";

export const EventImageMediaType = { Poster: "Poster", Gallery: "Gallery" } as const;
export type EventImageMediaType = keyof typeof EventImageMediaType;

/**
 * Without settings from the app this is a poster, requested from the CDN with a width of 200.
 */
const defaults = {
  config: { mediaType: EventImageMediaType.Poster },
  cdnOptions: { eventImage: { width: 200 } },
};

const { object, oneOf } = validators;

const schema = object({
  config: object({ mediaType: oneOf(EventImageMediaType) }),
  cdnOptions: object({ eventImage: imageSizeSchema }),
});
type EventImageProps = CheckedBy<typeof schema>;

/**
 * One entry for each media type; `satisfies` makes the compiler complain if one is missing.
 * "Gallery" calls the CDN client's `gallery` method and takes its alternative text from
 * `eventGalleryImageAltTextFormat`. The names must therefore match the members of the client and
 * of the texts.
 */
const images = {
  Poster: {
    mediaName: "poster",
    placeholderType: "eventPoster",
    altTextName: "eventPosterAltTextFormat",
  },
  Gallery: {
    mediaName: "gallery",
    placeholderType: "eventGallery",
    altTextName: "eventGalleryImageAltTextFormat",
  },
} as const satisfies Record<EventImageMediaType, object>;

const css = cssBlock("wx-event-image");

const EventImageUI = ({ event, config, cdnOptions }: EventImageProps & { event: CinemaEvent }) => {
  const { i18n, accessibilityText } = useUlkContext();
  const { mediaType } = config;
  // Undefined for a type that isn't in the table, which the compiler can't rule out for values
  // that come in at run time.
  const image = images[mediaType];
  // The type may come from the chain's content.
  if (!image) throw new Error(`Cannot get URL for unknown media type: '${String(mediaType)}'.`);
  const eventName = i18n.translatable(event.name);
  return (
    <div className={css.block({ mediaType })}>
      <Image
        className={css.element("img")}
        src={cdnClient.instance.event(event.id)[image.mediaName](cdnOptions.eventImage)}
        placeholderType={image.placeholderType}
        alt={i18n.template(accessibilityText[image.altTextName], { eventName })}
      />
    </div>
  );
};

/** A picture of the surrounding event. */
export const EventImage = (props: EventImageProps) => {
  // Read here as well because the placeholder gets the same modifier as the picture.
  const { mediaType } = props.config;
  return (
    <EventOrSkeleton
      skeleton={<div className={css.block({ mediaType, skeleton: true }, "wx-skeleton")} />}
    >
      {(event) => <EventImageUI {...props} event={event} />}
    </EventOrSkeleton>
  );
};
EventImage.displayName = "EventImage";

export const WexelEventImageComponent = publicComponent(EventImage, defaults, schema);
