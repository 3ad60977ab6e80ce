namespace Corvanta.Attic.Tests;

public sealed class FilmPlayerTests : IDisposable
{
    // Half a second each of red, green and blue.
    const string ThreeColours = """
        UklGRrQAAABXRUJQVlA4WAoAAAACAAAADwAACQAAQU5JTQYAAAD/////AABBTk1GKAAAAAAAAAAAAA8AAAkAAPQBAAJWUDhM
        DwAAAC8PQAIABxD9j/4HIqL/AQBBTk1GKAAAAAAAAAAAAA8AAAkAAPQBAABWUDhMDwAAAC8PQAIAB9D/iP4HIqL/AQBBTk1G
        KAAAAAAAAAAAAA8AAAkAAPQBAABWUDhMDwAAAC8PQAIABxDR//4HIqL/AQBSSUZGHAAAAFdFQlBWUDhMDwAAAC8PQAIABxD9
        j/4HIqL/AQA=
        """;

    readonly ScratchFolder folder = new();
    readonly Rehearsal show = new();

    public FilmPlayerTests() => File.WriteAllBytes(folder["film.webp"], Convert.FromBase64String(ThreeColours));

    public void Dispose()
    {
        show.Dispose();
        folder.Dispose();
    }

    [Theory]
    [InlineData("film.webp", 1)]
    [InlineData("missing.webp", 0)]
    public void A_scene_goes_with_its_film_even_if_that_cannot_be_played(string file, float earliest)
    {
        var calls = 0;
        show.Write("Room", () => { });
        show.Write(
            "Cinema",
            () =>
            {
                var player = new MRVideoPlayer(Screen(folder[file])) { playOnAwake = true };
                player.playCompleteCallback += () => calls++;
                new StageObject("Player").Add(player);
            }
        );
        show.Open("Room");
        show.Open("Cinema", LoadMode.Additive);

        show.PlayUntil(() => !Scenes.IsLoaded("Cinema"), atMost: 3);

        Assert.Equal(1, calls);
        Assert.True(Clock.Time >= earliest);
        show.Take(Severity.Warning);
    }

    [Fact]
    public void A_film_stops_where_it_should_until_it_is_tapped_and_the_next_follows()
    {
        var film = Screen("");
        var handler = new StageObject("Player").Add(
            new VideoHandler(film, folder["film.webp"], folder["film.webp"])
            {
                pauseAfterDelay = [0.7f],
                isInteractable = false,
            }
        );
        var finger = new Finger(show);
        show.Play(0.3f);
        finger.Tap(Vector2.One);
        Assert.True(film.IsPlaying);
        show.Play(3);
        Assert.Equal((false, 1), (film.IsPlaying, film.Frame));

        finger.Tap(Vector2.One);
        Assert.InRange(show.PlayUntil(() => handler.HasEnded), 120, 150);
    }

    static FilmPlayer Screen(string address) => new StageObject("Screen").Add(new FilmPlayer { Address = address });
}
