/*
 * Builds the meadow for both areas and keeps it asleep until it is wanted. Cast puts up the cover,
 * then makes four switched-off objects through Asleep, namely stage, meadow, company and director,
 * and hands them to SceneActivator, which wakes the director last. The casting methods share
 * fields that earlier ones fill, so the meadow must come before the company and the company before
 * the story. The two scene classes add only names, entry rules and tuning: bot number 3 in the
 * second selects the collection of bot index 2 as its starting event.
 */
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using AreaSettings = Corvanta.MissionArea.VariableSettings;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The meadow with all who play there. Both areas of the first trip are this one, at other places.</summary>
/// <param name="tuning">For looking at one moment.</param>
public abstract class OEMissionAreaScene(OEMAVariableSettings tuning) : Storyboard
{
    const float CameraDepth = -10;

    static readonly Vector2 aboveTheirHeads = new(0, .9f);

    /// <summary>
    /// Each of these tables is both listed in Needs and given to an AudioHandler in CastMeadow, so
    /// a new one belongs in both places.
    /// </summary>
    static readonly AudioDB<OEMAAudioDB.AudioEvent> sounds = new();
    static readonly AudioDB<OpeningExperienceCommonAudioDB.Clips> ambience = new();
    static readonly AudioDB<SpotTheBotAudioDB.NAME> botSounds = new();
    static readonly AudioDB<HammockAudioHandler.Clips> scenerySounds = new();

    /// <summary>
    /// Filled by Asleep in the order of its calls, which is also the order of waking, so moving a
    /// call changes when its object wakes.
    /// </summary>
    readonly List<StageObject> sleepers = [];
    PaperCover cover = null!;
    StageObject stage = null!;
    Camera camera = null!;
    MissionAreaManager manager = null!;
    BackgroundScroller scroller = null!;
    Travellers company = null!;
    HidingBot bot = null!;
    FUEHand hand = null!;

