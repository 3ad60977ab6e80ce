namespace Corvanta.Stage;

/// <summary>
/// For two minutes it does what nobody has asked for. Then a clever child takes over, and finds whatever has been left.
/// </summary>
abstract class UnrulyMind(Hand hand, Headway headway) : Mind(hand, headway)
{
    const double UnrulySeconds = 120;

    readonly double untilClever = Clock.UnscaledTime + UnrulySeconds;

    public override string? Lack => $"Until {untilClever:0} s it was unruly, and clever from then on.";

    bool IsUnruly => Clock.UnscaledTime < untilClever;

    public override void Watch()
    {
        if (IsUnruly)
            Headway.BeginAnew();
    }

    protected sealed override Story Consider() => IsUnruly ? Misbehave() : DoAsAsked();

    protected abstract Story Misbehave();

    protected bool Happens(float chance) => Dice.NextSingle() < chance;

    protected T Any<T>(IReadOnlyList<T> all) => all[Dice.Next(all.Count)];

    protected Vector2 Anywhere() => new(Between(0, Screen.Width), Between(0, Screen.Height));

    /// <summary>Presses where the finger is, and takes whatever is there along, unless that leads out of the scene.</summary>
    protected Story DragTo(Vector2 goal, float speed, string deed)
    {
        if (LeadsOut())
            yield break;
        Note(deed);
        yield return Hand.DragTo(Screen.Bounds.Closest(goal), speed);
    }
}
