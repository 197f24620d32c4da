/** The drawing of each emoji of the app, in the order of its table. */
export const emoji = `
  slightly-smiling-face face-with-diagonal-mouth smiling-face-with-heart-eyes hushed-face
  smiling-face-with-sunglasses crying-face smiling-face zipper-mouth-face loudly-crying-face
  grimacing-face pouting-face winking-face-with-tongue beaming-face-with-smiling-eyes
  astonished-face disappointed-face persevering-face tired-face face-vomiting
  face-with-hand-over-mouth smiling-face-with-smiling-eyes face-with-rolling-eyes
  face-with-raised-eyebrow sleepy-face fearful-face grinning-face-with-smiling-eyes relieved-face
  face-with-symbols-on-mouth thinking-face shushing-face face-with-spiral-eyes weary-face skull
  face-with-head-bandage waving-hand grinning-face-with-sweat expressionless-face clapping-hands
  smirking-face face-with-steam-from-nose unamused-face sad-but-relieved-face
  face-holding-back-tears smiling-face-with-horns face-blowing-a-kiss pleading-face grinning-face
  face-with-medical-mask flushed-face face-with-tears-of-joy face-screaming-in-fear pensive-face
  face-without-mouth partying-face face-with-peeking-eye grinning-squinting-face nerd-face
  star-struck watermelon flexed-biceps anxious-face-with-sweat confused-face saluting-face dog-face
  person-gesturing-ok knocked-out-face face-with-open-mouth upside-down-face call-me-hand eyes
  face-exhaling smiling-face-with-tear exploding-head mouth red-heart broken-heart hugging-face
  thumbs-up thumbs-down handshake victory-hand raised-fist backhand-index-pointing-up oncoming-fist
  ok-hand folded-hands beer-mug hot-beverage shortcake rose wilted-flower kitchen-knife bomb
  pile-of-poo crescent-moon sun party-popper wrapped-gift red-envelope 發 福 fireworks pig-face
  sleeping-face
`
  .trim()
  .split(/\s+/);
