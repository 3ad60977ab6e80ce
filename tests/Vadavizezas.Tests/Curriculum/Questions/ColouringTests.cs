using static Corvanta.Vadavizeza.Curriculum.CurriculumLoader;

namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class ColouringTests
{
    [Theory]
    [InlineData("t", "Tent", "x...")]
    [InlineData("sh", "fishshop", "..xx....")]
    [InlineData("ch", "fish", "....")]
    [InlineData("", "fish", "....")]
    public void A_letter_is_marked_where_it_first_stands(string letter, string word, string expected) =>
        Assert.Equal(expected, string.Concat(GetLetterColors(letter, word, "x", ".")));

    [Fact]
    public void Pieces_are_coloured_letter_by_letter()
    {
        Assert.Equal("212", string.Concat(GetLetterColors("abc", "1", "2")));
        Assert.Equal("....x", string.Concat(GetVowelColors("Apple", "x", ".")));
        Assert.Equal(".x....", string.Concat(GetVowelColorsByText(["BAS", "ket"], ["a"], "x", ".")));
        Assert.Equal("11.22", string.Concat(GetConsonantDigraphsColors("chick", ["ch", "ck"], ["1", "2"], ".")));
        Assert.Equal("1121", string.Concat(GetSplittingPhonemesColors(["sh", "i", "p"], ["1", "2"])));
        Assert.Equal("...x", string.Concat(GetIsolationColors(["sh", "i", "p"], 2, "x", ".")));
        Assert.Equal("xx..", string.Concat(GetCommonPhonemeColors(["sh", "i", "p"], "sh", "x", ".")));
    }

    [Theory]
    [InlineData(0, "c")]
    [InlineData(1, "a")]
    public void A_used_colour_comes_again_only_by_chance(float skipChance, string expected)
    {
        using var show = new Rehearsal();
        Assert.Equal(
            [expected],
            GetUniqueColors(
                ["a", "b", "c"],
                [
                    ["b"],
                    ["a"],
                ],
                skipChance
            )
        );
    }

    [Theory]
    [InlineData("U", "Letter Sounds", "THE CAT TV")]
    [InlineData("L", "Letter Sounds", "the cat tv")]
    [InlineData("T", "Letter Sounds", "The Cat TV")]
    [InlineData("T", "Simple Sentences", "The cAt TV")]
    [InlineData("", "Letter Sounds", "the cAt TV")]
    public void Texts_take_the_letter_case_of_the_game(string letterCase, string competency, string expected)
    {
        var game = new GameData { LetterCase = GameCellData.Of(letterCase), Competency = competency };
        Assert.Equal(
            expected,
            string.Join(
                ' ',
                DataTemplate.SetLetterCase(
                    game,
                    [
                        ["the", "cAt", "TV"],
                    ]
                )[0]
            )
        );
    }
}
