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
    static readonly SoundTable pellixSays = SoundTable.Named("PellixFinchDialogue.NAME");
    static readonly SoundTable friendSays = SoundTable.Named("SideCharacterDialogue.NAME");
    static readonly SoundTable friendSounds = SoundTable.Named("SideCharacterSFX.NAME");
    static readonly SoundTable beeps = SoundTable.Named("VodoBeeps.NAME");
    static readonly Vector2 aside = Screen.Spot(330, 1150);
    static readonly Vector2 offStage = Screen.Spot(2500, 1000);

    readonly Mission mission = Mission.Of(worldName);
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly StampScene stampLoader = new();
    Actor pellix = null!;
    Actor friend = null!;
    Button play = null!;
    FUEHand hand = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            ComicPlaces.SheetOf(mission.Place),
            Pellix.Front,
            Friends.Vodo,
            Widget.Kit,
            FUEHand.Template,
            MapParts.Sheet,
            pellixSays,
            friendSays,
            friendSounds,
            beeps,
            .. StampScene.Needs,
        ];

    public MissionWorld(string worldName)
        : this(worldName, isReturn: false) { }

    /// <summary>The child comes back from the game.</summary>
    bool HasPlayed =>
        isReturn
        || ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() is [.., var last, _]
            && last == mission.GameScene;

    protected override void Cast()
    {
        DataSystem.InitWorldData(worldName);
        if (isReturn)
            DataSystem.SetGameCompleted(true);
        Put("Place", new SpriteRenderer(mission.Place), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQ.HQRotationController.NewMusic());
        friend = Put(mission.Friend, new Actor(mission.Puppet).SpeaksAs(mission.Friend), offStage);
        friend.Object.LocalScale = new Vector3(mission.Size, mission.Size, 1);
        friend.Object.Add(new BoxCollider(2.4f, 2.2f) { Offset = new(0, 1) });
        friend.Object.Add(new Tappable()).Tapped.Add(Tickle);
        pellix = Put("Pellix", new Actor(Pellix.Front).SpeaksAs("Pellix"), aside - Vector2.UnitY * 5);
        pellix.Object.LocalScale = new Vector3(1.3f, 1.3f, 1);
        Object.Add(voice);
        Object.Add(effects);
        Put("Stamp", stampLoader);
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62).Clicked.Add(Leave);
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
        if (DataSystem.IsGameCompleted && HasPlayed)
            yield return Wait.For(GiveThePiece());
        else if (HasPlayed)
            yield return Wait.For(AskAgain());
        else
            yield return Wait.For(Meet());
    }

    Story Meet()
    {
        for (var line = 1; line <= 3; line++)
        {
            // In Britain the last of them names the friend, who is there by then.
            if (line == 3)
                StartRoutine(Enter());
            yield return Wait.For(PellixSays($"{mission.Code}_Intro{line}", line == 3 ? "surprise" : "wave"));
        }
        friend.Play("wave");
        Sound(mission.Arrival[1]);
        if (pellixSays.Find($"PellixFinch_{mission.Code}_{mission.Friend}") != null)
            yield return Wait.For(PellixSays($"{mission.Code}_{mission.Friend}", "point"));
        foreach (var wish in friendSays.Entries.Where(entry => entry.Name.StartsWith($"{mission.Friend}_Intro")))
            yield return Wait.For(FriendSays(wish, "point"));
        yield return Wait.For(PellixSays($"{mission.Code}_Help", "cheer"));
        yield return Wait.For(Offer("PlayButton"));
    }

    Story AskAgain()
    {
        friend.Object.Position = new Vector3(Stand, 0);
        if (friendSays.Find($"{mission.Friend}_Incomplete") is { } line)
            yield return Wait.For(FriendSays(line, "point"));
        yield return Wait.For(Offer($"{mission.Code}_Incomplete"));
    }

    // The piece goes into Vodo, who keeps it safe.
    Story GiveThePiece()
    {
        friend.Object.Position = new Vector3(Stand, 0);
        yield return Wait.For(
            PellixSays(
                pellixSays.Find($"PellixFinch_{mission.Code}_Complete") != null
                    ? $"{mission.Code}_Complete"
                    : $"{mission.Code}_Complete1",
                "cheer"
            )
        );
        yield return Wait.For(FriendSays(friendSays[$"{mission.Friend}_Complete"], "cheer"));
        effects.Play(friendSounds["HoldUpMapPiece"]);
        var piece = Put("Piece", new SpriteRenderer(MapParts.Treasure), Stand + new Vector2(0, 2.2f)).Object;
        piece.LocalScale = new Vector3(0, 0, 1);
        yield return piece.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        var vodo = Put("Vodo", new Actor(Friends.Vodo), Screen.Spot(720, 1700));
        vodo.Object.LocalScale = new Vector3(1.3f, 1.3f, 1);
        yield return vodo.MoveTo(Screen.Spot(720, 1130), 0.6f).Eased(Ease.OutBack);
        yield return piece.JumpTo(Screen.Spot(720, 1010), 1.4f, 0.9f);
        piece.Destroy();
        effects.Play(beeps["Vodo_Proud"]);
        vodo.Play("cheer");
        foreach (var line in mission.Farewell)
            yield return Wait.For(PellixSays(line, "cheer"));
        if (friendSays.Find($"{mission.Friend}_Goodbye") is { } goodbye)
            yield return Wait.For(FriendSays(goodbye, "wave"));
        Sound(mission.Arrival[2]);
        yield return friend.JumpTo(offStage, 0.6f, 1.6f, hops: 3);
        Object.Add(Cue.End());
        Leave();
    }

    Vector2 Stand => Screen.Spot(mission.Stand.X, mission.Stand.Y);

    Story Enter()
    {
        Sound(mission.Arrival[0]);
        yield return mission.World == "Australia"
            ? friend.MoveTo(Stand, 2.2f).Eased(Ease.OutSine)
            : friend.JumpTo(Stand, 0.6f, 1.8f, hops: 3);
    }

    // The line comes again to a child that waits, and the hand with it.
    Story Offer(string line)
    {
        play.Object.IsOn = true;
        play.ScaleTo(1.1f, 0.6f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        while (true)
        {
            yield return Wait.For(PellixSays(line, "point"));
            yield return Wait.Seconds(5);
            yield return hand.Tap(play);
            yield return Wait.Seconds(2);
            yield return Wait.While(() => voice.IsPlaying);
        }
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
        if (play.Object.IsOn && !voice.IsPlaying)
            voice.Play(friendSays[$"{mission.Friend}_Tapped"]);
    }

    void Sound(string name)
    {
        if (friendSounds.Find(mission.Friend + name) is { } sound)
            effects.Play(sound);
    }

    void OnGameButtonTapped() => LoadNextSceneWithCanvasFade(mission.GameScene, BLUE);

    static void Leave() => LoadNextSceneWithCanvasFade(PassportScene.SceneName, BLUE);
}
