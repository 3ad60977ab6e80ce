using static Corvanta.Core.Tests.Household;

namespace Corvanta.Core.Tests;

public sealed class ChildRecordTests : IDisposable
{
    readonly ScratchFolder folder = new();

    static IGameDataService Records => Module<IGameDataService>();

    static IAudioDataService Volumes => Module<IAudioDataService>();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Each_child_keeps_its_own_records_and_volumes()
    {
        using (Start(folder.Path))
        {
            Assert.Equal(1, Volumes.GetSfxVolume());
            LogIn("ada", "bo");
            var basket = Records.GetGameData<Basket>();
            Assert.Same(basket, Records.GetGameData<Basket>());
            Records.Save(new Basket { Apples = 3 });
            Volumes.SetMusicVolume(0.25f);
            Login.OnSelectChildProfile(1);
            Assert.Equal((0, 1), (Records.GetGameData<Basket>().Apples, Volumes.GetMusicVolume()));
            Volumes.SetSfxVolume(0);
        }

        using var show = Start(folder.Path);
        Assert.Equal((3, 0.25f, 1), (Records.GetGameData<Basket>().Apples, Volumes.GetMusicVolume(), Volumes.GetSfxVolume()));
        Login.OnSelectChildProfile(1);
        Assert.Equal((0, 1, 0), (Records.GetGameData<Basket>().Apples, Volumes.GetMusicVolume(), Volumes.GetSfxVolume()));
    }

    [Fact]
    public void A_damaged_game_record_is_set_aside_and_begun_anew()
    {
        using (Start(folder.Path))
        {
            LogIn("ada");
            Records.Save(new Basket { Apples = 3 });
        }
        File.WriteAllText(folder["Data/GameData/ada/Basket.json"], "{\"Apples\":");

        using var show = Start(folder.Path);

        Assert.Equal((true, 0), (Login.IsLoggedIn, Records.GetGameData<Basket>().Apples));
        Assert.True(File.Exists(folder["Data/GameData/ada/Basket.json.damaged"]));
    }

    [Fact]
    public void The_rating_counter_is_saved()
    {
        using (Start(folder.Path))
            Module<IRateUsDataService>().UpdateDisplayedCounter(3);

        using var show = Start(folder.Path);
        Assert.Equal(3, show.Finish(Module<IDataService>().Load<RateUsData>()).DisplayCounter);
    }

    sealed class Basket
    {
        public int Apples { get; set; }
    }
}
