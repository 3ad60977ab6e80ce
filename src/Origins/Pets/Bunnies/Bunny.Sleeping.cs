namespace Corvanta.PetRoom;

// Asleep on the lawn, and at night in a burrow.
public sealed partial class Bunny
{
    const float BedSize = 0.9f;

    readonly SpriteRenderer bed = new(PetBunnies.Asleep[kind]);
    bool wasWokenBefore;
    bool isGrumbling;

    public bool IsAsleep { get; private set; }

    /// <summary>It has gone to bed for the night.</summary>
    public bool IsHome { get; private set; }

    public void WakeUp()
    {
        if (IsAsleep && !IsHome)
            Begin(GetUp());
    }

    /// <summary>Night falls.</summary>
    public void FindHoleAndHide()
    {
        if (IsHome)
            return;
        if (IsBelow)
            Settle();
        else
            Begin(GoHome());
    }

    void PutBed()
    {
        Object.Put("Bed", bed).Sized(BedSize);
        bed.Object.IsOn = false;
    }

    Story Nap(float seconds)
    {
        Play("yawn");
        Sound("BunnyYawn", 0.5f);
        yield return Wait.Seconds(2);
        yield return Wait.For(Sleep(seconds));
    }

    Story Sleep(float seconds)
    {
        Play("curl");
        yield return Wait.Seconds(1.3f);
        ShowAsleep(true);
        room.Remarks.Note(this, "sleep");
        try
        {
            bed.ScaleYTo(BedSize * 1.05f, 1.4f).Eased(Ease.InOutSine).ThereAndBack().Forever();
            for (var until = Clock.Time + seconds; Clock.Time < until; )
            {
                Sound("BunnySleep", 0.35f);
                yield return Wait.Seconds(3);
            }
        }
        finally
        {
            ShowAsleep(false);
        }
        yield return Wait.For(GetUp());
    }

    Story GetUp()
    {
        Play("stretch");
        yield return Wait.Seconds(2);
    }

    /// <summary>The first time it only turns over; later it gets up, and is cross.</summary>
    void BeDisturbed()
    {
        if (isGrumbling)
            return;
        Sound("BunnyDontWakeMe");
        bed.PunchTurn(5, 0.5f, vibrato: 6);
        if (wasWokenBefore)
        {
            room.Dialogue.PlayLeavePetAlone();
            Begin(Do("stomp", 1.9f));
            return;
        }
        (wasWokenBefore, isGrumbling) = (true, true);
        room.Dialogue.Play("PetLeavePetSleep", () => isGrumbling = false);
    }

    Story GoHome()
    {
        Play("yawn");
        yield return Wait.Seconds(Chance.Range(0.6f, 2.4f));
        yield return Wait.For(GoDown());
        Settle();
    }

    void Settle()
    {
        IsHome = true;
        life?.Stop();
        room.Burrows.MinBy(burrow => Vector2.Distance(burrow.Here, Here))!.TakeIn(this);
        Object.IsOn = false;
    }

    void ShowAsleep(bool isAsleep)
    {
        IsAsleep = isAsleep;
        (body.IsOn, bed.Object.IsOn) = (!isAsleep, isAsleep);
        Tweens.Of(bed.Object).Kill();
        bed.Sized(BedSize);
    }
}
