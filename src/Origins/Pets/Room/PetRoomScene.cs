using Corvanta.HQ;
using Corvanta.Look.Widgets;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.PetRoom;

/// <summary>The garden where the child's bunnies live. Its gate opens, and they come to greet the child.</summary>
[Scene(PetRoomSceneLoader.SceneName)]
[Scene(First)]
[Scene(Full)]
[Scene(WithNewcomer)]
[NeedsBunnies]
public sealed class PetRoomScene : Room
{
    /// <summary>With the one that every child gets first.</summary>
    public const string First = "PetRoom First";

    /// <summary>With all eight.</summary>
    public const string Full = "PetRoom Full";

    /// <summary>One of them has just been caught.</summary>
    public const string WithNewcomer = "PetRoom New";

    const string Headquarters = ProfileSceneSelector.HQ;
    const float GateSeconds = 0.9f;
    const float GoodbyeSeconds = 1;

    readonly PetManager pets = new();
    readonly PetReports reports = new();
    GardenGate? gate;
    Button back = null!;
    bool isLeaving;

    protected override IEnumerable<Asset> Needs =>
        [
            GardenScenery.Sheet,
            ShedDrawings.Sheet,
            TankDrawings.Sheet,
            Widget.Kit,
            .. GardenGate.Needs,
            Pellix.Front,
            PetSounds.Table,
            PetSounds.Life,
            PetSounds.Deeds,
            .. PetBunnies.All,
        ];

    protected override void Cast()
    {
        Put("Volumes", new ChildsVolumes());
        Put("Music", NewMusic());
        Put("Sky", new SpriteRenderer(GardenScenery.Sky) { Order = 0 }, Screen.Spot(0, 0));
        pets.Night.Sun = PutToy(
            "Sun",
            new SpriteRenderer(GardenScenery.Sun) { Order = 2 },
            Screen.Spot(1230, 190),
            1.4f
        );
        Put("Hills", new SpriteRenderer(GardenScenery.FarHills) { Order = 10 }, Screen.Spot(0, 0));
        foreach (var meadow in Meadow.All)
            Put(
                $"Lawn {meadow.Index}",
                new SpriteRenderer(GardenScenery.Lawns[meadow.Index]) { Order = meadow.OrderOfLawn },
                Screen.Spot(0, 0)
            );
        Put("Small cloud", new Cloud(pets), Screen.Spot(1465, 250)).Sized(0.7f);
        Put("Cloud", new Cloud(pets), Screen.Spot(980, 240)).Sized(0.86f);
        (float X, float Y, float Size)[] flowers =
        [
            (250, 1150, 1),
            (1690, 1160, 0.9f),
            (1260, 1170, 0.8f),
            (980, 570, 0.6f),
        ];
        foreach (var (number, (x, y, size)) in flowers.Index())
        {
            var place = Screen.Spot(x, y);
            var flower = new SpriteRenderer(GardenScenery.Flowers[number % 3])
            {
                Order = Meadow.At(place).OrderAt(place.Y),
            };
            PutToy("Flower", flower, place, 1.2f).Sized(size);
        }
        Put("Pets", pets);
        Put("Leaves", new SpriteRenderer(GardenScenery.Leaves) { Order = 472 }, Screen.Spot(0, 0));
        Put("Reports", reports);
        // Whoever was caught just now has come through it already, and it opens by itself.
        gate = Find.First<GardenGate>() == null ? Put("Gate", new GardenGate()) : null;
        gate?.Shut();
        var canvas = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        back.TakesEscape = true;
        back.Clicked.Add(PressBack);
        pets.Night.BackButton = back;
    }

    protected override Story Play()
    {
        pets.InitBunnies();
        pets.Poops.Restore();
        pets.Play("BunnyHQTransition");
        yield return Wait.Seconds(0.3f);
        gate?.Open(GateSeconds);
        yield return Wait.Seconds(0.6f * GateSeconds);
        var isNew = Settings.GetInt(BunnyList.CATCH_NEW_PET, 0) == 1;
        Settings.SetInt(BunnyList.CATCH_NEW_PET, 0);
        if (pets.Bunnies.Count == 0)
            yield break;
        yield return Wait.For(isNew ? pets.SpotLightBunny() : pets.Greet());
        pets.StartToPlay();
        yield return Wait.For(pets.Night.PassDay());
    }

    static SoundSource NewMusic() =>
        new(PetSounds.Life["Music"].Next().Clip)
        {
            Group = Mixer.Music,
            Loops = true,
            PlaysByItself = true,
            Volume = 0.4f,
        };

    SpriteRenderer PutToy(string name, SpriteRenderer picture, Vector2 place, float area)
    {
        Put(name, picture, place).Object.Add(new BoxCollider(area, area) { Offset = new(0, name == "Sun" ? 0 : 0.4f) });
        picture.Object.Add(new Toy(() => pets.Play("CloudTapJiggle")));
        return picture;
    }

    void PressBack()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        pets.SaveBeforeBackToHQ();
        reports.End();
        StartRoutine(Leave());
    }

    Story Leave()
    {
        if (pets.FreeBunnies.Count > 0)
        {
            pets.SayGoodbye();
            yield return Wait.Seconds(GoodbyeSeconds);
        }
        LoadNextSceneWithCanvasFade(Headquarters, BLUE);
    }
}
