using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

// For a child that waits: one jelly sits still in the lamplight, and at first a hand taps it.
public sealed partial class JumpingJellies
{
    const int MostHands = 2;
    const float SpotlightSeconds = 4;
    const float LightAround = 1.5f;
    const float UntilItSits = 2;

    readonly DarkBackground dark = new(Slime.InFront - 10);
    readonly Mask light = new(Pieces.Light);
    bool hasTapped;
    int hands;

    Beat PointOut() => jellies.Count == 0 ? Wait.Frame : StartRoutine(PointingOut(Choose()));

    Story PointingOut(Jelly jelly)
    {
        jelly.IsCalm = true;
        yield return Wait.Any(Wait.Until(() => jelly.LiesStill || !jelly.IsAwaited), Wait.Seconds(UntilItSits));
        if (!jelly.IsAwaited)
            yield break;
        jelly.StandOut(true);
        jelly.Object.Add(Cue.Hint(jelly.Object));
        Sounds.ZoomIn.Play();
        var following = StartRoutine(Follow(jelly));
        dark.ShowDarkBackground();
        // The child may burst another one.
        yield return Wait.Any(Wait.Until(() => !jelly.IsAwaited || !Guide.IsHinting), Shine(jelly));
        following.Stop();
        if (jelly.IsAwaited)
        {
            jelly.IsCalm = false;
            jelly.StandOut(false);
        }
        dark.HideDarkBackground();
    }

    Beat Shine(Jelly jelly) =>
        !Hand.Acts && (hasTapped || hands++ >= MostHands)
            ? Wait.Seconds(SpotlightSeconds)
            : Wait.All(Hand.Tap(jelly, touched: jelly.Wobble), Wait.Seconds(SpotlightSeconds));

    // "We'll tap it together. Splash!" And only then does it burst; a child's own finger need not wait.
    Beat LetGuideFinish()
    {
        var isShown = DoneBy == Doer.Hand;
        return Wait.While(() => isShown && Guide.IsSpeaking && !Input.IsPressed);
    }

    // A large circle closes in on it.
    Story Follow(Jelly jelly)
    {
        light.Object.LocalScale = new Vector3(9, 9, 1);
        light.ScaleTo(LightAround * jelly.Radius, 0.5f);
        while (jelly.IsAwaited)
        {
            light.Object.Position = jelly.Object.Position;
            yield return Wait.Frame;
        }
    }

    // A big one if there is any, else a medium one.
    Jelly Choose() =>
        jellies.Find(jelly => jelly.Scale == SlimeScale.BigSlime)
        ?? jellies.FindAll(jelly => jelly.Scale == SlimeScale.MediumSlime).Random()
        ?? jellies.Random();
}
