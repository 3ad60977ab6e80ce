/*
 * Downloads packages from a local content host into a state folder and checks what is installed,
 * what is refused and which edition of a file is then in force. The constructor starts a rehearsal
 * and announces the host's catalogue, which has to happen before Download can find a package by
 * its label. When a test changes the host, it must announce again for the change to be seen.
 * Restart swaps the rehearsal and the connection but keeps the state folder, so it shows what
 * survives on disk.
 */
namespace Corvanta.Core.Tests;

public sealed class PackageTests : IDisposable
{
    /// <summary>
    /// A package in its plain form: a line with size, tab and address for each file, an empty line,
    /// then the bytes. Here the size 5 fits the five letters of "wrong".
    /// </summary>
    const string Sound = "5\tCurriculumData/colors.json\n\nwrong";

    readonly ContentHost host = new();
    /// <summary>
    /// Belongs to the test and not to the rehearsal, so downloads outlive a Restart.
    /// </summary>
    readonly ScratchFolder state = new();
    FrayedLine line = new();
    Rehearsal show;

    public PackageTests()
    {
        show = new Rehearsal(stateFolder: state.Path);
        Web.Carrier = line;
        Assert.True(host.Announce(show));
    }

    /// <summary>
    /// The path is looked up at every reading, so this shows the edition in force at that moment,
    /// downloaded or shipped.
    /// </summary>
    static string Colours => File.ReadAllText(ContentFolder.PathOf(ContentHost.Colours));

    public void Dispose()
    {
        // Disposal runs from the inside out: the rehearsal ends before the folder it works in is
        // removed, and the host goes last.
        using (host)
        using (state)
            show.Dispose();
    }

    [Fact]
    public void A_download_that_breaks_at_every_tenth_ends_right_and_fetches_no_byte_twice()
    {
        var size = Packages.MissingBytes("CurriculumUS");
        var carriedBefore = 0L;
        for (var tenth = 1; tenth < 10; tenth++)
        {
            // The limit is relative to the line in use. After the restart at the fifth tenth a new
            // line counts from 0, so at the sixth the limit is 0.6 - 0.5 = 0.1 of the size.
            line.BreaksAt = size * tenth / 10 - carriedBefore;
            Assert.Equal(DownloadTrouble.NoConnection, Download("CurriculumUS").Trouble);
            // An address inside the package serves as well as its label here. After the third
            // break, for instance, seven tenths are still missing, and the file itself is not yet
            // in place.
            Assert.Equal(size - size * tenth / 10, Packages.MissingBytes(ContentHost.Noise));
            Assert.False(File.Exists(ContentFolder.PathOf(ContentHost.Noise)));
            // One restart halfway proves that the partial download is taken up again from disk and
            // not from memory.
            if (tenth != 5)
                continue;
            carriedBefore = line.Carried;
            Restart();
            host.Announce(show);
        }
        line.BreaksAt = long.MaxValue;

        Assert.True(Download("CurriculumUS").Succeeded);
        Assert.True(Download("preload").Succeeded);

        // The second label added no bytes, so all it needed had already come with the first.
        Assert.Equal(size, carriedBefore + line.Carried);
        Assert.Equal(host.NoiseBytes, File.ReadAllBytes(ContentFolder.PathOf(ContentHost.Noise)));
        Assert.Equal("café", show.Finish(ContentLoader.Load<TextFile>("CurriculumUS/Whole Words/café.txt"))!.Text);
        Assert.Equal(3, show.Finish(Packages.AddressesOf("CurriculumUS"))!.Count);
    }

    [Fact]
    public void A_server_without_ranges_still_gives_the_right_bytes()
    {
        (line.BreaksAt, line.DropsRanges) = (1000, true);
        // The first attempt leaves 1000 bytes behind. With the range dropped, the second reply
        // starts at byte 0 again, and appending it to those 1000 would spoil the file.
        Download("CurriculumUS");
        line.BreaksAt = long.MaxValue;

        Assert.True(Download("CurriculumUS").Succeeded);
        Assert.Equal(host.NoiseBytes, File.ReadAllBytes(ContentFolder.PathOf(ContentHost.Noise)));
    }

