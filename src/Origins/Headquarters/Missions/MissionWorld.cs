using Corvanta.Look.Cast;
using Corvanta.Look.Widgets;
using Corvanta.Zadarid.LostCompass;
using Corvanta.Zadarid.Passport;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.MiniMission;

/// <summary>
/// A country stamps the passport, and a friend comes and asks for help: a map is torn. Once it is mended, the child gets
/// the piece that the friend has kept.
/// </summary>
/// <param name="isReturn">Shows how the child comes back from the mended map.</param>
[Scene("MissionAustralia", "Australia")]
[Scene("MissionCanada", "Canada")]
[Scene("MissionBrazil", "Brazil")]
[Scene("MissionUK", "UK")]
[Scene("MissionCanada Return", "Canada", true)]
[HQ.NeedsTraveller]
public sealed class MissionWorld(string worldName, bool isReturn) : Storyboard
{
    const float LeapSeconds = 1.1f;

    static readonly SoundTable pellixSays = SoundTable.Named("PellixFinchDialogue.NAME");
    static readonly SoundTable friendSays = SoundTable.Named("SideCharacterDialogue.NAME");
    static readonly SoundTable friendSounds = SoundTable.Named("SideCharacterSFX.NAME");
    static readonly SoundTable beeps = SoundTable.Named("VodoBeeps.NAME");
    static readonly Vector2 aside = Screen.Spot(330, 1150);
    static readonly Vector2 inVodo = Screen.Spot(760, 1000);
    static readonly SoundClip fallen = SoundClip.At("Effects/cards-drop.ogg");
    static readonly SoundClip tickled = SoundClip.At("Effects/bot-tickled.ogg");

    readonly Mission mission = Mission.Of(worldName);
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly StampScene stampLoader = new();
    readonly List<StageObject> lost = [];
    SortingGroup place = null!;
    StageObject hideout = null!;
    Actor pellix = null!;
    Actor friend = null!;
    Button play = null!;
    FUEHand hand = null!;
    int tickles;

    protected override IEnumerable<Asset> Needs =>
        [
            ComicPlaces.SheetOf(mission.Place),
            Pellix.Front,
            Friends.Vodo,
            Widget.Kit,
            FUEHand.Template,
            MapParts.Sheet,
            MissionParts.Sheet,
            ComicParts.Sheet,
            fallen,
            tickled,
            pellixSays,
            friendSays,
            friendSounds,
            beeps,
            .. StampScene.Needs,
        ];

    public MissionWorld(string worldName)
        : this(worldName, isReturn: false) { }

    /// <summary>The child comes back from the game.</summary>
    bool HasPlayed => SceneBefore.Name == mission.GameScene;

    bool HasMet => DataSystem.IsGameCompleted || HasPlayed || DataSystem.HasBegunMap;

    Waiting Waiting => new(() => hand.IsShowing || Ducking.IsAnyoneHeard());

