using System.Xml.Linq;
using Corvanta.Origins.Tests.Children;

namespace Corvanta.Origins.Tests.Kit;

public sealed class SavedGameTests : ClassicTest
{
    static GetSavedXmlData Open() => new("GameSavedDataPond.xml");

    [Fact]
    public void What_a_child_has_reached_outlasts_a_pulled_plug()
    {
        LoadChild();
        var saved = Open();
        saved.SetString("1", GetSavedXmlData.FUE_STATUS);
        Constants.CURRENT_LEVEL = 2;
        saved.UpdateStar(3);
        saved.UpdateLock();
        Game.Show.PlayUntil(() => File.Exists(PathOf(Theatre.Current.Options.StateFolder)));

        // At any moment the file is whole, however often it is written.
        for (var stars = 0; stars < 20; stars++)
        {
            saved.UpdateStar(stars % 4);
            using var disk = PulledPlug.Copy(Theatre.Current.Options.StateFolder);
            var found = XDocument.Load(PathOf(disk.Path));
            Assert.Equal(Constants.MAX_NO_OF_LEVEL, found.Descendants("Stars").Elements().Count());
        }
        saved.UpdateStar(3);

        var again = Open();
        Assert.True(again.GetFueStatus());
        Assert.Equal([0, 3, 0], again.star.Take(3));
        Assert.Equal([1, 0, 1, 0], again.lockArray.Take(4));
        Assert.Equal([0, 1, 0], again.isCompleted.Take(3));
    }

    [Theory]
    [InlineData("<GameSavedData><settings><value>1</val")]
    [InlineData("")]
    [InlineData(
        "<GameSavedData><settings><value>1</value></settings><Stars><value>many</value></Stars></GameSavedData>"
    )]
    public void A_damaged_file_begins_anew_where_it_makes_no_sense(string text)
    {
        LoadChild();
        var path = PathOf(Theatre.Current.Options.StateFolder);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);

        var saved = Open();
        saved.UpdateStar(2);

        Assert.False(saved.GetFueStatus());
        Assert.Equal(2, Open().star[Constants.CURRENT_LEVEL - 1]);
        Game.Show.Take(Severity.Warning);
    }

    static string PathOf(string stateFolder) =>
        Path.Combine(
            stateFolder,
            Path.GetRelativePath(Theatre.Current.Options.StateFolder, DataSystemUtility.GetChildIDPath()),
            "ProfileData/GameSavedDataPond.xml"
        );
}
