namespace Corvanta.Kit;

/// <summary>The usual way to show <see cref="Help"/>: what is right hops and sparkles, and the rest turns grey.</summary>
sealed class Emphasis : Component
{
    const float BetweenHops = 1.6f;

    ContentFader? fader;
    Cue? hint;
    bool isCalling;
    double nextHop;

    public static void Show(StageObject thing, Help help) =>
        (thing.Get<Emphasis>() ?? thing.Add(new Emphasis())).Show(help);

    /// <summary>In the middle of what is seen: whoever stands has its place between its feet.</summary>
    public static void Sparkle(StageObject thing)
    {
        var middle = Sight.Drawn(thing) is { } seen ? Camera.Main.ToWorld(seen.Centre) : thing.Position.AsVector2();
        Particles.Burst(ParticleKind.Sparkles, middle);
    }

    void Show(Help help)
    {
        (isCalling, nextHop) = (help == Help.PointOut, 0);
        hint?.Destroy();
        hint = isCalling ? Object.Add(Cue.Hint()) : null;
        if (help == Help.StepBack)
            (fader ??= Object.Get<ContentFader>() ?? Object.Add(new ContentFader())).GreyOut();
        else
            fader?.RevertColor();
    }

    // What is not on stage yet calls as soon as it comes.
    protected override void Update()
    {
        if (!isCalling || Clock.Time < nextHop)
            return;
        nextHop = Clock.Time + BetweenHops;
        Sparkle(Object);
        this.PunchScale(0.15f, 0.7f, vibrato: 4);
    }
}