    protected override void Cast()
    {
        DataSystem.InitWorldData(worldName);
        if (isReturn)
            DataSystem.SetGameCompleted(true);
        Put("Place", new SpriteRenderer(mission.Place), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQ.HQRotationController.NewMusic());
        if (mission.Air is { } weather)
            Put(
                "Weather",
                new Particles(weather) { PlaysByItself = true },
                Screen.Spot(960, mission.IsUnderWater ? 1260 : -60)
            );
        place = Put("Friend", new SortingGroup { Order = HasMet ? 1 : 0 });
        friend = place.Object.Put(
            mission.Friend,
            new Actor(mission.Puppet).SpeaksAs(mission.Friend),
            HasMet ? Stand : Spot(mission.Hiding)
        );
        friend.HasShadow = !mission.IsUnderWater;
        friend.Object.LocalScale = new Vector3(mission.Size, mission.Size, 1);
        friend.Object.Add(new BoxCollider(2.4f, 2.2f) { Offset = new(0, 1) });
        friend.Object.Add(new Tappable()).Tapped.Add(Tickle);
        if (mission.Friend == "Hazel")
            friend
                .Object.Put("Car", new SpriteRenderer(MissionParts.Car) { Order = 1 }, new Vector2(0, -0.25f))
                .Sized(0.68f);
        else if (mission.Friend == "Barbara")
            friend.Pin("body").Put("Stick", new SpriteRenderer(ComicParts.Stick), new Vector2(0, 0.5f));
        hideout = Put("Hideout", new SpriteRenderer(mission.HidesBehind), Spot(mission.Hideout)).Object;
        pellix = Put("Pellix", new Actor(Pellix.Front).SpeaksAs("Pellix"), aside - Vector2.UnitY * 5);
        pellix.Object.LocalScale = new Vector3(1.3f, 1.3f, 1);
        Object.Add(voice);
        Object.Add(effects);
        Put("Stamp", stampLoader);
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        var home = canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        home.TakesEscape = true;
        home.Clicked.Add(Leave);
        hand = FUEHand.Create();
        hand.Speaks = false;
        play = canvas.PutRoundButton(Sign.Play, Canvas.Spot(960, 330), Colour.Coral, CueRole.Wanted, radius: 120);
        play.Clicked.Add(OnGameButtonTapped);
        play.Object.IsOn = false;
    }

    protected override Story Play()
    {
        if (stampLoader.InitStamp(mission.Stamp) is { } ceremony)
            yield return Wait.For(ceremony);
        yield return pellix.MoveYTo(aside.Y, 0.5f).Eased(Ease.OutBack);
        if (DataSystem.IsGameCompleted)
            yield return Wait.For(GiveThePiece());
        else if (HasMet)
            yield return Wait.For(AskAgain());
        else
            yield return Wait.For(Meet());
    }

    // The child finds the friend, and then what the friend has lost.
    Story Meet()
    {
        var search = hideout.Add(new Tappable { Role = CueRole.Wanted });
        StartRoutine(Rustle(search));
        var found = search.Tap();
        yield return Wait.Any(found, StartRoutine(PellixSays($"{mission.Code}_Intro1", "wave")));
        if (!mission.IsNamedAtOnce && !found.IsOver)
            yield return Wait.Any(found, StartRoutine(PellixSays($"{mission.Code}_Intro3", "surprise")));
        if (!found.IsOver)
            yield return Wait.For(
                Waiting.For(
                    found,
                    () => StartRoutine(PellixSays("FriendAgain", "point")),
                    () => hand.Tap(hideout, at: hideout.Need<SpriteRenderer>().Bounds.Centre)
                )
            );
        hand.Hide();
        search.Destroy();
        Sound(mission.Arrival[0]);
        hideout.PunchTurn(7, 0.7f, vibrato: 5);
        yield return ComeOut();
        yield return Wait.While(() => voice.IsPlaying);
        if (mission.IsNamedAtOnce)
            yield return Wait.For(PellixSays($"{mission.Code}_Intro3", "surprise"));
        friend.Play("wave");
        Sound(mission.Arrival[1]);
        if (pellixSays.Find($"PellixFinch_{mission.Code}_{mission.Friend}") != null)
            yield return Wait.For(PellixSays($"{mission.Code}_{mission.Friend}", "point"));
        ScatterPieces();
        yield return Wait.For(
            FriendSays(friendSays.Entries.Last(entry => entry.Name.StartsWith($"{mission.Friend}_Intro")), "point")
        );
        // A piece that was picked up meanwhile is still being counted.
        yield return Wait.While(() => voice.IsPlaying);
        StartRoutine(PellixSays($"{mission.Code}_Help", "point"));
        yield return Wait.For(PickUp());
        friend.Play("cheer");
        yield return Wait.For(Offer("PlayButton"));
    }

