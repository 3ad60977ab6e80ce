/*
 * Builds the door's parts and plays what follows a painted letter. Build hangs the painting on the
 * leaf and the word, the lining and the pictures behind it, so opening the leaf swaps one for the
 * other. SetLetter must come before SetSprites, which looks up a number's name by the word's text
 * and shrinks the word to nothing. Admire then decorates the painting, and HandleCompleteSequence
 * opens the door and lets the word grow back.
 */
using Sounds = Corvanta.Dovodizudud.LetterTap.LetterTapAudioDB.Clips;

namespace Corvanta.Dovodizudud.LetterTap;

// What is seen of it, and what it shows when the letter is done.
sealed partial class TraceDoor
{
    const float ConfettiSeconds = 1;

    readonly TextRenderer word = Lettering.In(new Vector2(2, 4), 2.4f, DrawOrder.DoorWord);
    readonly SpriteRenderer insideSprite = new() { Order = DrawOrder.DoorInside };
    readonly List<StageObject> OrderedSprites = [];

    Vector2 Middle => Doorway.Inside.Position.AsVector2();

    /// <summary>Hangs the level's pictures behind the leaf, clockwise round the letter. A number gets its name too.</summary>
    public void SetSprites(IReadOnlyList<Sprite?> pictures)
    {
        // Stays null for other levels and for a number without an entry; then there is neither a
        // caption nor an extra picture.
        var name =
            Tuning.LevelChoice == LevelChoices.Number
                ? GameController.numberTextConversions.GetValueOrDefault(word.Text)
                : null;
        // The first picture comes again at the end, so a number's usual three become four, one for
        // each corner.
        if (name != null)
            pictures = [.. pictures, .. pictures.Take(1)];
        if (Tuning.doorInsideAfterColor is { } lining)
            insideSprite.AsSilhouette(lining).Sprite = paper.Leaf;
        OrderedSprites.ForEach(old => old.Destroy());
        OrderedSprites.Clear();
        foreach (var (i, picture) in pictures.Index())
        {
            // Starts at the upper left and goes round clockwise: four pictures hang at 135, 45,
            // -45 and -135 degrees. Scaling by the opening stretches the circle to the door's
            // shape.
            var place =
                Angles.Direction(135 - 360f * i / pictures.Count) * paper.Opening * (0.34f * paper.PicturesTogether);
            var hook = new StageObject("Hook", Doorway.Inside) { LocalPosition = new Vector3(place, 0) };
            hook.PutPicture(
                picture ?? CommonPaper.Star,
                paper.Opening.X * (pictures.Count > 4 ? 0.24f : 0.29f) * paper.PicturesTogether,
                DrawOrder.DoorObject
            );
            // Of four pictures, these are the two on the right: capitals above, small letters
            // below.
            if (name != null && i is (1 or 2))
                Caption(hook, i == 1 ? name.ToUpperInvariant() : name);
            OrderedSprites.Add(hook);
        }
        (word.Object.LocalScale, word.Colour) = (Vector3.UnitZ, Tuning.TextNormalColor);
    }

    /// <summary>The painted letter gets a golden rim, and a puff of stars.</summary>
    public Story Admire()
    {
        var painted = BrushableTextHandler.SiteText;
        game.Rejoice("cheer");
        BrushableTextHandler.PunchScale(0.07f, 0.6f, vibrato: 5);
        yield return Wait.Seconds(1);

        Sounds.TraceComplete.Play();
        Particles.Burst(ParticleKind.Stars with { Burst = 24, Area = paper.Opening * Object.LocalScale.X / 2 }, Middle);
        painted.OutlineColour = Tuning.tracingOutlineColor;
        // The rim and the larger scale stay on the painting until SetLetter puts both back for the
        // next letter.
        Tween.Of(painted, () => painted.OutlineWidth, width => painted.OutlineWidth = width, 0.025f, 0.2f);
        yield return BrushableTextHandler.ScaleTo(1.08f, 0.2f).Eased(Ease.OutBack);
        yield return Wait.Seconds(Tuning.timeLetterAppear);
    }

    /// <summary>It opens on the pictures, which bow in turn; then the letter grows back and is spoken.</summary>
    public Story HandleCompleteSequence(Question level)
    {
        Sounds.TraceDoorOpen.Play();
        Doorway.Open();
        yield return Wait.Seconds(Tuning.delayDoorOpen);

        yield return Wait.For(Doorway.Present(OrderedSprites));

        Sounds.TraceDoorParticle.Play();
        Particles.Burst(ParticleKind.Confetti, Middle);
        yield return Wait.Seconds(0.8f * ConfettiSeconds + 0.5f);
        // SetSprites left the word with no width or height, so this is where it first shows.
        yield return word.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.5f);

        word.ScaleTo(1.1f, 0.2f);
        Tuning.Highlight(word, true);
        // The wait is as long as the value that playing returns, so the highlight goes off when
        // the sound is over.
        yield return Wait.Seconds(level.Wanted.Audio.PlayCurriculum());
        word.ScaleTo(1, 0.2f);
        Tuning.Highlight(word, false);
        yield return Wait.Seconds(Tuning.delayBeforeVictory);
    }

    void Caption(StageObject hook, string name)
    {
        var caption = Lettering.In(paper.Opening * 0.3f, 0.6f, DrawOrder.DoorWord);
        (caption.Text, caption.Colour) = (name, Tuning.TextNormalColor);
        hook.Put("Name", caption, new Vector2(0, -0.15f * paper.Opening.X));
    }

    void Build()
    {
        Object.Add(new SortingGroup { Order = paper.Body == null ? DrawOrder.InTheLight + 1 : DrawOrder.DoorCover });
        Object.Put("Doorway", Doorway);
        // The lining and the word go in before any hook, so the pictures follow as later children
        // of Inside. TraceDoorTests counts on that order.
        Doorway.Inside.Put("Lining", insideSprite);
        Doorway
            .Inside.Put("Letter", word)
            .Object.Put("Plate", new SpriteRenderer(CommonPaper.Plate) { Order = DrawOrder.DoorObject + 1 })
            .Sized(1.4f);
        Doorway.Leaf.Face.Put("Painting", BrushableTextHandler).Group.Order = DrawOrder.DoorLetter;
        PutPots();
    }
}