    [Fact]
    public void Two_labels_of_one_package_asked_for_together_fetch_it_once()
    {
        var size = Packages.MissingBytes("preload");
        // Started without waiting, so that it is still under way when the second label is asked
        // for.
        var first = Packages.Download("CurriculumUS");

        Assert.True(Download("preload").Succeeded && first.Succeeded);
        Assert.Equal(size, line.Carried);
    }

    /// <summary>
    /// The first three cases serve other bytes than were announced; in the others the package's own
    /// list is at fault. The sizes -4 and 8 add up to the 4 bytes that follow, so a check of the
    /// sum alone would let them pass. In the case of "evil" and "evil/b" one name would have to be
    /// both a file and a folder. The name .receipt is refused because the cache keeps its own
    /// record under it.
    /// </summary>
    [Theory]
    [InlineData(Sound, "5\tCurriculumData/colors.json\n\nWRONG", "does not match its hash")]
    [InlineData(Sound, "5\tCurriculumData/colors.json\n\nwr", "not of the size expected")]
    [InlineData(Sound, Sound + " and without end", "not of the size expected")]
    [InlineData("4\tCurriculumData/../../../../evil\n\nevil", null, "outside its folder")]
    [InlineData("4\tCurriculumData/..\\..\\evil\n\nevil", null, "outside its folder")]
    [InlineData("4\t/tmp/evil\n\nevil", null, "outside its folder")]
    [InlineData("4\tC:/evil\n\nevil", null, "outside its folder")]
    [InlineData("4\t.receipt\n\nevil", null, "outside its folder")]
    [InlineData("4\tFonts/evil\n\nevil", null, "not its own")]
    [InlineData("10737418240\tCurriculumData/evil\n\nevil", null, "not as large as it says")]
    [InlineData("-4\tCurriculumData/a\n8\tCurriculumData/evil\n\nevil", null, "list of files is damaged")]
    [InlineData("2\tCurriculumData/evil\n2\tCurriculumData/evil/b\n\nevil", null, "two things in one place")]
    [InlineData("no package at all", null, "list of files is damaged")]
    public void A_bad_package_is_refused_and_the_installed_one_stays(string announced, string? served, string reason)
    {
        Download("CurriculumJson");
        var before = Directory.GetFiles(Packages.CacheFolder, "*", SearchOption.AllDirectories).Order().ToList();
        host.Forge(announced, served);
        host.Announce(show);

        var download = Download("CurriculumJson");

        Assert.Equal(DownloadTrouble.Refused, download.Trouble);
        Assert.Contains(reason, download.Error);
        // The refusal is logged once, in the same words that the download carries as its error.
        Assert.Equal([download.Error!], show.Take(Severity.Warning));
        Assert.Equal("new colours", Colours);
        Assert.Empty(Directory.GetFiles(state.Path, "evil", SearchOption.AllDirectories));
        Assert.Equal(before, Directory.GetFiles(Packages.CacheFolder, "*", SearchOption.AllDirectories).Order());
    }

    /// <summary>
    /// Each case replaces a piece of text wherever it occurs in the catalogue. Digits put after
    /// "size": join the real number, so a size of 50 would become 100000000050.
    /// </summary>
    [Theory]
    [InlineData("}]}", "", "damaged or cut short")]
    [InlineData("packages", "parcels", "lists no packages")]
    [InlineData("\"tables\"", "\"../tables\"", "unfit for a folder")]
    [InlineData("\"voice-aus\"", "\"tables\"", "names a package twice")]
    [InlineData("\"hash\":\"", "\"hash\":\"../", "has no hash")]
    [InlineData("\"size\":", "\"size\":1000000000", "size that cannot be right")]
    [InlineData("[\"CurriculumData/\"]", "[null]", "incomplete")]
    [InlineData("\"packages\":[", "\"packages\":[null,", "incomplete")]
    public void A_bad_catalogue_is_refused_and_the_one_before_stays(string sound, string damaged, string reason)
    {
        Download("CurriculumJson");
        var before = Packages.Catalogue;
        File.WriteAllText(host.CatalogueFile, File.ReadAllText(host.CatalogueFile).Replace(sound, damaged));

        Assert.False(host.Announce(show));

        Assert.Contains(reason, Assert.Single(show.Take(Severity.Warning)));
        // The very same object stays in force, so a refused catalogue changes nothing in part.
        Assert.Same(before, Packages.Catalogue);
        Assert.Equal("new colours", Colours);
    }

