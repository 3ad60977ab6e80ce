using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

/// <summary>Puts a rescued bot into the child's pouch, before everything else on the stage. The fifth leads home.</summary>
/// <param name="goHome">Leaves for the home room. It ends only if that could not be opened.</param>
public partial class MAPouchTimelineController(Func<Story> goHome) : Component
{
    public const int BOTS_TO_COLLECT = PouchData.Capacity;

    const int StageOrder = 50;
    const float ShownScale = 2.1f;
    const float PouchedScale = 1.1f;

    // A bot without a costume has so long to wave before its jump.
    const float TakeOff = .7f;

    static readonly Vector2 shownAt = new(0, -1.2f);
    static readonly Vector2 pouchAt = new(0, -4.9f);
    static readonly SoundTable lines = SoundTable.Named(nameof(MAPouchTimelineController));

    // From the middle outwards, so that the first bot is not alone in a corner.
    static readonly (Vector2 At, float Lean)[] usualSlots =
    [
        (new(0, 2.92f), 0),
        (new(-1.42f, 2.95f), 6),
        (new(1.42f, 2.95f), -6),
        (new(-2.74f, 3.02f), 13),
        (new(2.74f, 3.02f), -13),
    ];

    // Six sit closer together.
    static readonly (Vector2 At, float Lean)[] tightSlots =
    [
        (new(-.58f, 2.92f), 2),
        (new(.58f, 2.92f), -2),
        (new(-1.72f, 2.96f), 7),
        (new(1.72f, 2.96f), -7),
        (new(-2.84f, 3.03f), 13),
        (new(2.84f, 3.03f), -13),
    ];

    readonly List<MACollectableBot> pouchBots = [];
    readonly SoundSource voice = new();
    BotRewardCostumeController rewards = null!;
    TimelinePlayer timeline = null!;
    MACollectableBot bot = null!;
    MAPouch pouch = null!;
    Routine? wayHome;
    Beat? said;
    int rescued;

    public static IEnumerable<Asset> Needs => [MAPouchGroup.Pictures, MACollectableBot.Template, lines];

    /// <summary>With so many bots it is full.</summary>
    protected virtual int Seats => BOTS_TO_COLLECT;

    /// <summary>Those in the pouch, in the order in which they came. The last is the one that is about to jump in.</summary>
    protected virtual IReadOnlyList<RescuedBot> Bots => VadavizezasProgressionDataUtility.Load<PouchData>().Looks();

    /// <summary>What the bot is dressed for. Without one, it jumps in as it is.</summary>
    protected string? GameWon => Bots is [.., var last] ? last.Game : null;

    bool IsFull => rescued >= Seats;

    (Vector2 At, float Lean)[] Slots => Seats > usualSlots.Length ? tightSlots : usualSlots;

    int Slot => Math.Clamp(rescued, 1, Seats) - 1;

    /// <summary>For a copy of <see cref="MACollectableBot.Template"/> that the pouch's record counts already.</summary>
    public Story CollectBot(StageObject collected)
    {
        bot = collected.Need<MACollectableBot>();
        rescued = VadavizezasProgressionDataUtility.Load<PouchData>().Count;
        PreparePouchBots();
        TakeTheStage();
        UpdateTimelineReferences();
        timeline.Time = GameWon == null ? BotCollectedTimeline.JumpsUp - TakeOff : 0;
        yield return timeline.PlayAlone();
        if (wayHome != null)
            yield return wayHome;
        Sound.PopDown.Play();
        yield return pouch.MoveYTo(-BotCollectedTimeline.PouchDrop, .4f, local: true).Eased(Ease.InBack);
        pouch.Object.Destroy();
        wayHome = null;
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { SortingLayer = SortingLayer.Foreground, Order = StageOrder });
        Object.Add(voice);
        rewards = Object.Add(new BotRewardCostumeController());
        var middle = shownAt + new Vector2(0, 1.6f);
        Object.Put("Glow", new SpriteRenderer(PouchPictures.Rosette) { Order = -5 }, middle).Object.LocalScale = new(
            0,
            0,
            1
        );
        Object
            .Put("White", new SpriteRenderer(PouchPictures.Puff) { Order = 9 }, middle + Vector2.UnitY)
            .Object.LocalScale = new(0, 0, 1);
        new StageObject("Pouch place", Object).LocalPosition = new(pouchAt, 0);
        timeline = Object.Add(new TimelinePlayer(BotCollectedTimeline.For(this)));
    }

    /// <summary>It comes out of the puff in its new costume.</summary>
    protected virtual void OnDressed() => voice.Play(lines["_costumeDialogue"]);

    /// <summary>It is in the pouch, which shows the new number.</summary>
    protected virtual void OnLanded() => said = voice.Play(lines["_countDialogue"].Pick(Slot));

    // Each before its left neighbour, whose keepsake would cover its face.
    Vector3 PlaceOf(int slot) => new(Slots[slot].At, -Slots[slot].At.X / 100);

    void PreparePouchBots()
    {
        pouch = MAPouchGroup.Chosen.Pouch.Copy(Object.Child("Pouch place")).Need<MAPouch>();
        pouch.LocalY(-BotCollectedTimeline.PouchDrop);
        pouch.UpdateBotNumber([Slot == 0 ? "" : $"{Slot}", $"{Slot + 1}"]);
        pouch.BotLogo.IsOn = Slot == 0;
        pouch.SewStars(Seats);
        pouch.ShowStars(Slot);
        pouchBots.Clear();
        pouchBots.AddRange(Bots.SkipLast(1).Take(Slot).Select(Seat));
        pouchBots.Add(bot);
    }

    MACollectableBot Seat(RescuedBot earlier, int slot)
    {
        var small = MACollectableBot.Template.Copy(pouch.BotContainerParent);
        (small.LocalPosition, small.LocalAngle) = (PlaceOf(slot), Slots[slot].Lean);
        small.LocalScale = new(PouchedScale);
        BotFigure.Paint(small, earlier.Colour);
        rewards.SetBot(small).TransformBot(earlier.Game);
        var seated = small.Need<MACollectableBot>();
        seated.BotAnimator.Play("Bot_InsidePouchIdle-02", from: RandomGenerator.value);
        return seated;
    }

    void TakeTheStage()
    {
        Object.Position = new(Camera.Main.Object.Position.X, 0, 0);
        bot.Object.SetParent(Object);
        bot.Object.Need<SortingGroup>().SortingLayer = SortingLayer.Default;
        bot.BotAnimator.Object.Need<Actor>().HasShadow = false;
        bot.UpdateSortingOrder(0);
        bot.MoveTo(shownAt, .6f, local: true);
        bot.ScaleTo(ShownScale, .6f);
    }

    void UpdateTimelineReferences()
    {
        timeline.Track("BotAnimator").Bind(bot.BotAnimator);
        timeline.Track("PouchRootAnimator").Bind(pouch);
        timeline.Track("PouchAnimator").Bind(pouch.Cloth);
        foreach (var (i, label) in pouch.BotNumbers.Index())
            timeline.Track($"BotNumberAnimator{i}").Bind(label);
        timeline.Track("BotParticles").Cue<ControlCue>("NewBotParticle")!.Control(pouch.Particles);
    }
}
