namespace Corvanta.Attic.Tests;

public sealed class FilmTests : IDisposable
{
    // Half a second each of red, green and blue.
    const string ThreeColours = """
        UklGRrQAAABXRUJQVlA4WAoAAAACAAAADwAACQAAQU5JTQYAAAD/////AABBTk1GKAAAAAAAAAAAAA8AAAkAAPQBAAJWUDhM
        DwAAAC8PQAIABxD9j/4HIqL/AQBBTk1GKAAAAAAAAAAAAA8AAAkAAPQBAABWUDhMDwAAAC8PQAIAB9D/iP4HIqL/AQBBTk1G
        KAAAAAAAAAAAAA8AAAkAAPQBAABWUDhMDwAAAC8PQAIABxDR//4HIqL/AQBSSUZGHAAAAFdFQlBWUDhMDwAAAC8PQAIABxD9
        j/4HIqL/AQA=
        """;

    readonly ScratchFolder folder = new();
    readonly List<string> diary = [];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_film_is_prepared_shows_its_pictures_in_time_pauses_and_ends_once()
    {
        using var show = new Rehearsal();
        var player = Player(Convert.FromBase64String(ThreeColours));
        var playing = player.Play();
        show.Play(0.75f);

        player.Pause();
        show.Play(5);
        Assert.Equal((1, 1.5f, false), (player.Frame, player.Length, playing.IsOver));
        player.Play();

        Assert.InRange(show.PlayUntil(() => playing.IsOver), 44, 48);
        show.Play(1);
        Assert.Equal(["prepared", "ended"], diary);
        Assert.Equal((2, new Vector2(16, 10)), (player.Frame, Vector2.Round(player.Bounds.Size)));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(40)]
    public void An_unplayable_film_fails_and_counts_as_ended(int? bytesLeft)
    {
        using var show = new Rehearsal();
        var playing = Player(bytesLeft == null ? null : Convert.FromBase64String(ThreeColours)[..bytesLeft.Value])
            .Play();

        show.PlayUntil(() => playing.IsOver, atMost: 0.1f);

        Assert.Equal(["failed", "ended"], diary);
        Assert.Single(show.Take(Severity.Warning));
    }

    FilmPlayer Player(byte[]? film)
    {
        if (film != null)
            File.WriteAllBytes(folder["film.webp"], film);
        var player = new StageObject("screen").Add(new FilmPlayer { Address = folder["film.webp"] });
        player.Prepared += () => diary.Add("prepared");
        player.Failed += _ => diary.Add("failed");
        player.Ended += () => diary.Add("ended");
        return player;
    }
}
