/*
 * Checks which files are left in the cache folder after sheets were baked, tidied, stored or
 * packed. Most tests lay files of 100 bytes with chosen names and ages, call a SheetCache on the
 * folder and compare the names that remain. Age is the last write time, which loading a sheet
 * renews.
 */
namespace Corvanta.Look.Tests;

public sealed class SheetCacheTests : Kitchen
{
    [Fact]
    public void A_changed_sheet_takes_the_place_of_its_old_file_even_while_that_is_shown()
    {
        var old = Posts(lift: 5);
        Camera.Main.Object.Hold(old);
        var oldFile = Assert.Single(Cached);

        PixelsOf(Posts(lift: 9));

        Assert.NotEqual(oldFile, Assert.Single(Cached));
        Assert.True(old["post"].HasPaperAt(new Vector2(.5f, 1)));
    }

    [Fact]
    public void Tidying_throws_out_old_code_spare_scales_forgotten_sheets_and_strays()
    {
        string[] kept =
        [
            Lay("pond.new.60.sheet", hoursAgo: 0),
            Lay("pond.new.90.sheet", hoursAgo: 5),
            Lay("park.old.60.sheet", hoursAgo: 500),
            Lay("park.new.60.sheet.busy.tmp", hoursAgo: 0),
            Lay("not ours.txt", hoursAgo: 9000),
        ];
        Lay("pond.old.60.sheet", hoursAgo: 1);
        Lay("pond.new.120.sheet", hoursAgo: 6);
        Lay("attic.old.60.sheet", hoursAgo: 9000);
        Lay("park.new.60.sheet.left.tmp", hoursAgo: 1);

        // The newest file is one of pond, so pond.old goes after an hour while park.old stays at
        // 500. An hour also parts the stray .tmp from the one still being written.
        new SheetCache(Folder).Tidy(newest: kept[0]);

        Assert.Equal(kept.Order(), Cached);
    }

    [Fact]
    public void Over_its_size_the_longest_unused_go_and_loading_counts_as_use()
    {
        PixelsOf(Posts());
        // At nine hours posts would be the first to go, had the second load below not renewed its
        // time.
        var posts = new FileInfo(Path.Combine(Folder, Cached[0])) { LastWriteTimeUtc = DateTime.UtcNow.AddHours(-9) };
        Lay("attic.a.60.sheet", hoursAgo: 3);
        string[] kept = [Lay("park.a.60.sheet", hoursAgo: 2), Lay("pond.a.60.sheet", hoursAgo: 1), posts.Name];
        PixelsOf(Posts());

        // The folder holds posts and 300 bytes, 50 too many, so dropping attic, the oldest, is
        // enough.
        new SheetCache(Folder, mostBytes: posts.Length + 250).Tidy(newest: kept[1]);

        Assert.Equal(kept, Cached);
    }

    [Fact]
    public void What_the_family_needs_of_a_small_disk_is_left_to_it()
    {
        Lay("attic.a.60.sheet", hoursAgo: 3);
        // No disk has this much free, so nothing is stored and attic has to go as well.
        var cache = new SheetCache(Folder, leftFree: long.MaxValue);

        Assert.False(cache.TryStore(Path.Combine(Folder, "pond.a.60.sheet"), BakedSheet.Blank(new SKSizeI(9, 9), [])));

        Assert.Empty(Cached);
    }

    [Fact]
    public void What_was_not_used_lately_is_packed_and_shows_the_same_when_it_is_needed()
    {
        var pixels = PixelsOf(Posts());
        var posts = new FileInfo(Path.Combine(Folder, Cached[0])) { LastWriteTimeUtc = DateTime.UtcNow.AddHours(-9) };
        var size = posts.Length;
        var pond = Lay("pond.a.60.sheet", hoursAgo: 1);

        // Pond's 100 bytes bring the folder over this limit, and posts is the older of the two.
        new SheetCache(Folder, mostBytes: size).PackUnused();

        Assert.Equal([pond, posts.Name + ".gz"], Cached);
        Assert.InRange(new FileInfo(posts.FullName + ".gz").Length, 1, size / 2);
        Assert.Equal(pixels, PixelsOf(Posts()));
        // Loading has put the plain file back in the place of the packed one.
        Assert.Equal([pond, posts.Name], Cached);
    }

    string Lay(string name, int hoursAgo)
    {
        var file = Path.Combine(Directory.CreateDirectory(Folder).FullName, name);
        File.WriteAllBytes(file, new byte[100]);
        File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddHours(-hoursAgo));
        return name;
    }
}