    /// <summary>
    /// Holds what Cast copies or plays, such as the bot and hand templates, so a new template goes
    /// in here too. Both areas use the sound table named after the first.
    /// </summary>
    protected sealed override IEnumerable<Asset> Needs =>
        [
            FirstMeadow.Area,
            sounds,
            ambience,
            botSounds,
            scenerySounds,
            SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1),
            .. Travellers.Needs,
            HidingBot.Template,
            FUEHand.Template,
            STBOptionManager.Needs,
            Widget.Kit,
            .. ScatterbotEntries.Needs,
            .. OeMissionAreaCollectionPouchHandler.Needs,
            .. PaperCover.Needs,
        ];

    protected sealed override void Cast()
    {
        // Not asleep like the rest, so that it can hide the meadow while that wakes.
        cover = Put("Cover", new PaperCover(Colour.Teal));
        stage = Asleep("Stage");
        CastMeadow();
        CastCompany();
        var director = Asleep("Director");
        CastStory(director);
        // Sits on the scene's own object and not on a sleeper, so it can hear ActivateScene while
        // the others are off. The director is in the list too, but the activator skips it there
        // and switches it on after the rest, when what its story uses is awake.
        Object.Add(new SceneActivator(cover, sleepers) { InitializeObject = director });
    }

    void CastMeadow()
    {
        camera = stage.Put("Main Camera", new Camera());
        camera.Object.Tag = Camera.MainTag;
        camera.Object.WorldZ(CameraDepth);
        // Loading the scene does not enable input by itself, as the area may still be asleep
        // beside a running game.
        stage.Put("Gate", new InputController { AutoEnableInputOnSceneLoad = false });
        stage.Put("Sounds", new AudioHandler(sounds));
        stage.Put("Ambience", new AudioHandler(ambience));
        stage.Put("Bot Sounds", new AudioHandler(botSounds));
        stage.Put("Scenery Sounds", new AudioHandler(scenerySounds));
        // The manager must exist before LoadData and the scroller below, which both take it.
        manager = stage.Put("Area", new MissionAreaManager(Asleep("Meadow"), AreaSettings.ForSmallHands()));
        FirstMeadow.Area.Data.LoadData(manager);
        scroller = stage.Put("Scroller", new BackgroundScroller(manager) { Draggable = false });
    }

    void CastCompany()
    {
        var people = Asleep("Company");
        var pellix = PutFriend("Pellix", Pellix.Front, FirstMeadow.Pellix, 1.1f);
        var robin = PutFriend("Robin", Robin.Front, FirstMeadow.Robin, .9f);
        var rurizu = PutFriend("Rurizu", Look.Cast.Rurizu.Front, new(0, -9), 1.7f);
        // Replaces the order given by PutFriend: 20 above InTheOpen instead of 10 below, and so 30
        // above Pellix and Robin.
        rurizu.Order = HidingBot.InTheOpen + 20;
        company = people.Add(new Travellers(pellix, robin, rurizu));
        // This one copy is shared: the transition controller gets it, and its Touch becomes
        // RurizuCloneInteractable in the bindings. It starts switched off, apart from the sleep of
        // its parent, so waking the company does not show it.
        bot = HidingBot.Template.Copy(people).Need<HidingBot>();
        bot.Object.IsOn = false;
        hand = FUEHand.Create(people);
        hand.Speaks = false;

        Actor PutFriend(string name, Puppet puppet, Vector2 at, float size) =>
            people.Put(name, new Actor(puppet) { Order = HidingBot.InTheOpen - 10 }, at).Sized(size);
    }

    void CastStory(StageObject director)
    {
        // These are made in the order in which their constructors need one another: the walk and
        // transition before the entries, the pouches before the bindings, and the bindings before
        // the first area.
        var walk = director.Add(new MeadowWalk(scroller, company, tuning.AutoScrollToBotSpeed));
        var transition = director.Add(new OEMissionAreaBotTransitionController(bot, company));
        var entries = director.Add(new ScatterbotEntries(manager, walk, company, hand, transition));
        var pouches = director.Put("Pouches", new FourPouches(company, hand), aboveTheirHeads);
        var bindings = director.Add(Bind(pouches));
        var options = director.Add(new OEGameOptionsController(transition, hand, cover, company));
        var area1 = director.Add(new OEMissionArea1(bindings, walk, company, entries, transition, options));
        // Shares area1, entries and options with the event manager below, so that both act on the
        // same objects.
        var story = director.Add(
            new TimelineStateMachine
            {
                _oeMissionArea1 = area1,
                Pouches = pouches,
                Entries = entries,
                gameOptionsController = options,
                Collection = director.Put("Collection", new OeMissionAreaCollectionPouchHandler(company)),
            }
        );
        director.Add(
            new OEMissionAreaEventManager(bindings, cover)
            {
                OeMissionArea1 = area1,
                OeMissionArea2Screen3 = director.Add(
                    new OEMissionArea2_Screen3(director.Add(new OEFreeExplorationController()), transition)
                ),
                Walk = walk,
                Entries = entries,
                Options = options,
            }
        );
        var sign = stage.Put("Buttons", new Canvas()).PutRoundButton(Sign.Family, Canvas.Spot(104, 104), Colour.Teal);
        OEBackButtonController.Await(sign, story);
    }

    OEMissionAreaBindings Bind(FourPouches pouches)
    {
        // The edges follow the places of the bots: 10 units left of the first and 1 unit right of
        // the sixth, whose index is 5.
        return new()
        {
            OemaVariableSettings = tuning,
            camera = camera,
            MissionAreaManager = manager,
            BackgroundScroller = scroller,
            LeftScrollEdge = Edge("Left Edge", FirstMeadow.XOf(0) - 10),
            RightScrollEdge = Edge("Right Edge", FirstMeadow.XOf(5) + 1),
            Pellix = company.Pellix,
            Robin = company.Robin,
            Rurizu = company.Rurizu,
            RobinInteractable = company.RobinInteractable,
            RurizuCloneInteractable = bot.Touch,
            Pouches = pouches,
            HammockParent = new StageObject("Hammock Place", company.Object),
        };

        // A child of the middle layer, so x is measured in that layer and the edge moves with it.
        StageObject Edge(string name, float x) =>
            new(name, manager.midLayer.Object) { LocalPosition = new Vector3(x, 0, 0) };
    }

    StageObject Asleep(string name)
    {
        var sleeper = Put(name);
        // Switched off before the caller puts anything into it. The activator wakes only what is
        // listed, so the entry below must not be left out.
        sleeper.IsOn = false;
        sleepers.Add(sleeper);
        return sleeper;
    }
}

/// <summary>From the first look at the hills to the first game.</summary>
[Scene(OEDataUtility.OE_MISSIONAREA_1)]
[NeedsNewcomer(OpeningExperienceEventType.MissionAreaIntro)]
public sealed class OEMissionArea1Scene() : OEMissionAreaScene(new());

/// <summary>After each game: its bot jumps into the pouch, and the next one gives itself away.</summary>
/// <param name="bot">The further names show the way from one bot to the next.</param>
[Scene(OEDataUtility.OE_MISSIONAREA_2, 0)]
[Scene("OE_MissionArea_2 Bot 2", 1)]
[Scene("OE_MissionArea_2 Bot 3", 2)]
[Scene("OE_MissionArea_2 Bot 4", 3)]
[Scene("OE_MissionArea_2 Bot 5", 4)]
[Scene("OE_MissionArea_2 Bot 6", 5)]
[Scene("OE_MissionArea_2 End", 6)]
[NeedsNewcomer(OpeningExperienceEventType.Bot0CollectionSequence)]
public sealed class OEMissionArea2Scene(int bot)
    : OEMissionAreaScene(
        new() { SelectEvent = bot > 0, StartEvent = OEDataUtility.CollectionOf(Math.Max(0, bot - 1)) }
    );
