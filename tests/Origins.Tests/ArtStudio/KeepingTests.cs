using Corvanta.ArtApp;

namespace Corvanta.Origins.Tests.ArtStudio;

public sealed class KeepingTests : IDisposable
{
    const string File = "Art/1.txt";

    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Only_the_newest_is_written_and_a_full_disk_loses_nothing()
    {
        var file = Path.Combine(Folders.Data, File);
        for (byte stroke = 1; stroke <= 50; stroke++)
            Keep(file, stroke);
        Assert.Equal([50], show.Finish(Portfolio.Current.Find(file)));
        Assert.Equal([50], System.IO.File.ReadAllBytes(file));

        show.RoomOnDisk = 0;
        Keep(file, 51);
        Assert.Equal([51], show.Finish(Portfolio.Current.Find(file)));
        Assert.Equal([50], System.IO.File.ReadAllBytes(file));

        show.RoomOnDisk = null;
        Keep(file, 52);
        show.Finish(Portfolio.Current.Drop(file));
        Assert.Null(show.Finish(Portfolio.Current.Find(file)));
        Assert.False(Portfolio.Current.Has(file));
    }

    [Fact]
    public void What_is_painted_while_an_older_picture_is_thrown_away_stays()
    {
        var file = Path.Combine(Folders.Data, File);
        Keep(file, 1);
        var dropping = Portfolio.Current.Drop(file);
        Keep(file, 2);
        show.Finish(dropping);

        Assert.Equal([2], show.Finish(Portfolio.Current.Find(file)));
    }

    [Fact]
    public void A_finished_picture_never_takes_the_place_of_another()
    {
        var (dots, mud) = (Course.Of(TECHNIQUES.AUS_DOT), Course.Of(TECHNIQUES.UND_MUD));
        string?[] hung = [Hang(dots), Hang(mud)];
        Settings.DeleteAll();
        hung = [.. hung, Hang(dots)];

        Assert.Equal(["3 Child.png", "2 Child.png", "1 Child.png"], Exhibition.All.Select(Path.GetFileName));
        Assert.Equal(hung.Reverse(), Exhibition.All);

        show.RoomOnDisk = 0;
        Assert.Null(Hang(dots));
    }

    string? Hang(Course course) => show.Finish(Exhibition.Hang(course, new Texture(8, 8)));

    static void Keep(string file, byte content) => Portfolio.Current.Keep(file, () => [content]);
}
