namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>A gap for each sound of a word.</summary>
sealed class SoundBar : Component
{
    const int Order = 60;
    const float Distance = 1.4f;

    readonly List<SpriteRenderer> slots = [];

    /// <summary>From the upper edge of the screen.</summary>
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
        var flying = PutLetters(number, sound);
        flying.Object.Position = new Vector3(from, 0);
        flying.JumpTo(Vector2.Zero, 1, 0.7f, local: true).Then(() => Light(number));
    }

    public void Fill(IReadOnlyList<Item> sounds)
    {
        foreach (var (number, sound) in sounds.Index())
            PutLetters(number, sound);
    }

    public void LightAll()
    {
        for (var number = 0; number < slots.Count; number++)
            Light(number);
    }

    public Tween Light(int number) => slots[number].PunchScale(0.25f, 0.5f, vibrato: 4);

    /// <summary>All its letters fly off into space.</summary>
    public void Scatter()
    {
        foreach (var (i, slot) in slots.Index())
        {
            var letters = slot.Object.Child("Letters")!;
            letters.TurnBy(i % 2 == 0 ? 500 : -430, 1.4f);
            letters.MoveBy(Angles.Direction(150 - i * 120f / slots.Count) * 13, 1.4f).Eased(Ease.OutSine);
        }
    }

    TextRenderer PutLetters(int number, Item sound) =>
        slots[number]
            .Object.Put(
                "Letters",
                new TextRenderer(sound.Text, 0.8f)
                {
                    Order = Order + 1,
                    Align = Align.Centre,
                    Level = Level.Middle,
                    Colour = Colour.Cream,
                }
            );
}
