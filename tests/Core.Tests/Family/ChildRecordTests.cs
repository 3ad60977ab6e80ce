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
        Assert.Equal(
            (3, 0.25f, 1),
            (Records.GetGameData<Basket>().Apples, Volumes.GetMusicVolume(), Volumes.GetSfxVolume())
        );
        Login.OnSelectChildProfile(1);
        Assert.Equal(
            (0, 1, 0),
            (Records.GetGameData<Basket>().Apples, Volumes.GetMusicVolume(), Volumes.GetSfxVolume())
        );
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
    public void A_child_has_the_first_avatar_until_it_chooses_one_that_is_known()
    {
        using (Start(folder.Path))
        {
            LogIn("ada", "bo", "cy");
            Module<IAvatarService>().SetAvatarForChildIndex(1, 4);
            Module<IAvatarService>().SetAvatarForChildIndex(2, 999);
        }

        using var show = Start(folder.Path);
        var pictures = AvatarConfig.Default.AvatarData.ToDictionary(avatar => avatar.Id, avatar => avatar.Image);
        Assert.Equal(
            [pictures[1], pictures[4], pictures[1]],
            Enumerable.Range(0, 3).Select(Module<IAvatarService>().GetSpriteForChildIndex)
        );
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
