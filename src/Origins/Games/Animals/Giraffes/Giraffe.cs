using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>A giraffe with a neck as long as it takes. It comes, asks, is led through the leaves, and goes its own way.</summary>
sealed class Giraffe(Ways ways, Neighbour who) : Component
{
    const float Size = 1.06f;
    const float HeadSize = 0.82f;
    const float Below = 8;
    const float Walking = 6.5f;

    // Children aim at the face, and miss.
    const float Grasp = 0.95f;

    static readonly Sounds[] goings = [Sounds.Leave1, Sounds.Leave2, Sounds.Leave3, Sounds.Leave4];

    readonly Actor body = new(Herd.Body) { Order = Treetop.BodyOrder };
    readonly Actor head = new(Herd.Head) { Order = Treetop.HeadOrder, HasShadow = false };
    readonly SoundSource voice = new();
    Routine? asking;
    double askedAt = double.NegativeInfinity;
    Pointer? leader;

    public Neck Neck { get; private set; } = null!;

    public Ways Ways => ways;

    public Actor Head => head;

    public Neighbour Who => who;

    /// <summary>The child may pull it.</summary>
    public bool IsFree { get; set; }

    /// <summary>A finger has it by the head.</summary>
    public bool IsLed => leader is { Touch: not null };

    /// <summary>One at a time. But what the paper hand is showing is the child's as soon as that pulls.</summary>
    public bool LeadBy(Pointer finger)
    {
        // Whoever has gone with the giraffe before never let go of this one.
        if (IsLed && leader == finger)
            return true;
        if (IsLed && (!leader!.IsHelping || !finger.IsDragging))
            return false;
        leader = finger;
        Neck.Take(finger.InWorld);
        return true;
    }

    public void LetGoBy(Pointer finger) => leader = leader == finger ? null : leader;

    /// <summary>Up from the grass.</summary>
    public Story PopUp()
    {
        Sounds.PopsUp.Play();
        var place = Object.Position;
        Object.Position = place - new Vector3(0, Below, 0);
        head.Play("glad");
        yield return Object.MoveTo(place, 0.5f).Eased(Ease.OutBack);
    }

    /// <summary>Down again, and away.</summary>
    public Story Duck()
    {
        yield return Object.MoveBy(new Vector2(0, -Below), 0.5f).Eased(Ease.InBack);
        Object.Destroy();
    }

    /// <summary>And into the leaves.</summary>
    public Story Come()
    {
        yield return Wait.For(PopUp());
        Sounds.NeckGrows.Play();
        yield return Neck.Rise(0.4f);
    }

    /// <summary>It says what it wants, unless it is just saying that.</summary>
    public void Ask(CategoryBox box, Guide guide)
    {
        if (asking is { IsRunning: true })
            return;
        head.Play("glad");
        // Whoever taps on and on hears it now and then.
        if (Clock.Time - askedAt < Patience.BetweenBreaths)
            return;
        askedAt = Clock.Time;
        asking = StartRoutine(Asking(box, guide));
    }

    /// <summary>It has what it wanted.</summary>
    public void Hush()
    {
        asking?.Stop();
        voice.Stop();
        who.Please.Stop();
    }

    /// <summary>To the left and away, in one of four ways.</summary>
    /// <param name="isHurried">Twice as fast.</param>
    public Story Go(bool isHurried = false)
    {
        IsFree = false;
        yield return Neck.Shrink();
        var going = Chance.Range(0, goings.Length);
        goings[going].Play();
        head.Play("glad");
        if (going % 2 == 1)
            yield return body.Play("spin");
        body.Play("trot");
        Sounds.Walk.Play();
        var way = Object.Position.X + Screen.Width / 2f / Screen.PixelsPerUnit + 4;
        yield return Object
            .MoveBy(new Vector2(-way, 0), way / (isHurried ? 2 * Walking : Walking))
            .Eased(going < 2 ? Ease.InQuad : Ease.InOutSine);
        Sounds.Walk.Stop();
        Object.Destroy();
    }

    // The box that it names stirs.
    Story Asking(CategoryBox box, Guide guide)
    {
        yield return guide.Finishes();
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        box.Call();
        yield return voice.Play(box.Kind.AskedBy(who));
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return who.Please.Play();
    }

    void Nuzzle()
    {
        Sounds.Neck.Play();
        head.Play("munch");
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Put("Body", body).Sized(Size);
        var stalk = new StageObject("Neck", body.Pin("shoulder"));
        stalk.LocalScale = new Vector3(1 / Size, 1 / Size, 1);
        var top = new StageObject("Head", stalk);
        top.Add(head.SpeaksAs(who.Speaker)).Wear(who.Hat);
        top.LocalScale = new Vector3(HeadSize, HeadSize, 1);
        top.Add(new CircleCollider(Grasp));
        top.Add(new Tappable { Tapped = { Nuzzle } });
        (body.Colour, head.Colour) = (who.Coat, who.Coat);
        Neck = stalk.Add(new Neck(ways, top, who.Coat));
    }
}
