namespace Corvanta.PetRoom;

// What a finger does to it. A tap pats it; stroking makes it drowsy, and at the third time it falls asleep.
public sealed partial class Bunny : IPressed, IDragged, IClicked
{
    const float StrokePixels = 25;
    const float SecondsBetweenStrokes = 3;
    const float SecondsOfAStroke = 1;
    const float SecondsAsleep = 30;
    const int TapsInARow = 5;
    const int StrokesToSleep = 3;

    // The fingers of a hand come down together, and don't leave at once.
    const float SecondsOfAPat = 0.3f;

    /// <summary>How often the child has looked after it in this visit.</summary>
    public int Fondness { get; set; }

    bool isStroked;
    int strokes;
    double lastStroke = double.NegativeInfinity;
    double lastPat = double.NegativeInfinity;

    void IPressed.OnPressed(Pointer pointer)
    {
        isStroked = false;
        if (IsAsleep)
            return;
        Tweens.Of(body).Kill();
        body.LocalScale = Vector3.One;
        body.PunchScale(new Vector2(0.09f, -0.13f), 0.35f, vibrato: 6).Finally(() => body.LocalScale = Vector3.One);
        Sound("BunnyHopOnce", 0.6f);
    }

    void IDragged.OnDragged(Pointer pointer)
    {
        // Many a finger rubs to and fro, and never leaves.
        if (
            isStroked && Clock.Time - lastStroke < SecondsOfAStroke
            || Vector2.Distance(pointer.Touch!.Start, pointer.Position) <= StrokePixels
        )
            return;
        isStroked = true;
        if (!IsBusy && !IsAsleep && !room.IsDirty)
            BeStroked();
    }

    void IClicked.OnClicked(Pointer pointer)
    {
        if (isStroked || pointer.IsSecond || Clock.Time - lastPat < SecondsOfAPat || !room.IsInGame)
            return;
        lastPat = Clock.Time;
        if (IsAsleep)
            BeDisturbed();
        else if (!IsBusy && !room.IsDirty)
            BePetted();
    }

    void BePetted()
    {
        Status.BePetted();
        room.NoteCare(this);
        room.Dialogue.Introduce(this);
        if (++Status.TappingTimesInRow < TapsInARow)
        {
            Begin(BePetted(Status.TappingTimesInRow));
            return;
        }
        Status.TappingTimesInRow = 0;
        room.Dialogue.PlayLeavePetAlone();
        Begin(GoAway());
    }

    Story BePetted(int time)
    {
        room.Happens(this);
        switch (time)
        {
            case 1:
                Sound("BunnyBePetted");
                Particles.Burst(ParticleKind.Hearts with { Burst = 4 }, Head);
                yield return Wait.For(Do("petted", 1.8f));
                break;
            case 2:
                yield return Wait.For(room.Ball.PlayWith(this, room.FriendFor(this)));
                break;
            case 3:
                Sound("BunnyDance");
                room.JoinIn(this);
                yield return Wait.For(Dance(kind, 3));
                break;
            default:
                yield return Wait.For(Do("stomp", 1.9f));
                break;
        }
    }

    /// <summary>By the broom.</summary>
    internal Story BeTickled()
    {
        IsBusy = true;
        Sound("BunnySillyFace");
        yield return Wait.For(Do("giggle", 1.4f));
    }

    Story GoAway()
    {
        IsBusy = true;
        yield return Wait.For(Do("stomp", 1.9f));
        IsBusy = false;
        yield return Wait.For(Wander(elsewhere: false));
    }

    void BeStroked()
    {
        strokes = Clock.Time - lastStroke <= SecondsBetweenStrokes ? strokes + 1 : 1;
        lastStroke = Clock.Time;
        room.NoteCare(this);
        Begin(strokes < StrokesToSleep ? BeDrowsy(strokes == 1 ? "yawn" : "curl") : FallAsleep());
    }

    Story BeDrowsy(string motion)
    {
        Sound("BunnyYawn");
        Play(motion);
        yield return Wait.Seconds(SecondsBetweenStrokes);
        if (motion == "curl")
            yield return Wait.For(GetUp());
    }

    Story FallAsleep()
    {
        strokes = 0;
        // Nobody lies down on a pile.
        if (room.Poops.Piles.Any(pile => Vector2.Distance(pile.Here, Here) < Meadow.Size))
            yield return Wait.For(HopTo(room.FreeSpot(this)));
        yield return Wait.For(Sleep(SecondsAsleep));
    }
}