    [Fact]
    public void A_package_with_the_right_sizes_and_wrong_bytes_gives_way_to_the_shipped_one()
    {
        var shipped = Colours;
        Download("CurriculumJson");
        show.Finish((Task)Packages.Check());
        Assert.Equal("new colours", Colours);
        // Zeros of the same length as the text keep the size right, so only a look at the contents
        // can find them out.
        File.WriteAllBytes(ContentFolder.PathOf(ContentHost.Colours), new byte["new colours".Length]);

        show.Finish((Task)Packages.Check());

        Assert.Equal(shipped, Colours);
        Assert.True(Packages.MissingBytes("CurriculumJson") > 0);
    }

    [Fact]
    public void The_newest_download_wins_in_its_own_theatre_until_it_is_cleared()
    {
        var shipped = Colours;
        Download("CurriculumJson");
        host.Put(ContentHost.Colours, "newest colours");
        host.Pack();
        host.Announce(show);
        // Announcing a newer edition does not retire the installed one; that happens once the new
        // download is in.
        Assert.Equal("new colours", Colours);

        Download("CurriculumJson");
        Assert.Single(Directory.GetDirectories(Packages.CacheFolder));
        // No catalogue is announced after this restart, so the installed package must be found
        // from the disk alone.
        Restart();
        Assert.Equal("newest colours", Colours);
        // A rehearsal without this state folder sees the shipped file. Once it is disposed, the
        // outer one is in force again.
        using (new Rehearsal())
            Assert.Equal(shipped, Colours);

        show.Finish(Packages.Clear("CurriculumJson"));
        Assert.Equal(shipped, Colours);
        Assert.Empty(Directory.GetDirectories(Packages.CacheFolder));
    }

    [Fact]
    public void A_clip_that_was_named_before_a_download_plays_the_newer_file()
    {
        // The clip is made before its file is on the host. Its length must therefore be taken from
        // the file found later, a copy of a shipped tune whose length is known.
        var clip = SoundClip.At("CurriculumAUS/late.ogg");
        host.Put("CurriculumAUS/late.ogg", File.ReadAllBytes(ContentFolder.PathOf("Music/victory-short.ogg")));
        host.Pack();
        host.Announce(show);
        Download("CurriculumAUS");

        show.Write("Song", () => { }, clip);
        show.Open("Song");

        Assert.Equal(SoundClip.At("Music/victory-short.ogg").Length, clip.Length);
    }

    /// <summary>
    /// The cases are a file cut from 11 bytes to 3, a receipt that names another shipped edition as
    /// the one replaced, and a receipt that is no longer readable.
    /// </summary>
    [Theory]
    [InlineData(ContentHost.Colours, "new colours", "new")]
    [InlineData(".receipt", "\"Replaces\":\"", "\"Replaces\":\"an older game's")]
    [InlineData(".receipt", "{", "")]
    public void A_download_that_is_damaged_or_older_than_the_game_counts_as_missing(
        string file,
        string sound,
        string damaged
    )
    {
        Download("CurriculumJson");
        var path = Path.Combine(Assert.Single(Directory.GetDirectories(Packages.CacheFolder)), file);
        File.WriteAllText(path, File.ReadAllText(path).Replace(sound, damaged));

        // The damage is done behind the running game's back; the restart makes it read the folder
        // afresh.
        Restart();
        host.Announce(show);

        Assert.StartsWith(ContentFolder.Root, ContentFolder.PathOf(ContentHost.Colours));
        Assert.True(Packages.MissingBytes("CurriculumJson") > 0);
        Assert.True(Download("CurriculumJson").Succeeded);
        Assert.Equal("new colours", Colours);
    }

    /// <summary>
    /// Returns once the download is over, whether it succeeded or not, so the caller has to look at
    /// the outcome.
    /// </summary>
    PackageDownload Download(string key)
    {
        var download = Packages.Download(key);
        show.PlayUntil(() => download.IsOver);
        return download;
    }

    /// <summary>
    /// The new line counts from 0 and has no limit, so a test that needs the old count must save it
    /// first. The catalogue is not announced here.
    /// </summary>
    void Restart()
    {
        show.Dispose();
        show = new Rehearsal(stateFolder: state.Path);
        Web.Carrier = line = new FrayedLine();
    }
}
