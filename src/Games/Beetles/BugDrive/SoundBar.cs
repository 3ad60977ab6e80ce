using Item = Corvanta.Dovodizudud.StandardCurriculumData;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Hangs at the upper edge of the screen, with a gap for each sound of a word.</summary>
sealed class SoundBar : Component
{
    const int Order = 50;
    const float Distance = 1.4f;

    readonly List<SpriteRenderer> slots = [];

    public Beat ComeDown(int count)
    {
        for (var i = 0; i < count; i++)
            slots.Add(
                Object.Put(
                    "Slot",
                    new SpriteRenderer(Space.Slot) { Order = Order },
                    new Vector2((i - (count - 1) / 2f) * Distance, 2)
                )
            );
        return Wait.All([.. slots.Select(slot => slot.MoveYTo(0, 0.5f, local: true).Eased(Ease.OutBack))]);
    }

    /// <summary>A sound flies from its place on the way into its gap.</summary>
    public void Take(int number, Item sound, Vector2 from)
    {
        var letters = new TextRenderer(sound.Text, 0.8f)
        {
            Order = Order + 1,
            Align = Align.Centre,
            Level = Level.Middle,
            Colour = Colour.Cream,
        };
        var flying = slots[number].Object.Put("Letters", letters);
        flying.Object.Position = new Vector3(from, 0);
        flying.JumpTo(Vector2.Zero, 1, 0.7f, local: true).Then(() => slots[number].PunchScale(0.2f, 0.4f, vibrato: 4));
    }
}
