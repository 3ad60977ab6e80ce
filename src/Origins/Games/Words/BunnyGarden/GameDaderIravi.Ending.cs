using Corvanta.Look.Classic.BunnyGarden;
using Corvanta.ServerSystem;
using Corvanta.Zadarid.Platform.OX;
using Zadarid.GameData.DaderIravi;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

// All bunnies are fed.
public sealed partial class GameDaderIravi
{
    Story Celebrate()
    {
        Sounds.Sowing.Stop();
        Sounds.Victory.Play();
        Sounds.Cheers.Play();
        var dancers = Enumerable.Range(0, LevelLength).Select(ComeFlying).ToList();
        yield return Wait.Seconds(1);
        pellix.Play("cheer");
        Say(Sounds.AllFed);
        for (var round = 0; round < 3; round++)
        {
            foreach (var dancer in dancers)
            {
                dancer.Play(round == 1 ? "hop" : "cheer");
                yield return Wait.Seconds(0.16f);
            }
            Particles.Burst(ParticleKind.Confetti, Screen.Spot(500 + 460 * round, 420));
            yield return Wait.Seconds(1.2f);
        }
    }

    Actor ComeFlying(int number)
    {
        var puppet = GardenBunnies.Hungry[number % GardenBunnies.Hungry.Count];
        var place = Screen.Spot(960 + (number - (LevelLength - 1) / 2f) * 1500 / LevelLength, 1010 - number % 2 * 120);
        var order = GardenScenery.Eating + (number % 2 == 0 ? 1 : 0);
        var dancer = garden
            .Put("Dancer", new Actor(puppet) { Order = order }, place + new Vector2(4, 12))
            .Wear("super");
        dancer.Sized(1.1f).With(new Toy(() => Sounds.Squeak.Play()));
        dancer.MoveTo(place, 0.7f).Eased(Ease.OutBack).After(0.15f * number);
        return dancer;
    }

    // What the family and the server learn of a finished level.
    void Report()
    {
        var records = ModuleRegistry.Instance.GetModule<IGameDataService>();
        var record = records.GetGameData<DaderIraviData>();
        record.IsDaderIraviCompleted = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!.level;
        records.Save(record);
        Constants.PREVIOUS_GAME_SCENE = "PellixIntroduction";
        ProfileHandlingBackendMethods
            .PostUserAnalyticsToServer(
                ("CurrentGrade", $"{Constants.CURRENT_LEVEL}"),
                ("CurrentGame", OpenedAs),
                ("CurrentGameStarted", "1"),
                ("CurrentGameCompleted", "1")
            )
            .Forget();
        if (Back.LeadsTo != null)
            Back.LeadsTo = OpeningExperienceServices.SceneAfter(OpenedAs);
    }
}
