using Corvanta.Tools;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Every child plays every game, and in each play sit all who judge.</summary>
public sealed class EveryChildTests
{
    const int SecondsInARoom = 60;
    const string SpokenGame = "VedudRedoGame";

    // Some games are played by day in odd levels, and by night in even ones.
    const int LevelsBetween = 9;

    static readonly Temper[] children =
    [
        Temper.Clever,
        Temper.Clumsy,
        Temper.Guessing,
        Temper.Quiet,
        Temper.Watching,
        Temper.Curious,
        Temper.Prompt,
    ];

    internal static int Places => children.Length;

    /// <summary>Every game of either half that asks something, whoever adds it.</summary>
    public static TheoryData<string> Games => AskedScenes.Among(App.Game.Repertoire.Names.Where(IsTaught));

    /// <summary>Whoever opens a room does not know what is there. Where somebody asks by word of mouth, it may stay silent.</summary>
    public static TheoryData<string, Temper> Plays =>
        [
            .. Of(Games, [.. children, Temper.Hammering]),
            .. Of(Rooms, Temper.Clumsy),
            .. Of(AskedScenes.Among([SpokenGame]), Temper.Watching),
        ];

    /// <summary>Who waits does so as long as at home, and rooms are seen to their end.</summary>
    public static TheoryData<string, Temper> LongPlays =>
        [
            .. Of(Games, Temper.Tapping, Temper.Quiet, Temper.Thinking),
            .. Of(Rooms, [.. PretendPlay.FiveChildren, Temper.Hammering]),
        ];

    static TheoryData<string> Rooms => AskedScenes.Among(App.Game.Repertoire.Names.Where(IsRoom));

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(Plays))]
    public void Whoever_judges_has_nothing_to_complain_of(string scene, Temper child)
    {
        using var game = new GameRehearsal();
        Open(game, scene, child == Temper.Hammering ? Places - 1 : Array.IndexOf(children, child));
        var jury = new Jury(game, child);
        // What is right at once is seen with the prompt one.
        var mistakes = child == Temper.Clever && IsTaught(scene) ? new Mistakes(game) : null;

        jury.Watch(() =>
        {
            mistakes?.Make();
            if (IsRoom(scene) && scene != SpokenGame)
                LookRound(game, scene, child);
            else
                game.Show.LetPlay(child);
        });

        jury.AssertContent(mistakes);
    }

    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(LongPlays))]
    public void Nor_has_anybody_where_there_is_time(string scene, Temper child)
    {
        using var game = new GameRehearsal { IsUnhurried = true };
        game.Open(scene);
        var jury = new Jury(game, child);

        jury.Watch(() =>
        {
            // Nobody waits for hours in a room where nothing is asked. Who has hammered on an eraser last paints nothing, either.
            if (child is Temper.Watching or Temper.Hammering)
                LookRound(game, scene, child);
            else
                game.Show.LetPlay(child);
        });

        jury.AssertContent();
    }

    /// <summary>The scene asks something.</summary>
    public static bool IsTaught(string scene) =>
        App.Game.Repertoire.ClassOf(scene) is { } storyboard
        && !IsForTesters(storyboard)
        && (storyboard.IsDefined(typeof(NeedsLessonAttribute), true) || storyboard.IsSubclassOf(typeof(InGame)))
        && !storyboard.Has(Habit.AsksNothing);

    /// <summary>Each child comes with another lesson, or to another level; the hammering one to the last.</summary>
    /// <param name="place">The child's, below <see cref="Places"/>.</param>
    internal static void Open(GameRehearsal game, string scene, int place)
    {
        game.Show.Finish(Scenes.Prepare(scene));
        if (Lessons.KindsOf(scene) is [_, ..] kinds)
            game.Show.Finish(TrialLesson.HandOver(kinds[place * kinds.Count / children.Length].Prepare(), scene));
        else if (App.Game.Repertoire.ClassOf(scene)!.IsSubclassOf(typeof(InGame)))
            game.Reach(scene, level: 1 + place * LevelsBetween);
        game.Show.Open(scene);
    }

    static void LookRound(GameRehearsal game, string room, Temper child) =>
        game.Show.LetPlay(child, until: () => Clock.UnscaledTime > SecondsInARoom || Scenes.Active.Name != room);

    static bool IsRoom(string scene) =>
        App.Game.Repertoire.ClassOf(scene) is { } storyboard && !IsForTesters(storyboard) && !IsTaught(scene);

    static bool IsForTesters(Type storyboard) =>
        storyboard.Assembly == typeof(GamePlayer).Assembly || storyboard.Has(Habit.ServesTesters);

    static TheoryData<string, Temper> Of(TheoryData<string> scenes, params Temper[] children)
    {
        var plays = new TheoryData<string, Temper>();
        foreach (var scene in scenes)
        foreach (var child in children)
            // Where a tap leads somewhere, nobody can ask by one.
            if (child != Temper.Curious || App.Game.Repertoire.ClassOf(scene.Data)?.Has(Habit.IsSteered) != true)
                plays.Add(scene.Data, child);
        return plays;
    }
}
