using static Corvanta.WorldScreens.PellixOnWorldScreenData;

namespace Corvanta.WorldScreens.Impl;

/// <inheritdoc cref="IPellixOnWorld"/>
public sealed class PellixOnWorld : Component, IPellixOnWorld
{
    const float Size = 2.1f;
    const float Hidden = 5;
    const float PoppingSeconds = 0.45f;
    const float FlyingSeconds = 1.3f;
    const int _maxRecentDialogues = 5;
    const int MostDraws = 30;

    // Of all cards.
    const int InFront = FactoidPopupDialog.DuskOrder + 10;

    // Only his head and wings look over the edge.
    static readonly Vector2 standing = Screen.Spot(1560, 1420);
    static readonly Vector2 outside = Screen.Spot(-250, 200);
    static readonly Vector2 besideCard = Screen.Spot(1710, 1560);

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly List<string> _lastPlayedDialogues = [];
    Actor figure = null!;
    Actor? guest;
    Routine? talking;
    Routine? _idleRoutine;
    Vector2 spot = standing;
    bool isUp;

    public bool IsPellixOffScreen => guest.OrNone() == null && !isUp && figure.Object.Position.Y <= spot.Y - Hidden;

    static IWorldScreenController World => ModuleRegistry.Instance.GetModule<IWorldScreenController>();

    public void StopPellixDialogue()
    {
        voice.Stop();
        PopPellixDown();
    }

    public void PopPellixDown()
    {
        if (!isUp)
            return;
        isUp = false;
        effects.Play(pellixMiscSFX["1"]);
        figure.MoveYTo(spot.Y - Hidden, PoppingSeconds).Eased(Ease.InBack);
    }

    public void PlayFactoidFirst() => Begin(Say(pellixFactoidDialogues["0"], staysUp: false, besideCard));

    public void OnPellixButtonTapped()
    {
        if (World.VisualTransitionsCount > 0)
            return;
        if (IsPellixOffScreen)
            PlayRandomDialog();
        else
            PopPellixDown();
    }

    public Story PlayWelcomeMessages(string world, Func<string, Vector2> show)
    {
        if (GetRandomAlternativeWelcomeMessageForWorld(world) is not { } line)
            yield break;
        var isBehindHim = line.Name.Split('/') is [_, var thing] && show(thing).X > 0;
        yield return Wait.For(Say(line, staysUp: false, isBehindHim ? standing with { X = -standing.X } : null));
    }

