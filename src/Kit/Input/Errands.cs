namespace Corvanta.Kit;

/// <summary>
/// For a child that taps where others drag. It taps a thing and then its place, or the thing once more where there is
/// nothing to choose and nothing to hear. A finger of its own takes it along, as any finger does, so that no game notices a
/// difference. Who only tries one thing after the other gets nowhere: <see cref="PlayedGame.Decline"/>.
/// </summary>
sealed class Errands
{
    // A child has ten, and the mouse is none of them.
    const int Finger = 11;
    const float BeforeGoing = 0.2f;
    const float Speed = 1500;
    const float Nearby = 60;

    Interactable? chosen;

    /// <summary>It was touched and let go where it lay. Who touches again what speaks wants to hear it again.</summary>
    public void NoteTap(Interactable thing)
    {
        if (Theatre.Keep<Burst>().IsSecond)
            return;
        var wasChosen = chosen == thing;
        chosen = thing;
        if (wasChosen && !thing.Speaks && !IsChoice && PlacesFor(thing) is [var only])
            Send(thing, only);
    }

    /// <summary>Something was carried. Whoever does so no longer thinks of what it tapped before.</summary>
    public void NoteCarried() => chosen = null;

    /// <summary>Somebody else took care of it.</summary>
    public void Forget(Interactable thing) => chosen = chosen == thing ? null : chosen;

    /// <summary>Would a tap on this place, or on whoever has it, have the child's choice carried there?</summary>
    public bool Brings(StageObject place) =>
        chosen is { IsToCarry: true } && !IsGuessing && chosen.BelongsTo(PlaceOn(place, chosen) ?? place);

    /// <summary>Has the child tapped a place for what it has chosen?</summary>
    public void Watch(Interactable thing)
    {
        // What has moved on from under a double tap was still meant by both.
        if (chosen != thing || !Input.PressBegan || Theatre.Keep<Burst>().IsSecond)
            return;
        var places = PlacesFor(thing).Union(thing.OtherPlaces).ToList();
        var touched = Picking.Front(Input.Position)?.Object;
        // Buttons and the pause menu lie over the game.
        if (touched?.GetInParents<Canvas>() != null)
            return;
        var isPlace = touched != null && places.Contains(touched);
        var own = PlaceOn(touched, thing);
        var place = isPlace ? touched : own ?? Game?.AskerAt(touched);
        if (place != null && !IsSilent(place))
        {
            var belongsThere = isPlace ? thing.BelongsTo(place) : own != null && !thing.IsWrongNow;
            if (belongsThere && !IsGuessing)
            {
                Game?.NoteSent();
                Send(thing, Nearest(places) ?? place);
                return;
            }
            chosen = null;
            // Whoever meant to send it there sees that it stays.
            if (!belongsThere)
                thing.PunchTurn(9, 0.5f, vibrato: 4);
            Game?.Decline(thing, place);
        }
        else if (
            (place != null || touched?.Get<Interactable>() == null) && Nearest(places.FindAll(IsSilent)) is { } meant
        )
            Send(thing, meant);
    }

    static PlayedGame? Game => Find.First<PlayedGame>();

    static bool IsGuessing => Game is { IsGuessing: true };

    // Whoever asks for something has its place on him: his hands, or his mouth.
    static StageObject? PlaceOn(StageObject? touched, Interactable thing) =>
        touched?.Get<Interactable>() != null && thing.DropTarget.OrNone()?.IsWithin(touched) == true
            ? thing.DropTarget
            : null;

    // Who touches what speaks may only want to hear it. So it gets only what is right, and nothing that is meant for it
    // falls beside it.
    static bool IsSilent(StageObject place) =>
        place.Get<Touchable>() == null && place.GetInParents<Interactable>() == null;

    static StageObject? Nearest(List<StageObject> places) =>
        places
            .FindAll(static place => Sight.Extent(place).Grown(Nearby).Contains(Input.Position))
            .MinBy(static place => Vector2.Distance(Sight.Extent(place).Closest(Input.Position), Input.Position));

    static IEnumerable<Interactable> ToCarry => Find.All<Interactable>().Where(static thing => thing.IsToCarry);

    // Another thing may be wrong, or another place for this one.
    static bool IsChoice => Find.All<Cue>().Exists(static cue => cue is { Role: CueRole.Wrong, IsShown: true });

    static List<StageObject> PlacesFor(Interactable thing) =>
        [.. ToCarry.SelectMany(static other => other.Places).Concat(thing.Places).Distinct()];

    void Send(Interactable thing, StageObject place)
    {
        chosen = null;
        thing.StartRoutine(Carry(thing, place));
    }

    static Story Carry(Interactable thing, StageObject place)
    {
        var burst = Theatre.Keep<Burst>();
        var tap = burst.Number;
        // It may still be on its way back from the tap, and a small finger stays down for longer, or comes down twice.
        yield return Wait.Seconds(BeforeGoing);
        yield return Wait.While(() => Input.IsPressed && burst.Number == tap);
        if (!thing.IsToCarry || !place.IsActive || Input.IsPressed || Sight.Reach(thing.Object) is not { } grip)
            yield break;
        var goal = thing.MiddleIn(place) + grip - Sight.Centre(thing.Object);
        try
        {
            Input.Feed(new PointerDown(grip, Finger));
            var frames = (int)(Clock.FramesPerSecond * Vector2.Distance(grip, goal) / Speed) + 1;
            for (var frame = 1; frame <= frames; frame++)
            {
                yield return Wait.Frame;
                Input.Feed(new PointerMove(Vector2.Lerp(grip, goal, (float)frame / frames), Finger));
            }
            yield return Wait.Frame;
            yield return Wait.While(() => thing.IsStillComing && thing.Places.Contains(place));
        }
        finally
        {
            Input.Feed(new PointerUp(goal, Finger));
        }
    }
}
