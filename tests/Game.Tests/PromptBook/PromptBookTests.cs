namespace Corvanta.Game.Tests;

/// <summary>
/// Each scene's page in the prompt book says what a child hears, sees and does there. Whoever changes a game sees in it what
/// that means for the child, and writes it anew with <c>PROMPTBOOK=write ./test PromptBook</c>.
/// </summary>
public sealed class PromptBookTests
{
    const int SecondsInARoom = 60;
    const int LinesBefore = 4;

    static readonly bool isToBeWritten = Environment.GetEnvironmentVariable("PROMPTBOOK") == "write";

    public static string Folder { get; } = Path.GetFullPath("../tests/Game.Tests/PromptBook/Pages", ContentFolder.Root);

    // They lead elsewhere at once, or tell a password that is made anew each time.
    static readonly string[] left = ["ArtAppLoading", "Loading", "SignupLoginScn"];

    public static TheoryData<string> Pages => [.. FiveChildrenTests.Names.Select(row => row.Data).Except(left)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Everything_is_played_as_its_page_says(string scene)
    {
        // Two children, and two lessons: one errs, and one needs all the help there is.
        List<string> played = [.. Play(scene, Temper.Clumsy, seed: 1), "", .. Play(scene, Temper.Quiet, seed: 2)];
        var page = Path.Combine(Folder, $"{scene}.txt");
        if (isToBeWritten)
            File.WriteAllLines(page, played);

        string[] known = File.Exists(page) ? File.ReadAllLines(page) : [];
        var same = played.Zip(known).TakeWhile(static lines => lines.First == lines.Second).Count();
        Assert.True(
            same == played.Count && same == known.Length,
            $"""
            {scene}.txt has another line after these:
            {string.Join('\n', known[Math.Max(0, same - LinesBefore)..same])}
            - {known.ElementAtOrDefault(same)}
            + {played.ElementAtOrDefault(same)}
            If a child should meet it so: PROMPTBOOK=write ./test PromptBook
            """
        );
    }

    static IReadOnlyList<string> Play(string scene, Temper temper, int seed)
    {
        using var game = new GameRehearsal(seed: seed);
        game.Open(scene);
        var prompter = new Prompter(game);
        var played = Find.First<PlayedGame>();
        List<Question> taught = [.. played?.Taught ?? []];
        if (played == null)
            game.Show.LetPlay(temper, until: () => Clock.Time > SecondsInARoom || Scenes.Active.Name != scene);
        else
            game.Show.LetPlay(temper);
        return played == null
            ? prompter.Page
            : [.. prompter.Page, .. Answer.AllOf(played, taught).Select(answer => $"{answer}")];
    }
}
