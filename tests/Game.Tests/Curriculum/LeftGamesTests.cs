namespace Corvanta.Game.Tests;

/// <summary>Whether a game that was left half done comes back hangs on what the child has done in it.</summary>
public sealed class LeftGamesTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Gingerbread Jump")]
    [InlineData("Snowman Jump")]
    [InlineData("Halloween Candy")]
    [InlineData("Split Messenger")]
    [InlineData("Carpet Trace")]
    public void Who_has_answered_something_has_not_refused_the_game(string scene)
    {
        var played = Open(scene);

        game.Show.LetPlay(Temper.Clever, until: () => played.Bookmark.Notes.Deeds.Count > 0);

        Assert.False(IsRefused(played));
    }

    [Theory]
    [InlineData("Halloween Candy")]
    [InlineData("Dino Ball")]
    public void Who_has_only_erred_could_not_do_it(string scene)
    {
        var played = Open(scene);
        List<Sighting> wrong = [];
        game.Show.PlayUntil(() => (wrong = Sighting.All(cue => cue.Role == CueRole.Wrong)) is not []);
        game.Show.Play(1);

        new Finger(game.Show).Drag(wrong[0].Cue.Object, ((Gesture.Drag)wrong[0].Cue.Gesture!).To);
        game.Show.PlayUntil(() => played.Errors == 1, atMost: 10);

        Assert.True(IsRefused(played));
    }

    MiniGame Open(string scene)
    {
        game.OpenLesson(scene);
        var played = Find.First<MiniGame>()!;
        DataSystem.SaveLastPickedGames([played.Lesson.Game], rowIndex: 0);
        return played;
    }

    bool IsRefused(MiniGame played)
    {
        played.Back.Leave();
        game.Show.PlayUntil(() => !Scenes.IsLoaded(played.OpenedAs), atMost: 30);
        return Assert.Single(DataSystem.LastPickedGames).IsLeft;
    }
}
