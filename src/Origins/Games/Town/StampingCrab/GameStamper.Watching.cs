namespace Corvanta.Games.Town.StampingCrab;

// Two of the team stay to watch. Whoever taps them has them stamped, too: first they are flat, and then they are proud.
public sealed partial class GameStamper
{
    const float SecondsFlat = 0.9f;

    static readonly Vector2 onShell = new(0, 0.1f);

    readonly List<TeamCrab> watchers = [];
    bool hasSaidPancake;

    void StayToWatch(TeamCrab crab)
    {
        crab.Touched = HaveStamped;
        crab.RunTo(crab.Object.Position.X < 0 ? Beach.Benches.Left : Beach.Benches.Right);
        watchers.Add(crab);
    }

    void HaveStamped(TeamCrab crab)
    {
        if (crab.IsStamped || coach.IsBusy || NextWord == null)
            crab.Play("cheer");
        else
            coach.Do(StampOnto(crab));
    }

    Story StampOnto(TeamCrab crab)
    {
        yield return Wait.For(coach.StampOn(crab.Object.Position.AsVector2() + onShell, leaps[0], crab.Flatten));
        coach.HopTo(Beach.CoachsHome);
        yield return SayPancake();
        crab.Wear(group.Text);
        yield return crab.PopUp();
        group.Audio.PlayAside();
        crab.Play("cheer");
    }

    // Once is funny.
    Beat SayPancake()
    {
        var isNew = !hasSaidPancake;
        hasSaidPancake = true;
        return isNew ? Say(StampLines.Pancake) : Wait.Seconds(SecondsFlat);
    }

    // Before the wave.
    void SendWatchersOff()
    {
        foreach (var crab in watchers)
            crab.RunOff(crab.Object.Position.AsVector2() with { X = 11 * MathF.Sign(crab.Object.Position.X) });
        watchers.Clear();
    }
}
