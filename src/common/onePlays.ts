/** Attributes for what holds several videos: when one starts, all others there stop. */
export const onePlays = {
  onPlayCapture({ currentTarget, target }: Event) {
    if (!(currentTarget instanceof Element)) return;
    for (const video of currentTarget.querySelectorAll("video")) {
      if (video !== target) video.pause();
    }
  },
};
