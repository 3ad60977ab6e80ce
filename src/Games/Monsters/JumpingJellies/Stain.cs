using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>A splat on the wall, with what its jelly said. Tapped, it says it again.</summary>
sealed class Stain(JellyKind kind, StandardCurriculumData? item, LetterColours colours) : InteractableObject
{
    const float Disc = 0.52f;
    const float CrownSize = 0.6f;

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SpriteRenderer(kind.Splat));
        if (item == null)
            return;
        Object.Put("Label", new SpriteRenderer(Pieces.Disc));
        Object.Put(
            "Letter",
            new TextRenderer(item.Text, 0.8f)
            {
                Area = new Vector2(1.6f, 2.4f) * Disc,
                AutoSize = (0.1f, 0.8f),
                Wraps = false,
                Colour = colours.TextNormalColor,
            }
        );
    }

    /// <summary>The crowned one says something else each time, so there is nothing to read on its own.</summary>
    public void Crown(Sprite crown) =>
        Object.Put("Crown", new SpriteRenderer(crown), -CrownSize * crown.Bounds.Centre).Sized(CrownSize);

    protected override void OnStartPointerDown()
    {
        Sounds.Tap.Play();
        this.PunchScale(0.12f, 0.5f, vibrato: 5);
        item?.Audio.PlayCurriculum();
    }
}
