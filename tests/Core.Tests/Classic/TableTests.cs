using Corvanta.ProfileToGameFlow;
using Zadarid.Managers.GameTable;

namespace Corvanta.Core.Tests;

public sealed class TableTests
{
    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    [Fact]
    public void Tables_come_once_for_each_version_and_accent_and_a_failed_one_keeps_its_file()
    {
        using var game = GameRehearsal.WithFamily();
        game.Show.Finish(ModuleRegistry.Instance.GetModule<IAwsConfigService>().FetchConfig());
        var tables = ModuleRegistry.Instance.GetModule<IGameTableManager>();
        var words = Path.Combine(Folders.Data, "Words.txt");
        var wire = Wire.Lay();
        foreach (
            var table in (string[])
                ["Asset", "WrittenToSemantics_V3", "Words_US", "WorldStoryBooks", "ScienceCategoryWordPairs"]
        )
            wire.Spoil($"/GameTables/Version1/{table}.txt", table);

        game.Show.Finish(Task.WhenAll(tables.FetchTables(), tables.FetchTables()));
        Assert.Equal(
            (5, "Words_US", "1"),
            (wire.To("GameTables").Count, Files.ReadText(words), Settings.GetText("GameTableVersion"))
        );

        Family.UserData.User!.accent = "au";
        game.Show.Finish(tables.FetchTables());
        Assert.Equal(("Words_US", ""), (Files.ReadText(words), Settings.GetText("GameTableVersion")));

        wire.Spoil("Words_AU.txt", "G'day");
        game.Show.Finish(tables.FetchTables());
        Assert.Equal(("G'day", "1"), (Files.ReadText(words), Settings.GetText("GameTableVersion")));
    }

    [Theory]
    [InlineData("{ GameA : 3 , broken , GameB:12}", 2, "GameB", "12")]
    [InlineData("{}", 6, "GameShopping_USA", "1")]
    [InlineData("", 6, "DiviDeduruduv", "1")]
    public void A_childs_activity_levels_are_read_as_far_as_they_make_sense(
        string record,
        int count,
        string name,
        string level
    )
    {
        using var game = GameRehearsal.WithFamily();
        Family.CurrentChild!.StemGameData = record;

        StemGameTable.SaveStemGameData(Family);

        var levels = StemGameTable.Children[Family.CurrentChild.profID];
        Assert.Equal((count, level), (levels.Count, (string?)levels[name]));
    }

    [Theory]
    [InlineData("gmial.com", "gmail.com")]
    [InlineData("hotmail.con", "hotmail.com")]
    [InlineData("mail.com", "mail.com")]
    [InlineData("GMIAL.COM", "GMIAL.COM")]
    public void Only_a_known_slip_in_an_address_is_corrected(string entered, string meant) =>
        Assert.Equal(meant, GameConstantsTrainer.CorrectDomain(entered));
}
