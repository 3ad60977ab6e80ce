/*
 * Asks for assets by address, by folder and label, and as tables, and checks what reaches the
 * callback and what is only logged. Each test runs in a rehearsal of its own and waits with Finish
 * until the load has ended. A load may end without its callback, so the tests tell "not called"
 * apart from "called with nothing".
 */
using Corvanta.Bundles;

namespace Corvanta.Core.Tests;

public sealed class ResourcesTests
{
    /// <summary>
    /// Can be found by its address because the first test builds its repertoire from this assembly.
    /// Its picture gives the load something to wait for.
    /// </summary>
    [BuiltIn("KitePrefab")]
    internal static Template Kite { get; } =
        new("Kite", _ => { }, new PictureFile("CurriculumImages/Flashcards/kite.webp"));

    /// <summary>
    /// Text data is found without its extension, while a picture needs it. The address that climbs
    /// out of the content folder gives nothing.
    /// </summary>
    [Theory]
    [InlineData("CurriculumImages/Flashcards/cat.webp", "Texture cat")]
    [InlineData("Music/victory-short.ogg", "SoundClip victory-short")]
    [InlineData("CurriculumData/colors", "TextFile colors")]
    [InlineData("KitePrefab", "Template Kite")]
    [InlineData("CurriculumImages/Flashcards/cat", null)]
    [InlineData("Music/nothing.ogg", null)]
    [InlineData("../CREDITS.md", null)]
    [InlineData("", null)]
    public void An_exact_address_gives_its_asset_and_any_other_gives_none(string address, string? expected)
    {
        using var show = new Rehearsal(Repertoire.Of(typeof(ResourcesTests).Assembly));
        // Stands for a callback that never came. It would read "String not called" below and so
        // fail the cases that expect null as well.
        object? asset = "not called";

        show.Finish(Resources.LoadAsset(address, loaded => asset = loaded));

        Assert.Equal(
            expected,
            asset == null ? null : $"{asset.GetType().Name} {(asset as TextFile)?.Name ?? asset.ToString()}"
        );
        Assert.Equal(expected == null ? 1 : 0, show.Take(Severity.Warning).Count);
        // A template must arrive with its loading done, not merely begun.
        Assert.False(asset is Template { IsLoaded: false });
    }

    [Fact]
    public void A_table_that_is_missing_or_unreadable_ends_its_load_without_a_callback()
    {
        using var show = new Rehearsal();
        List<object> tables = [];

        // The first address holds a table, the second holds no file and the third is a text that
        // cannot be read as one. Hence one table and two warnings.
        show.Finish(Resources.LoadDeserialze<List<object>>("CurriculumData/games", tables.Add));
        show.Finish(Resources.LoadDeserialze<List<object>>("CurriculumData/none", tables.Add));
        show.Finish(Resources.Load<List<object>>("Strokes/letters.txt", tables.Add));

        Assert.NotEmpty((List<object>)Assert.Single(tables));
        Assert.Equal(2, show.Take(Severity.Warning).Count);
    }

    [Theory]
    [InlineData("Coins", "CurriculumSounds", "all")]
    [InlineData("Curriculum/Coi", "CurriculumSounds", "no callback")]
    [InlineData("Coins", "CurriculumUS", "no callback")]
    [InlineData("Coins", "NoSuchLabel", "empty")]
    public void A_folder_of_clips_comes_together_and_its_load_always_ends(string folder, string label, string expected)
    {
        using var show = new Rehearsal();
        var coins = Directory
            .GetFiles(ContentFolder.PathOf("Curriculum/Coins"))
            .Select(file => Path.GetFileNameWithoutExtension(file));
        // Stays null if no callback comes, which the unknown label's empty list must not be
        // confused with.
        List<SoundClip>? clips = null;

        show.Finish(Resources.LoadAll(folder, label, loaded => clips = loaded));

        Assert.Equal(
            expected switch
            {
                "all" => coins.Order(),
                "empty" => [],
                _ => null,
            },
            clips?.Select(clip => clip.Name).Order()
        );
    }

    [Fact]
    public void The_check_counts_what_is_missing_or_gone_since_the_last_one()
    {
        using var show = new Rehearsal();
        show.Finish(Resources.LoadAsset("Music/nothing.ogg", _ => { }));
        show.Finish(Resources.LoadAsset<Sprite>("CurriculumImages/Flashcards/cat.webp", Assert.NotNull));
        // Loaded and then disposed at once, so it counts as gone, together with the sound that was
        // not found: 2 of 3.
        show.Finish(Resources.LoadAsset<Texture>("CurriculumImages/Flashcards/dog.webp", dog => dog!.Dispose()));
        show.Take(Severity.Warning);

        Resources.CheckLoadedResources();
        // With nothing changed since the first check, the second must add no warning.
        Resources.CheckLoadedResources();

        Assert.Equal(["Total Resources Requested : 3\nTotal Resources Not Loaded : 2"], show.Take(Severity.Warning));
    }
}
