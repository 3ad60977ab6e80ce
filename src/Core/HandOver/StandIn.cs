using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.Core;

/// <summary>
/// A building site, where a child lands whose way leads to a room that this game does not have. Whoever leads to such
/// a room adds its name here; a <c>[Scene]</c> of that name takes over by itself.
/// </summary>
[Scene("StandIn")]
[StandsInFor("FrontDoor", "HomeRoom", "MissionArea")]
[StandsInFor("CatchThePet", "PetRoomTransition")]
[StandsInFor("Comic1_Update", "OriginCogsScreen", "WorldToWorldLoading", "PellixIntroduction")]
[StandsInFor("GameTurtleSwim", "GameDamBeavers", "GameFroggie", "GameDaderIravi", "GameDuzOzo", "GameStamper")]
[StandsInFor("DiviDeduruduv", "GameAirDrop", "GameShopping_UK", "GameShopping_USA", "GameDivAdo")]
[StandsInFor("GameEgyptianPyramids", "GameBatRacer", "GameRacer", "GameVideZideOriginal", "GameVodudAdar&TheVirus")]
[StandsInFor("ZoraZovezOdu", "ZoraZovezOdu_Mayan", "ZoraZovezOdu_Tribal")]
[StandsInFor("GameRevoVer", "GameRevoVerMenu", "ZeridodozVideo")]
[StandsInFor("WorldAustraliaReef_OX", "WorldAustraliaReef", "WorldAustralia", "WorldBunnyIsland", "WorldZeridodoz")]
[StandsInFor("WorldCanada", "WorldCanadaVancouver", "WorldUSA", "WorldUSACanyons", "WorldMexico", "WorldMexicoMayan")]
[StandsInFor("WorldBrazil", "WorldBrazilAmazon", "WorldSouthAfrica", "WorldSouthAfricaZulu", "WorldEgypt", "WorldMoon")]
[StandsInFor("WorldUK", "WorldUKLondonCity", "WorldIndia", "WorldIndiaKerala", "WorldChina")]
[StandsInFor("WorldUnderground", "WorldUndergroundCave")]
[NeedsHandOver]
public sealed class StandIn : Storyboard
{
    const float SecondsBetweenHints = 12;
    const float SecondsToTheArrow = 1.5f;

    // The child has flown to this island, and is to get there also without its film.
    const string FilmOnTheWay = "ZeridodozVideo";
    const string IslandBehindFilm = "WorldZeridodoz";

    static readonly SoundClip music = SoundClip.At("Music/front-door.ogg");
    static readonly SoundClip hello = SoundClip.At("Lines/oe-front-door-intro-timeline-2-1.ogg");
    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");
    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/bot-giggle-1.ogg");

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Actor pellix = null!;
    Button back = null!;

    protected override IEnumerable<Asset> Needs =>
        [BuildingSiteScenery.Sheet, Pellix.Front, Bots.Front, Widget.Kit, music, hello, lines, chirp, giggle];

    static string ChildsName =>
        ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.CurrentChild?.name ?? "friend";

    protected override void Cast()
    {
        Put("Site", new SpriteRenderer(BuildingSiteScenery.Site), Screen.Spot(0, 0));
        PutPlayful("Carpenter", new Actor(Bots.Front).Wear("marigold cap"), BuildingSiteScenery.Plank, giggle, 1.1f);
        PutPlayful("Painter", new Actor(Bots.Front).Wear("teal beanie"), BuildingSiteScenery.Path, giggle, 1.2f);
        pellix = PutPlayful("Pellix", new Actor(Pellix.Front) { Voice = voice }, BuildingSiteScenery.Lawn, chirp, 1.4f);

        var canvas = Put("Signs", new Canvas());
        var greeting = new TextRenderer($"Hello, {ChildsName}!", 104)
        {
            Area = new(780, 140),
            AutoSize = (40, 104),
            HasTags = false,
        };
        canvas.Object.Put("Greeting", greeting, Canvas.Spot(560, 218));
        canvas.Object.Put("Notice", new TextRenderer("We are still building this room.", 46), Canvas.Spot(560, 326));
        back = canvas.PutRoundButton(Sign.Back, Canvas.Spot(290, 800), radius: 110);
        back.Clicked.Add(Leave);

        Object.Add(voice);
        Object.Add(effects);
        Object.Add(
            new SoundSource(music)
            {
                Group = Mixer.Music,
                Loops = true,
                PlaysByItself = true,
                Volume = 0.5f,
            }
        );
    }

    protected override Story Play()
    {
        // Whoever came from a paused game has left its pause menu behind.
        Clock.Scale = 1;
        yield return Wait.Seconds(0.5f);
        yield return Wait.All(pellix.Play("wave"), voice.Play(hello));
        Object.Add(Cue.End());
        while (true)
        {
            voice.Play(lines[nameof(StandIn)]);
            yield return Wait.Seconds(SecondsToTheArrow);
            pellix.FacesLeft = true;
            yield return Wait.All(pellix.Play("point"), back.ScaleTo(1.15f, 0.4f).ThereAndBack());
            pellix.FacesLeft = false;
            yield return Wait.Seconds(SecondsBetweenHints);
        }
    }

    Actor PutPlayful(string name, Actor actor, Vector2 at, SoundClip sound, float size)
    {
        var made = Put(name, actor, at).Object;
        made.LocalScale = new Vector3(size, size, 1);
        made.Add(new BoxCollider { Size = new(2, 2.4f), Offset = new(0, 1.1f) });
        made.Add(new Tappable()).Tapped.Add(Hop);
        made.Add(Cue.Tap(CueRole.Toy));
        return actor;

        void Hop()
        {
            actor.Play("hop");
            effects.Play(sound);
        }
    }

    void Leave()
    {
        pellix.Play("wave");
        if (OpenedAs == Constants.CURRENT_GAME_SCENE)
        {
            Constants.LAUNCH_WORLD_SCREEN = true;
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(Loading.SceneName);
        }
        else if (OpenedAs == FilmOnTheWay)
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(IslandBehindFilm);
        else
            VadavizezaToOriginTransition.Begin(VadavizezaToOriginTransition.GO_BACK_TO_PROFILE_SELECTION_SCREEN);
    }
}
