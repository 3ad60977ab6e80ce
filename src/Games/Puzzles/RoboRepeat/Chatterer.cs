using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>A robot or a duckling that says one thing. Pressed, it talks; let go anywhere near the platform, it gets on.</summary>
sealed class Chatterer(StandardCurriculumData item, Side side, Look look) : InteractableObject
{
    const int Usual = 20;
    const int Carried = 200;
    const float AwayBy = 8;

    // Half its width.
    const float LittlePull = 1;

    readonly Actor actor = new(look.Puppet);
    readonly SortingGroup layer = new() { Order = Usual };
    readonly TextRenderer text = new(item.Text, 0.7f)
    {
        Order = 3,
        AutoSize = (0.2f, 0.75f),
        Area = new Vector2(0.95f, 0.8f),
        Colour = side.Colours.TextNormalColor,
    };
    StageObject? card;
    Routine? speaking;
    Routine? calling;

    public StandardCurriculumData Item => item;

    public Side Side => side;

    /// <summary>What it does while nobody wants anything of it.</summary>
    public string Habit { get; init; } = "idle";

    public bool HasSecondSound => look.HasSecondSound;

    /// <summary>On the platform, or gliding there.</summary>
    public bool IsAboard { get; private set; }

    public bool IsSettled => IsAboard && SettledAt > 0;

    public double SettledAt { get; private set; }

    /// <summary>Sent out of sight, so that the right one is easy to see.</summary>
    public bool IsAway { get; private set; }

    // Whoever caught it on its way out would keep it there.
    protected override bool InputAvailable => base.InputAvailable && !IsAway;

    protected override CueRole OwnRole =>
        !Draggable ? CueRole.Toy
        : side.Other.Placed is { } waiting && !SaysTheSameAs(waiting) ? CueRole.Wrong
        : CueRole.Wanted;

    public bool SaysTheSameAs(Chatterer other) =>
        item == other.Item || (item.Text != "" && item.Text == other.Item.Text);

    public Beat Play(string motion) => actor.Play(motion);

    public Beat Speak()
    {
        speaking?.Stop();
        return speaking = StartRoutine(Speaking());
    }

    public Tween Pulse() => Object.ScaleTo(OriginalSize * 1.14f, 0.2f).ThereAndBack();

    /// <summary>The card on its chest, with what it says.</summary>
    public void ShowText(bool on) => card?.ScaleTo(on ? 1 : 0, 0.25f).Eased(on ? Ease.OutBack : Ease.InQuad);

    /// <summary>It is the one, and stretches out its arms until it gets on.</summary>
    public void Call(bool withText)
    {
        ShowText(withText);
        calling ??= StartRoutine(Calling());

        Story Calling()
        {
            while (!IsAboard)
            {
                Particles.Burst(ParticleKind.Stars, Object.Position.AsVector2() + Places.Chest);
                yield return actor.Play("reach");
                yield return Wait.Seconds(0.8f);
            }
            calling = null;
        }
    }

    /// <summary>It has just been tried, and was not the one.</summary>
    public void Fade(bool on) => actor.TintTo(on ? look.Shade : Rgba.White, 0.2f);

    /// <summary>It cannot be carried now, and stands back a little.</summary>
    public void Rest(bool on)
    {
        Draggable = !on && !IsAboard;
        Fade(on);
    }

    public void Board()
    {
        (IsAboard, SettledAt, Draggable) = (true, 0, false);
        layer.Order = Platform.Passengers;
        side.Refresh();
        Object.MoveTo(side.Landing, 0.25f).Then(Settle);
    }

    public Tween GoHome()
    {
        (IsAboard, layer.Order) = (false, Usual);
        side.Refresh();
        return Object.JumpTo(OriginalPosition, 1.2f, 0.6f).Then(() => actor.Play(Habit));
    }

    public void Leave()
    {
        IsAway = true;
        Object.MoveTo(OriginalPosition + AwayBy * Vector3.UnitY, 1).Eased(Ease.InBack);
    }

    public void Return()
    {
        IsAway = false;
        Object.MoveTo(OriginalPosition, 1).Eased(Ease.OutCubic);
    }

    /// <summary>To its place, from so far away.</summary>
    public Tween ComeFrom(Vector2 offset, float seconds, int hops = 0)
    {
        OriginalPosition = Object.Position;
        Object.Position += new Vector3(offset, 0);
        return hops > 0
            ? Object.JumpTo(OriginalPosition, 0.5f, seconds, hops)
            : Object.MoveTo(OriginalPosition, seconds).Eased(Ease.InOutSine);
    }

    /// <summary>From above, in one leap.</summary>
    public Tween JumpIn()
    {
        this.Sized(Places.GuestSize);
        // At the party the right twin is lower, and in front.
        layer.Order = side.IsLeft ? Usual : Usual + 1;
        var place = Object.Position;
        Object.Position += new Vector3(side.IsLeft ? -2 : 2, 8, 0);
        return Object.JumpTo(place, 2, 0.6f).Then(() => actor.Play(Habit));
    }

    /// <summary>It has been here before, and does this from now on.</summary>
    public Chatterer AsGuest(string habit)
    {
        return new Chatterer(item, side, look) { Draggable = false, Habit = habit };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (InteractionScale, ScaleSpeed, DropTarget) = (1.1f, 0.12f, side.Stand);
        Object.LocalScale = new Vector3(Places.Size, Places.Size, 1);
        Object.Add(layer);
        Object.Add(actor);
        Object.Add(new BoxCollider { Size = new Vector2(2.1f, 2.9f), Offset = Places.Chest });
        card = actor.Pin("body").Put("Card", new SpriteRenderer(look.Card) { Order = 2 }, look.CardAt).Object;
        card.Put("Text", text);
        card.LocalScale = default;
    }

    protected override void OnStartPointerDown()
    {
        Sounds.SFX_Tap.Play();
        Speak();
        if (Draggable)
        {
            layer.Order = Carried;
            side.Flash();
        }
        else if (IsAboard)
            side.Other.Call();
    }

    // Its place lights up, and the others step back.
    protected override void OnDragStarted()
    {
        actor.Play("carried");
        side.Point(at: this);
    }

    protected override void OnDragComplete()
    {
        side.Refresh();
        // Whoever waits right beside the platform is near it already.
        var isCarried = Vector3.Distance(Object.Position, OriginalPosition) > LittlePull;
        if (isCarried && Platform.IsNear(Object.Position.AsVector2()))
        {
            Board();
            return;
        }
        Sounds.SFX_Flyback.Play();
        base.OnDragComplete();
    }

    protected override void OnHoldInterrupted() => side.Refresh();

    protected override void OnReturnedToOriginalPosition()
    {
        layer.Order = Usual;
        actor.Play(Habit);
    }

    void Settle()
    {
        SettledAt = Clock.Time;
        Sounds.SFX_LockIn.Play();
        Sounds.SFX_RoboLocked.Play();
        actor.Play(Habit);
        Object.PunchScale(0.12f, 0.4f, vibrato: 4);
        Particles.Burst(ParticleKind.Dust, Object.Position.AsVector2());
    }

    Story Speaking()
    {
        actor.Play("speak");
        var (colour, outline) = (side.Colours.TextHighlightColor, side.Colours.StrokeHighlightColor);
        yield return Wait.All(text.DoAudioHighlight(item.Audio, text, colour, outline), Wait.Seconds(0.5f));
        actor.Play(Dragged ? "carried" : Habit);
    }
}
