namespace Corvanta.PictureBooks;

/// <summary>All books of the house, easiest first.</summary>
public static class Bookshelf
{
    public static IReadOnlyList<PictureBook> Books { get; } =
    [
        BigHat.Book,
        BunBus.Book,
        LostO.Book,
        SockForSam.Book,
        Quack.Book,
        HushWhale.Book,
        DripDropDrum.Book,
        HangOn.Book,
        MoonSoup.Book,
        WhoTickled.Book,
        CarlasStar.Book,
        NightLights.Book,
    ];

    /// <summary>None if it is not one of ours.</summary>
    public static PictureBook? Find(string folder) => Books.FirstOrDefault(book => book.Folder == folder);
}