    Story Rustle(Tappable search)
    {
        while (!search.IsDestroyed)
        {
            Sound(mission.Arrival[0]);
            hideout.PunchTurn(4, 0.8f, vibrato: 4);
            yield return Wait.Seconds(1.9f);
        }
    }

    // It is behind its hideout until it is beside or above that.
    Tween ComeOut()
    {
        if (mission.Leap > 0)
            Tween.Rest(friend, LeapSeconds / 2).Then(StepForward);
        return mission switch
        {
            { Leap: > 0 } => friend.JumpTo(Stand, mission.Leap, LeapSeconds),
            { IsUnderWater: true } => friend.MoveTo(Stand, 1.4f).Eased(Ease.OutSine).Then(StepForward),
            _ => friend.JumpTo(Stand, 1.2f, 0.9f, hops: 2).Then(StepForward),
        };

        void StepForward() => place.Order = 1;
    }

    void ScatterPieces()
    {
        effects.Overlay(fallen);
        foreach (var (number, (x, y)) in mission.Pieces.Index())
        {
            var piece = Put(
                $"Piece {number}",
                new SpriteRenderer(MapParts.PieceOf(worldName, number)) { Order = 2 },
                Stand
            ).Object;
            piece.LocalScale = new Vector3(0.42f, 0.42f, 1);
            piece.Add(new BoxCollider(4, 4));
            piece.Add(new Tappable { Role = CueRole.Wanted }).Tapped.Add(() => Collect(piece));
            piece.TurnBy(360, 0.8f);
            piece.JumpTo(Screen.Spot(x, y), 1.6f, 0.8f);
            lost.Add(piece);
        }
    }

    // On a heap beside the friend, and on the ground even if that swims.
    void Collect(StageObject piece)
    {
        if (!lost.Remove(piece))
            return;
        piece.Need<Tappable>().Destroy();
        var count = MapParts.Count - lost.Count;
        effects.Overlay(SoundClip.At($"Effects/count-{count}.ogg"));
        // Nobody is cut off, and the last one has a sentence of its own.
        if (!voice.IsPlaying && pellixSays.Find($"PellixFinch_Count{count}") is { } number)
            voice.Play(number);
        var heap = new Vector2(Stand.X - 2.1f, Math.Min(Stand.Y, aside.Y + 0.4f));
        piece.JumpTo(heap + new Vector2(0, 0.14f * count), 1.4f, 0.6f);
        friend.Play("hop");
    }

    // With a child that is not there, the hand picks them up.
    Story PickUp()
    {
        for (var told = 0; lost.Count > 0; )
        {
            var before = lost.Count;
            var found = Wait.Until(() => lost.Count < before);
            yield return Wait.For(
                Waiting.For(found, () => told++ == 0 ? StartRoutine(PellixSays("PiecesAgain", "point")) : Show(), Show)
            );
            if (!found.IsOver && lost[0] is var next)
                yield return hand.Tap(next, touched: () => Collect(next));
        }
        yield return Wait.Seconds(0.6f);

        Beat Show() => hand.Tap(lost[0]);
    }

    Story AskAgain()
    {
        if (friendSays.Find($"{mission.Friend}_Incomplete") is { } line)
            yield return Wait.For(FriendSays(line, "point"));
        yield return Wait.For(Offer($"{mission.Code}_Incomplete"));
    }

