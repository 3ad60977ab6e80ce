/*
 * Checks that the content shipped with the game matches the catalogue its own back end announces,
 * and that packing depends on the contents of files alone. The first test fetches and loads the
 * catalogue as a game would; the second packs a host three times and compares the catalogue files.
 */
using Corvanta.Bundles;

namespace Corvanta.Core.Tests;

public sealed class ShippedContentTests
{
    [Fact]
    public void A_fresh_game_finds_all_that_its_own_back_end_announces_in_place()
    {
        using var game = GameRehearsal.Started();
        var link = $"{GameSettings.Current.ContentHost}Live/any/any/any/{Catalogue.FileName}";
        var file = Path.Combine(Folders.Data, "catalog.json");
        game.Show.Finish(Files.Save(file, game.Show.Finish(Web.Get(link)).Bytes));

        Assert.True(game.Show.Finish(Packages.LoadCatalogue(file, link)));

        // Nothing may be missing under any label, so a fresh game has no reason to create the
        // download folder.
        Assert.All(Enum.GetNames<LABEL>(), label => Assert.Equal(0, Packages.MissingBytes(label)));
        Assert.False(Directory.Exists(Folders.Downloads));
        Assert.All(
            Packages.Catalogue.Packages,
            package =>
            {
                Assert.True(package.FileCount > 0, $"{package} holds nothing.");
                // Parse throws for a label that LABEL does not know. "preload" is exempt from
                // this.
                Assert.All(package.Labels.Except(["preload"]), label => Enum.Parse<LABEL>(label));
            }
        );
    }

    [Fact]
    public void Packing_follows_the_bytes_of_the_files_and_not_their_times()
    {
        using var host = new ContentHost();
        var first = File.ReadAllText(host.CatalogueFile);

        // The text has the same length as before, so only its bytes and its time differ. Putting
        // the old text back with yet another time must give the first catalogue again.
        host.Put(ContentHost.Colours, "NEW COLOURS", DateTime.UnixEpoch);
        host.Pack();
        Assert.NotEqual(first, File.ReadAllText(host.CatalogueFile));

        host.Put(ContentHost.Colours, "new colours", DateTime.UnixEpoch.AddDays(1));
        host.Pack();
        Assert.Equal(first, File.ReadAllText(host.CatalogueFile));
        Assert.Equal(3, Directory.GetFiles(host.Packed, "*.index").Length);
    }
}
