namespace Corvanta.Core;

/// <summary>
/// Says what a child touches, as soon as whoever is speaking has finished. Later than that, nobody remembers the touch.
/// Switch it off while the game itself says words or letters.
/// </summary>
public sealed class Sayer : Component
{
    const float Patience = 2.5f;

    StandardCurriculumData? asked;
    double latest;

    /// <summary>In place of what was touched before it.</summary>
    public void Say(StandardCurriculumData item)
    {
        if (!IsRunning)
            return;
        (asked, latest) = (item, Clock.Time + Patience);
        Update();
    }

    protected override void Update()
    {
        if (asked?.Audio.PlayAside() > 0 || Clock.Time >= latest)
            asked = null;
    }

    protected override void OnDisabled() => asked = null;
}
