using System.IO.Compression;
using Corvanta.Zadarid.StoryBooks;
using SkiaSharp;

namespace Corvanta.Origins.Tests.Books;

public sealed class FetchingTests : IDisposable
{
    static readonly ListedBook rhino = new("Kenya", "Kenya_Rhino", "A Rhino");

    readonly ScratchFolder host = new();
    readonly GameRehearsal game = new();
    readonly Wire wire;

    public FetchingTests()
    {
        game.BackEnd = game.BackEnd with { ContentFolder = host.Path };
        wire = Wire.Lay();
        game.Start();
    }

    public void Dispose()
    {
        using (host)
            game.Dispose();
    }

    [Theory]
    [InlineData("", null, Delivery.Whole)]
    [InlineData("Audio/2.ogg", null, Delivery.Broken)]
    [InlineData("Images/2.jpg", null, Delivery.Broken)]
    [InlineData("Csv/text.csv", null, Delivery.Broken)]
    [InlineData("", Wire.HalfAnAnswer, Delivery.CutOff)]
    [InlineData("", "PK is how an archive begins", Delivery.Broken)]
    public void Only_a_whole_book_comes_to_the_shelf(string missing, string? fault, Delivery expected)
    {
        var isThere = expected == Delivery.Whole;
        Publish(missing);
        if (fault != null)
            wire.Spoil("getStoryZip", fault);

        Assert.Equal(expected, Fetch());

        Assert.All(wire.To("getStoryZip"), call => Assert.Contains("Mozilla/5.0", call.Headers));
        Assert.Equal(isThere, StoryBook.Find(rhino) != null);
        var shelf = Path.GetDirectoryName(BookFolder.PathOf(rhino.Folder))!;
        Assert.Equal(isThere ? 1 : 0, Directory.Exists(shelf) ? Directory.GetFileSystemEntries(shelf).Length : 0);
        if (!isThere)
            game.Show.Take(Severity.Warning);
        // What has come in vain is asked for again.
        wire.Mend();
        Publish();
        Assert.Equal(Delivery.Whole, Fetch());
    }

    [Fact]
    public void A_fetched_book_has_its_words_where_and_when_its_table_says()
    {
        Publish();
        Fetch();
        var book = StoryBook.Find(rhino)!;
        var page = Assert.Single(book.Pages);
        Assert.Equal(["A", "big", "rhino."], page.Words.Select(word => word.Text));
        Assert.True(page.Words[0].Area.Max.X < page.Words[1].Area.Max.X);
        Assert.Equal([0, 0, 1, 2], new[] { 0.1f, 0.3f, 0.5f, 0.7f }.Select(time => book.Narrations[1].WordAt(time)));
        book.Hold();
        Assert.True(page.Picture.IsLoaded && page.LitText.IsLoaded && book.Cover.IsLoaded);
        book.Release();
    }

    Delivery Fetch()
    {
        var fetching = StoryBookDownloadThread.Fetch(rhino.Folder);
        game.Show.Finish(fetching);
        return fetching.Result;
    }

    void Publish(string without = "none")
    {
        var folder = Path.Combine(host.Path, "ResourceDirectory/StoryBook");
        Directory.CreateDirectory(folder);
        var whole = Path.Combine(folder, "Rhino.zip");
        using (var zip = new ZipArchive(File.Create($"{whole}.new"), ZipArchiveMode.Create))
            Fill(zip);
        // The one before it may still be on its way to somebody.
        File.Move($"{whole}.new", whole, overwrite: true);

        void Fill(ZipArchive zip)
        {
            using var photo = Texture.Drawn(64, 32, c => c.Clear(SKColors.Olive));
            var sound = File.ReadAllBytes(ContentFolder.PathOf("Effects/children-yay.ogg"));
            Put("Icon/Kenya_Rhino.png", photo.ToPng());
            foreach (var page in (int[])[1, 2])
            {
                Put($"Images/{page}.jpg", photo.ToJpg());
            }
            Put("Audio/1.mp3", sound);
            Put("Audio/2.ogg", sound);
            Put(
                "Csv/text.csv",
                """
                PAGE,TEXT,X,Y,FONTSIZE,FONTCOLOUR,HIGHLIGHT,TIMELINE
                1,A Rhino,900,200,90,#2B2340,#F3B03E,"0,0.5,"
                2,A big,900,200,90,#2B2340,#F3B03E,"0.1,0.4,"
                2,rhino.,900,300,90,#2B2340,#F3B03E,"0.6,0.9"
                """u8.ToArray()
            );

            void Put(string name, byte[] bytes)
            {
                if (name == without)
                    return;
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(bytes);
            }
        }
    }
}
