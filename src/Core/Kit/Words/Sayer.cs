namespace Corvanta.Core;

/// <summary>
/// Says what a child touches, as soon as whoever is speaking has finished. Later than that, nobody remembers the touch.
/// </summary>
public sealed class Sayer : Component
{
    const float Patience = 2.5f;

    StandardCurriculumData? asked;
    double latest;

    /// <summary>In place of what was touched before it.</summary>
    public void Say(StandardCurriculumData item)
    {
        (asked, latest) = (item, Clock.Time + Patience);
        Update();
    }

    /// <summary>Something else is to be heard now.</summary>
    public void Forget() => asked = null;

    protected override void Update()
    {
        if (asked?.Audio.PlayAside() > 0 || Clock.Time >= latest)
            asked = null;
    }
}
