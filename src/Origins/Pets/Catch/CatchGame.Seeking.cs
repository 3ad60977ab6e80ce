using Sounds = Corvanta.CatchThePet.CatchSounds;

namespace Corvanta.CatchThePet;

// The bunny looks out here and there, until the child has tapped it.
public sealed partial class CatchGame
{
    const int FirstHelp = 10;
    const int SecondHelp = 30;
    const int TapsOfHand = 3;
    const int MostLeaps = 2;

    // Every so often it comes out of its burrow again.
    const int SpawnsBetweenBurrows = 9;

    // At a speed of 1.
    const float SecondsToRise = 0.13f;
    const float SecondsToShow = 0.7f;

    const float MinGameSpeed = 0.1f;
    const float MinSpawnInterval = 0.05f;

    float gameSpeed = 0.5f;
    float spawnInterval = 1.5f;
    double beganAt;
    int spawnsSinceBurrow;
    int leaps;
    int reminders;
    HidingPlace place = null!;
    bool isCaught;

    // How long it took this child the last time.
    static string PlayTime => nameof(PlayTime) + Constants.USER_CHILD_PROFILE_ID;

    Story Seek()
    {
        SuitSpeed();
        beganAt = Clock.Time;
        Guide.Say(Moment.Task);
        bunny.Role = CueRole.Wanted;
        var rolling = obstacles.StartRoutine(obstacles.Spawn());
        yield return Wait.For(Hide(FirstHelp));
        if (!isCaught)
            yield return Wait.For(Tease());
        if (!isCaught)
            yield return Wait.For(Hide(SecondHelp - FirstHelp));
        if (!isCaught)
            yield return Wait.For(GiveUp());
        rolling.Stop();
    }

    void Catch()
    {
        isCaught = true;
        bunny.Touched = Giggle;
        bunny.Role = CueRole.Toy;
        bunny.IsCalling = false;
        Sounds.BunnyWin.Play();
        bunny.Actor.Play("caught");
        Settings.SetNumber(PlayTime, (float)(Clock.Time - beganAt));
        Complete();
    }

    void Giggle()
    {
        Sounds.BunnySillyFace.Play();
        bunny.Actor.PunchScale(new Vector2(0.08f, -0.1f), 0.4f, vibrato: 4);
    }

    // Its ears give it away, and it looks out. Who taps its ears makes it leap over to somewhere else.
    Story Hide(float seconds)
    {
        var isLong = StartRoutine(Pass(seconds));
        var caught = Wait.Until(() => isCaught);
        place = GetSpawnPoint();
        while (!isLong.IsOver && !isCaught)
        {
            var isStartled = false;
            bunny.Touched = () => isStartled = true;
            bunny.Lurk(place);
            var hasWaited = Guide.Idle > Patience.Thinking;
            bunny.IsCalling = hasWaited;
            if (hasWaited)
            {
                if (reminders++ < Patience.Remarks)
                    Guide.Say(Moment.Again);
                Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 8 }, place.Lip + Vector2.UnitY);
            }
            place.Rustle();
            if (Chance.Pick(places) is var other && other != place)
                other.LookOut();
            yield return Wait.Any(isLong, Wait.Until(() => isStartled), Wait.Seconds(spawnInterval));
            bunny.Touched = Catch;
            if (isLong.IsOver)
                break;
            if (isStartled && leaps < MostLeaps)
            {
                yield return Wait.Any(caught, Leap());
                continue;
            }
            bunny.PopUp(SecondsToRise / gameSpeed);
            ShowTrick();
            yield return Wait.Any(caught, isLong, Wait.Seconds((SecondsToRise + SecondsToShow) / gameSpeed));
            if (isLong.IsOver || isCaught)
                break;
            Sounds.BunnyPopdown.Play();
            yield return Wait.Any(caught, bunny.Duck(SecondsToRise / gameSpeed));
            place = GetSpawnPoint();
        }
    }

    // From the last word of what the child was asked.
    Story Pass(float seconds)
    {
        yield return Guide.Finishes();
        yield return Wait.Seconds(seconds);
    }

    Beat Leap()
    {
        leaps++;
        place = Chance.Pick([.. places.Where(other => other != place)]);
        Sounds.Leap.Play();
        bunny.Actor.Play("idle");
        bunny.Actor.Play("startle");
        return bunny.LeapInto(place, 0.9f);
    }

    HidingPlace GetSpawnPoint()
    {
        var isBurrowsTurn = spawnsSinceBurrow > SpawnsBetweenBurrows;
        spawnsSinceBurrow = isBurrowsTurn ? 1 : spawnsSinceBurrow + 1;
        return isBurrowsTurn ? burrow : Chance.Pick(places);
    }

    void ShowTrick()
    {
        Sounds.BunnyPopup.Play();
        var trick = Chance.Pick(RunawayPuppets.Tricks);
        bunny.Actor.Play(trick);
        bunny.IsDisguised = trick == "lurk";
        (
            trick switch
            {
                "lurk" => Sounds.BunnyDisguise,
                "grimace" => Sounds.BunnySillyFace,
                _ => Sounds.BunnyWaving,
            }
        ).Play();
    }

    // It stands there for all to see, and lets itself be tickled; then the game goes on, a little slower.
    Story Tease()
    {
        var isTickled = false;
        bunny.Touched = () =>
        {
            isTickled = true;
            Giggle();
        };
        Say(Sounds.BunnyTapOnMe);
        yield return bunny.StandOn(place);
        bunny.Actor.Play("tease");
        for (var tap = 0; tap < TapsOfHand && !isTickled; tap++)
            yield return Wait.Any(Wait.Until(() => isTickled), Hand.Tap(bunny));
        Hand.Hide();
        bunny.Actor.Play("idle");
        DecreaseGameSpeed(0.1f);
        if (isTickled)
            Say(Sounds.HopsOff);
        yield return bunny.LeapInto(place, 0.6f);
    }

    // Who has not caught it by now finds it waiting.
    Story GiveUp()
    {
        bunny.Touched = Catch;
        yield return bunny.StandOn(burrow);
        bunny.Actor.Play("tease");
        yield return Teach(Sounds.BunnyTapOnMe, Wait.Until(() => isCaught), () => Hand.Tap(bunny));
    }

    /// <summary>Who was quick finds a quicker bunny the next time, and who was not a slower one.</summary>
    void SuitSpeed() =>
        DecreaseGameSpeed(
            Settings.GetNumber(PlayTime) switch
            {
                > 0 and < FirstHelp => -0.1f,
                > FirstHelp and < FirstHelp + 5 => -0.05f,
                > SecondHelp => 0.2f,
                _ => 0,
            }
        );

    void DecreaseGameSpeed(float share)
    {
        gameSpeed = Math.Max(MinGameSpeed, gameSpeed * (1 - share));
        spawnInterval = Math.Max(MinSpawnInterval, spawnInterval * (1 - share));
    }
}
