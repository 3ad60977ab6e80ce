/*
 * Plays the frog game from start to finish in a GameRehearsal and judges what it says and shows.
 * One test searches the messages left after the game for a phrase. The other hangs a look on the
 * end of the frame, which collects faults and spoken lines while LetPlay runs, and asserts on them
 * once it returns.
 */
using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Animals.Frogs;

public sealed class GameFroggieTests
{
    /// <summary>Such as "cat" and "bat".</summary>
    [Fact]
    public void Two_words_that_differ_in_one_sound_are_called_nearly_the_same()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameFroggie");

        game.Show.LetPlay(Temper.Clever);

        Assert.Contains(game.Show.Take(Severity.Info), line => line.Contains("nearly the same"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void What_is_said_of_two_words_and_written_on_the_answers_is_true(int grade)
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameFroggie", saved: "GameSavedDataFroggie.xml", grade: grade);
        HashSet<string> faults = [];
        HashSet<FroggieAudioDB> said = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.Empty(faults);
        // Without this the test would also pass if no verdict were ever heard. A set counts a
        // repeated line once, so two different ones must have been spoken.
        Assert.True(said.Count > 1);

        void Look()
        {
            foreach (var plate in Find.All<AnswerPlate>())
                if (
                    !plate
                        .Object.Need<SpriteRenderer>()
                        .Sprite!.Name.Contains(plate.Means.Text, StringComparison.OrdinalIgnoreCase)
                )
                    faults.Add($"\"{plate.Means.Text}\" looks like something else.");
            // Goes on only with exactly two frogs that both have a word; the plates have been
            // checked by then.
            if (Find.All<Frog>().ConvertAll(frog => frog.Word) is not [{ } one, { } other])
                return;
            var isSame = one.Text == other.Text;
            // Letters are paired by place: "cat" and "bat" differ once and are near, "cat" and
            // "cart" are not because of their lengths.
            var isNear = one.Text.Length == other.Text.Length && one.Text.Zip(other.Text).Count(Differ) == 1;
            Check(FroggieAudioDB.SameWord, isSame);
            Check(FroggieAudioDB.TwoWords, !isSame && !isNear);
            // Looser than isNear: one shared letter anywhere is enough.
            Check(FroggieAudioDB.NearlySame, !isSame && one.Text.Intersect(other.Text).Any());

            void Check(FroggieAudioDB line, bool isTrue)
            {
                if (!line.IsPlaying())
                    return;
                said.Add(line);
                if (!isTrue)
                    faults.Add($"{line} is said of \"{one.Text}\" and \"{other.Text}\".");
            }
        }

        static bool Differ((char One, char Other) letters) => letters.One != letters.Other;
    }
}