    // It comes to the others, which Vodo keeps safe. They are counted, and he takes them all.
    Story GiveThePiece()
    {
        var thanks = StartRoutine(FriendSays(friendSays[$"{mission.Friend}_Complete"], "cheer"));
        var vodo = Put("Vodo", new Actor(Friends.Vodo), Screen.Spot(760, 1700));
        vodo.Object.LocalScale = new Vector3(1.3f, 1.3f, 1);
        yield return vodo.MoveTo(Screen.Spot(760, 1130), 0.6f).Eased(Ease.OutBack);
        yield return thanks;
        effects.Play(friendSounds["HoldUpMapPiece"]);
        var piece = Put("Piece", new SpriteRenderer(MapParts.Treasure), Stand + new Vector2(-2.2f, 2.6f)).Object;
        List<StageObject> all = [piece];
        piece.LocalScale = new Vector3(0, 0, 1);
        yield return piece.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        friend.Play("cheer");
        yield return Wait.For(PellixSays(mission.Thanks, "surprise"));
        var count = 1 + Mission.All.ToList().IndexOf(mission);
        var row = Enumerable.Range(0, count).Select(place => RowOf(place, count)).ToList();
        foreach (var place in row.SkipLast(1))
        {
            var kept = Put("Kept", new SpriteRenderer(MapParts.Treasure), inVodo).Object;
            all.Add(kept);
            kept.LocalScale = new Vector3(0.6f, 0.6f, 1);
            kept.Put("Thread", new SpriteRenderer(ComicParts.Thread), new Vector2(0, 0.7f));
            kept.JumpTo(place, 0.8f, 0.6f);
        }
        piece.Put("Thread", new SpriteRenderer(ComicParts.Thread), new Vector2(0, 0.7f));
        piece.ScaleTo(0.6f, 0.7f);
        yield return piece.JumpTo(row[^1], 0.8f, 0.7f);
        DataSystem.GivePiece();
        effects.Play(beeps["Vodo_Proud"]);
        vodo.Play("cheer");
        Particles.Burst(ParticleKind.Stars with { Burst = 24 }, row[^1]);
        yield return Wait.For(PellixSays(mission.Farewell[0], "cheer"));
        vodo.Play("hop");
        var packed = Wait.All([
            .. all.Select(each => each.JumpTo(inVodo, 0.4f, 0.8f).With(each.ScaleTo(0, 0.8f).Eased(Ease.InQuad))),
        ]);
        foreach (var line in mission.Farewell.Skip(1))
            yield return Wait.For(PellixSays(line, "cheer"));
        if (friendSays.Find($"{mission.Friend}_Goodbye") is { } goodbye)
            yield return Wait.For(FriendSays(goodbye, "wave"));
        yield return packed;
        Object.Add(Cue.End());
        Leave();
    }

    static Vector2 RowOf(int place, int count) => Screen.Spot(900 + (place - (count - 1) / 2f) * 190, 330);

    Vector2 Stand => Spot(mission.Stand);

    static Vector2 Spot(Vector2 pixels) => Screen.Spot(pixels.X, pixels.Y);

    Story Offer(string line)
    {
        play.Object.IsOn = true;
        play.ScaleTo(1.1f, 0.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Wait.For(PellixSays(line, "point"));
        yield return Wait.For(
            Waiting.For(
                Wait.While(() => !play.IsDestroyed),
                () => StartRoutine(PellixSays("PlayAgain", "point")),
                () => hand.Tap(play)
            )
        );
        OnGameButtonTapped();
    }

    Story PellixSays(string line, string motion)
    {
        pellix.Play(motion);
        yield return voice.Play(pellixSays[$"PellixFinch_{line}"]);
        yield return Wait.Seconds(0.3f);
    }

    Story FriendSays(SoundEntry line, string motion)
    {
        friend.Play(motion);
        yield return voice.Play(line);
        yield return Wait.Seconds(0.3f);
    }

    void Tickle()
    {
        friend.PunchScale(0.1f, 0.5f);
        // Who goes on hears only giggles.
        if (play.Object.IsOn && !voice.IsPlaying && ++tickles <= Patience.Remarks)
            voice.Play(friendSays[$"{mission.Friend}_Tapped"]);
        else
            effects.Overlay(tickled);
    }

    void Sound(string name)
    {
        if (friendSounds.Find(mission.Friend + name) is { } sound)
            effects.Play(sound);
    }

    void OnGameButtonTapped() => LoadNextSceneWithCanvasFade(mission.GameScene, BLUE);

    static void Leave() => LoadNextSceneWithCanvasFade(PassportScene.SceneName, BLUE);
}
