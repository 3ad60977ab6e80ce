namespace Corvanta.Zadarid.Passport;

/// <summary>
/// A stamp in the book, with the day on which it was given. Tapped, it comes closer and dances to a sound of its country,
/// and the child hears which place that is.
/// </summary>
public sealed class PassportStamp(string world, string date) : Component, IPressed
{
    const float DateSize = 0.2f;
    const float CloseUp = 1.4f;
    const float InFront = -0.2f;

    static readonly SoundTable sounds = SoundTable.Named(nameof(PassportStamp));

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    TextRenderer dateLine = null!;
    Vector2 home;
    Tween? loop;
    Tween? approach;

    public static Asset[] Needs => [PassportParts.Stamps, sounds];

    /// <summary>The date appears letter by letter.</summary>
    public Story TypeSentence(Action typed)
    {
        try
        {
            for (var length = 1; length <= date.Length; length++)
            {
                dateLine.Text = date[..length];
                typed();
                yield return Wait.Seconds(0.12f);
            }
        }
        finally
        {
            dateLine.Text = date;
        }
    }

    public void HideDate() => dateLine.Text = "";

    /// <summary>A date that is being written is there at once.</summary>
    public void StopAnimation()
    {
        StopAllRoutines();
        if (loop != null)
            Object.LocalPosition = new Vector3(home, Object.LocalPosition.Z);
        loop?.Kill();
        loop = null;
        Object.LocalAngle = 0;
        effects.Stop();
        if (approach != null)
            Approach(1, 0);
        approach = null;
    }

    public void PlayAnimation()
    {
        if (loop != null)
            return;
        // A town or a forest sounds like its country.
        var sound = sounds.Entries.First(country => world.StartsWith(country.Name));
        effects.Play(sound);
        home = Object.LocalPosition.AsVector2();
        loop = Dance(sound.Name).ThereAndBack().Times(10).Then(StopAnimation);
    }

    // Kangaroos and drums hop, worms and taxis go to and fro, and to strings one rocks.
    Tween Dance(string country)
    {
        switch (country)
        {
            case "Australia" or "Brazil" or "BunnyIsland" or "SouthAfrica":
                return this.MoveYTo(home.Y + 0.24f, 0.22f, local: true).Eased(Ease.OutQuad);
            case "Underground" or "USA" or "Zeridodoz":
                return this.MoveXTo(home.X + 0.2f, 0.3f, local: true).Eased(Ease.InOutSine);
            default:
                Object.LocalAngle = -6;
                return this.TurnBy(12, 0.35f).Eased(Ease.InOutSine);
        }
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        foreach (var stamp in Find.All<PassportStamp>())
            stamp.StopAnimation();
        PlayAnimation();
        Object.Need<Cue>().Role = CueRole.Toy;
        Approach(CloseUp, InFront);
        Object.GetInParents<PassportBook>()?.Tell(world);
    }

    void Approach(float size, float depth)
    {
        approach?.Kill();
        Object.LocalPosition = Object.LocalPosition with { Z = depth };
        approach = this.ScaleTo(size, 0.3f).Eased(Ease.OutBack);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(new SpriteRenderer(PassportParts.StampOf(world)));
        Object.Add(new BoxCollider(1.8f, 2.2f));
        Object.Add(Cue.Tap(CueRole.Toy));
        dateLine = Object.Put(
            "Date",
            new TextRenderer(date, DateSize) { Colour = Colour.Bark },
            new Vector2(0, -1.34f)
        );
    }
}
