using Corvanta.Look.Cast;
using Corvanta.Tools;

namespace Corvanta.Game.Tests;

/// <summary>Whatever a child taps, and whoever is speaking: it sees or hears an answer within a tenth of a second.</summary>
public sealed class EveryTapTests
{
    public static TheoryData<string> ChildrensScenes =>
        AskedScenes.Among(
            App.Game.Repertoire.Names.Except(
                Repertoire.Of(typeof(GamePlayer).Assembly, typeof(CastParade).Assembly).Names
            )
        );

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(ChildrensScenes))]
    public void Every_tap_is_answered_at_once(string scene) => AssertAnswers(scene, [2, 15], columns: 2, rows: 1);

    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(ChildrensScenes))]
    public void Every_tap_is_answered_at_once_at_any_time_and_place(string scene) =>
        AssertAnswers(scene, [1.2f, 3, 6, 10, 20, 40, 50, 70], columns: 4, rows: 3);

    static void AssertAnswers(string scene, float[] moments, int columns, int rows)
    {
        var silences = new Twins(scene, moments, columns, rows).FindSilences();
        Assert.True(silences.Count == 0, string.Join('\n', silences));
    }
}