    public Story PlayFactoidMissed()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return voice.Play(pellixFactoidDialogues["1"]);
    }

    public Story PlaySuggestPlayGame() => Say(pellixNewChallengeDialogues["0"], staysUp: false);

    public Story PlayAffordanceMessage() => Say(PickFresh(() => Chance.Pick(PellixAffordance.Entries)), staysUp: false);

    public Story PlayNotCompletedGame() => Say(pellixDialogueForGuiding["2"], staysUp: true);

    public Story PlayCleaningPellix(int index) => Say(ZeridodozClean[$"{index}"], staysUp: false);

    public Story PlayGoToMapRoomDialog(string world)
    {
        if (pellixDialogueGoToMapRoom.Find(world) is { } line)
            yield return Wait.For(Say(line, staysUp: false));
        else
            Log.Warning($"Could not find go to room dialogue for world: {world}");
    }

    public Story PlayComingToWorld(string world, Vector2 place, float size)
    {
        if (WelcomeMesssageDialogues.Find(world) is not { } welcome)
        {
            Log.Warning($"Could not find welcome dialogue for world: {world}");
            yield break;
        }
        using var _ = new Transition();
        guest = Object.Put("Guest", new Actor(Pellix.Front) { Voice = voice, Order = InFront }, outside);
        guest.Sized(size);
        guest.HasShadow = false;
        guest.Play("fly");
        effects.Play(pellixMiscSFX["2"]);
        yield return Fly(outside, place + new Vector2(-4, 0.5f), place + new Vector2(-0.5f, -1.6f), place)
            .Eased(Ease.OutCubic);
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return voice.Play(welcome);
        effects.Play(pellixMiscSFX["2"]);
        Fly(place, place + new Vector2(2, -1.2f), Screen.Spot(1600, 700), Screen.Spot(2250, 250))
            .Eased(Ease.InCubic)
            .Then(guest.Object.Destroy);

        Tween Fly(params Vector2[] way) =>
            guest.MoveAlong(Route.Bezier([.. way.Select(spot => new Vector3(spot, 0))]), FlyingSeconds);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Add(effects);
        figure = Object.Put(
            "PellixCollision",
            new Actor(Pellix.Front) { Voice = voice, Order = InFront },
            standing - new Vector2(0, Hidden)
        );
        figure.Object.LocalScale = new Vector3(Size, Size, 1);
        figure.Object.Add(new Tappable { Tapped = { OnPellixClicked } });
        ModuleRegistry.Instance.RegisterModule<IPellixOnWorld>(this);
    }

    protected override void OnDestroyed() => ModuleRegistry.Instance.UnregisterModuleIfRegistered<IPellixOnWorld>(this);

    void OnPellixClicked()
    {
        if (isUp && World.VisualTransitionsCount == 0)
            PlayRandomDialog();
        else
            figure.PunchScale(0.05f, 0.3f, vibrato: 4);
        WorldReports.Tapped("pellixfinch_tapped");
    }

    void PlayRandomDialog()
    {
        SoundTable[] topics = [FunnyDialogues, PersonalityDialogues, TheMissionDialogues];
        var line = PickFresh(() => Chance.Pick(Chance.Pick(topics).Entries));
        Begin(FunnyDialogues.Entries.Contains(line) ? Joke(line) : Say(line, staysUp: true));
    }

    // A line that he has told lately is not told again, unless there are too few.
    SoundEntry PickFresh(Func<SoundEntry> draw)
    {
        var line = draw();
        for (var draws = 0; draws < MostDraws && _lastPlayedDialogues.Contains(line.Name); draws++)
            line = draw();
        _lastPlayedDialogues.Add(line.Name);
        if (_lastPlayedDialogues.Count > _maxRecentDialogues)
            _lastPlayedDialogues.RemoveAt(0);
        return line;
    }

    void Begin(Story words)
    {
        talking?.Stop();
        talking = StartRoutine(words);
    }

    Story Joke(SoundEntry line)
    {
        yield return Wait.For(Say(line, staysUp: true));
        if (!isUp)
            yield break;
        using var _ = new Transition();
        yield return Wait.All(figure.Play("cheer"), voice.Play(Chance.Pick(pellixLaughAfterDialogues.Entries)));
    }

    // Who sends him away meanwhile ends the line, too.
    Story Say(SoundEntry line, bool staysUp, Vector2? at = null)
    {
        using var _ = new Transition();
        _idleRoutine?.Stop();
        if (!isUp)
        {
            isUp = true;
            spot = at ?? standing;
            figure.MoveTo(spot - new Vector2(0, Hidden));
            effects.Play(pellixMiscSFX["0"]);
            yield return figure.MoveYTo(spot.Y, PoppingSeconds).Eased(Ease.OutBack);
        }
        figure.Play(Chance.Pick(["wave", "point", "hop"]));
        yield return Wait.While(() => isUp && Ducking.IsAnyoneHeard(except: voice));
        if (!isUp)
            yield break;
        var words = voice.Play(line);
        yield return Wait.Until(() => words.IsOver || !isUp);
        if (staysUp)
            _idleRoutine = StartRoutine(PopDownAfterIdle());
        else
            PopPellixDown();
    }

    Story PopDownAfterIdle()
    {
        yield return Wait.Seconds(IdleDuration);
        PopPellixDown();
    }

    /// <summary>For as long as it lasts, he must not be interrupted; also if it is cut off.</summary>
    sealed class Transition : IDisposable
    {
        public Transition() => World.VisualTransitionsCount++;

        public void Dispose()
        {
            if (ModuleRegistry.Instance.GetModuleOrNull<IWorldScreenController>() is { } world)
                world.VisualTransitionsCount--;
        }
    }
}
