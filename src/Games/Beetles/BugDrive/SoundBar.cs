namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>A gap for each sound of a word.</summary>
sealed class SoundBar : Component
{
    const int Order = 60;
    const float Distance = 1.4f;

    // Of a sound that is still to be found.
    const float Faint = 0.4f;

    readonly List<SpriteRenderer> slots = [];
    readonly List<TextRenderer> missing = [];
    Tween? pointing;
    int next;

    /// <summary>From the upper edge of the screen, in the colour of the bug.</summary>
    public Beat ComeDown(int count, Rgba colour)
    {
        for (var i = 0; i < count; i++)
            slots.Add(
                Object.Put(
                    "Slot",
                    new SpriteRenderer(Space.Slot) { Order = Order, Colour = colour },
                    new Vector2((i - (count - 1) / 2f) * Distance, 2)
                )
            );
        return Wait.All([.. slots.Select(slot => slot.MoveYTo(0, 0.5f, local: true).Eased(Ease.OutBack))]);
    }

    /// <summary>All sounds are to be seen for a moment. Only the first and the last leave a trace.</summary>
    public Story Remember(IReadOnlyList<Item> sounds)
    {
        foreach (var (number, sound) in sounds.Index())
        {
            missing.Add(PutLetters(number, sound));
            Light(number);
            yield return Wait.Seconds(0.2f);
        }
        yield return Wait.Seconds(0.8f);
        foreach (var (number, letters) in missing.Index())
            Fade(letters, number == 0 || number == missing.Count - 1 ? Faint : 0);
    }

    /// <summary>This gap is the next to be filled, if one is left.</summary>
    public void PointAt(int number)
    {
        if (number == missing.Count)
            return;
        next = number;
        Fade(missing[number], Faint);
        pointing = slots[number].ScaleTo(1.12f, 0.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>The child has touched the bug, and sees what it is after, unless something else is heard.</summary>
    public void LightUpNext()
    {
        if (missing[next].Object.IsOn && !Ducking.IsAnyoneHeard())
            missing[next].TintTo(Colour.Marigold, 0.2f).Then(() => Fade(missing[next], Faint));
    }

    /// <summary>A sound flies from its place on the way into its gap.</summary>
    public void Take(int number, Item sound, Vector2 from)
    {
        pointing?.Kill();
        slots[number].ScaleTo(1, 0.2f);
        missing[number].Object.IsOn = false;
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

    static void Fade(TextRenderer letters, float strength) =>
        letters.TintTo((Rgba)Colour.Cream with { A = strength }, 0.3f);

    TextRenderer PutLetters(int number, Item sound) =>
        slots[number]
            .Object.Put("Letters", new TextRenderer(sound.Text, 0.8f) { Order = Order + 1, Colour = Colour.Cream });
}
