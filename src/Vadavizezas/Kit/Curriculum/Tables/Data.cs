/*
 * Gives each table an object that holds its rows in one list. DataUtility keeps one such object
 * for each table and fills it as loads arrive, in some tables by changing the object and in others
 * only the list within. The lists start empty, so a question asked before the load finds no rows
 * rather than null.
 */
namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The tables as wholes, and those records whose plain names mean something else on the stage.</summary>
public static partial class Data
{
    public sealed class Games
    {
        public List<GameData> GameData = [];
    }

    public sealed class Sets
    {
        public List<SetData> SetData = [];
    }

    public sealed class CurriculumFlow
    {
        public List<CurriculumFlowData> CurriculumFlowData = [];
    }

    public sealed class PuzzleBotFlow
    {
        public List<PuzzleBotFlowData> PuzzleBotFlowData = [];
    }

    /// <summary>
    /// TrialLesson replaces this list with a new one when a scene borrows another game's colours.
    /// </summary>
    public sealed class ColorCodes
    {
        public List<ColorCode> ColorCodeData = [];
    }

    public sealed class ColorOutlines
    {
        public List<ColorOutline> ColorOutlineData = [];
    }

    public sealed class Colors
    {
        public List<ColorData> colors = [];
    }

    /// <summary>
    /// Each load of an accent makes a new one of these, so words of two accents never share a list.
    /// </summary>
    public sealed class Words
    {
        public List<WordData> WordData = [];
    }

    public sealed class Numbers
    {
        public List<NumberData> NumberData = [];
    }

    public sealed class Rhymes
    {
        public List<RhymeData> RhymeData = [];
    }

    public sealed class SightWords
    {
        public List<SightWordData> SightWordData = [];
    }

    public sealed class Sentences
    {
        public List<SentenceData> SentencesData = [];
    }

    public sealed class Shapes
    {
        public List<ShapesData> shapes = [];
    }

    public sealed class Coins
    {
        public List<CoinData> coins = [];
    }

    public sealed class PuzzleBackgrounds
    {
        public List<PuzzleBackgroundData> puzzleBackgrounds = [];
    }
}
