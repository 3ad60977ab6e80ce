/*
 * Covers the screen that lists the opening games and the debug panel that jumps between them. Open
 * waits until the list has its first row, and Press waits for its button, so neither depends on
 * how long a scene takes to load. Listed reads the chosen option of each row, which makes the
 * order on stage comparable with the game data.
 */
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.Utilities.Debugging;

namespace Corvanta.Game.Tests;

public sealed class OpeningGamesTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_list_begins_with_a_new_childs_games_and_never_becomes_empty()
    {
        Open();
        string[] first = [.. OEGameDataController.GetGamesInBucket(1).Select(row => row.Game)];
        Assert.Equal(first, Listed);

        Press("Add");
        Assert.Equal([.. first, first[^1]], Listed);
        // One more row was added than there were games, so this leaves exactly one. With three
        // games, four rows shrink to one, and the further press below must not take it.
        foreach (var _ in first)
            Press("Remove");
        Press("Remove");
        Assert.Equal(first[..1], Listed);

        Press("Reset");
        Assert.Equal(first, Listed);
    }

    [Fact]
    public void Each_game_leads_back_to_the_list_and_on_to_the_next()
    {
        Open();
        var games = Listed;
        Write("0");
        Press("Play");
        Write($"{games.Length}");
        Press("Play");
        // Neither 0 nor the number of games moves the index from 0, whereas one less than that
        // number opens the last game below.
        Assert.Equal(0, SelectedGames.CurrentIndex);

        Write($"{games.Length - 1}");
        Press("Play");
        game.Show.PlayUntil(() => Scenes.IsLoaded(games[^1]));
        Find.First<BackButton>()!.OnBackToMissionArea();
        game.Show.PlayUntil(() => Scenes.IsLoaded("OpeningExperienceGames"));
        // Waits until the covers are fully open before the next press; with no cover on stage this
        // holds at once.
        game.Show.PlayUntil(() => Find.All<PaperCover>().TrueForAll(cover => cover.Opening == 1));
        Assert.Equal(games.Length - 1, SelectedGames.CurrentIndex);

        Press("Play first");
        game.Show.PlayUntil(() => Scenes.IsLoaded(games[0]));
        Assert.Equal(1, SelectedGames.CurrentIndex);
    }

    [Fact]
    public void The_debug_panel_marks_all_games_before_the_chosen_one_as_won()
    {
        game.Open("OpeningExperienceCheckpoints");
        var tool = new OpeningExperienceGameSelectDebugTool();
        tool.Load();
        game.Show.Step(2);
        var entries = Find.All<OpeningExperienceGameSelectEntry>();
        Assert.Equal([true, false, false], entries.Take(3).Select(IsOn));

        new Finger(game.Show).Tap(entries[2]);
        game.Show.Step(2);

        var progress = OpeningExperienceSaveData.GetInstance();
        // Bots are counted from 0 and games from 1, so choosing the third entry gives bots 0 and 1
        // but games 1 and 2.
        Assert.Equal([0, 1], progress.BotsCollected);
        Assert.Equal([1, 2], progress.GamesCompleted);
        Assert.Equal(2, progress.LastSelectedBot);
        Assert.Equal([false, false, true], entries.Take(3).Select(IsOn));
        tool.Unload();

        static bool IsOn(OpeningExperienceGameSelectEntry entry) => entry.Object.Need<Toggle>().IsOn;
    }

    static string[] Listed => [.. Find.All<DropDown>().Select(row => row.Options[row.Index])];

    void Open()
    {
        game.Open("OpeningExperienceGames");
        game.Show.PlayUntil(() => Find.First<DropDown>() != null);
    }

    static void Write(string number) => Find.First<TextField>()!.Text = number;

    void Press(string name)
    {
        game.Show.PlayUntil(() => Find.Named(name) != null);
        new Finger(game.Show).Tap(Find.Named(name)!);
        // Nobody presses again sooner.
        game.Show.Play(0.4f);
    }
}
