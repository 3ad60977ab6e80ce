using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

// The lamp is ticklish: somebody giggles in it whenever a patch of dust is gone.
public sealed partial class GenieInTheLamp
{
    const float BetweenSqueaks = 0.3f;

    double lastSqueak;

    Story CleanLamp()
    {
        Sounds.SFX_LampJump.Play();
        yield return lamp.HopIn(LampShop.Lamp);
        Sounds.SFX_LampAppear.Play();
        yield return Ask(Wait.While(() => lamp.IsDusty), RubForShow);
    }

    void Squeak()
    {
        if (Clock.Time - lastSqueak < BetweenSqueaks)
            return;
        lastSqueak = Clock.Time;
        Sounds.SFX_CleaningSqueek.Play();
    }

    void Giggle(DustPatch patch)
    {
        Note(patch.Object.Name);
        Sounds.SFX_DustOff.Play();
        lamp.Jiggle();
        Say(giggles[lamp.Dust.Count]);
        Advance();
    }

    Beat RubForShow()
    {
        Sounds.SFX_Wiggle.Play();
        lamp.Jiggle();
        return Hand.Trace(lamp.Patch, lamp.Patch.Way, Hand.Acts ? lamp.Rub : static _ => { }, HandMoves.Drag);
    }
}
