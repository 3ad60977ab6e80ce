/*
 * Builds content for games about whole things: plain lists with colours, clips and pictures,
 * puzzles with shapes, and noises. GetData does most of the work: it draws the texts, colours
 * them, renames them by colour for one skill, and only then looks up clips and pictures. The
 * helpers choose by skill, subject and colour code, and the order of their tests decides which
 * rule wins when several fit. GetTextData and GetSoundData stand apart and share none of these
 * helpers.
 */
using static Corvanta.Vadavizeza.Curriculum.Mappings.Audio;

namespace Corvanta.Vadavizeza.Curriculum;

// Whole things: texts, shapes, coins, noises and puzzles.
public sealed partial class CurriculumLoader
{
    /// <summary>
    /// PicturesOfThings takes pictures from the folder of shapes if the game has one of these
    /// skills, but it asks only after the game has passed its test for special subjects.
    /// </summary>
    static readonly string[] shapeSkills =
    [
        "Shape Matching",
        "Color Shape",
        "Shape And Colour Sequence",
        "Shape Drawing",
    ];
    /// <summary>
    /// The order is that of GetAllColors: the base colour, then the three highlights. NamedByColour
    /// goes by position, so moving a name here gives it to another colour.
    /// </summary>
    static readonly string[] namesOfGameColours = ["Yellow", "Blue", "Pink", "Green"];

    // "a" and "at" are words in the one order, and sounds in the other.
    static readonly Mappings.Audio[] wordsFirst =
    [
        SightWordsNormal,
        LetterBlends,
        NumbersNormal,
        Phonemes,
        Shapes,
        Colors,
        WholeWords,
    ];

    static readonly Mappings.Audio[] soundsFirst =
    [
        Phonemes,
        LetterBlends,
        NumbersNormal,
        SightWordsNormal,
        Shapes,
        Colors,
        WholeWords,
    ];

    /// <summary>Apple and Grape: a plain list of whatever the competency is about.</summary>
    public ImageAudioText GetData(GameData game, List<string>? set, List<string>? subset)
    {
        var (letters, texts) = ContentOf(game, set, subset);
        var colours =
            !TakesWords(game) ? ColoursOfThings(game, texts)
            : game.ColorCode.Equals("on") ? LettersInWords(game, letters, texts)
            : [];
        // This has to come after the colours, which give the names, and before the clips and
        // pictures, which are looked up by the new names.
        if (game.Skill == "ColorShape")
            texts = NamedByColour(game, texts, colours);
        return new(texts, colours, ClipsOfThings(game, texts), PicturesOfThings(game, texts));
    }

    /// <summary>Cherry: the picture of a puzzle, and shapes to be cut from it.</summary>
    public ((List<string> names, List<Sprite> sprites) background, List<string> shapes) GetTextData(
        GameData game,
        List<string>? set
    )
    {
        var shapes = DataUtility.GetShapes(game, excludeEven: game.SkillContains("Exclude Even"), set);
        var name = DataUtility.GetPuzzle(game.GamePlayDifficulty) ?? "";
        // A puzzle cannot be cut from nothing, so a missing picture throws here instead of passing
        // a null on.
        var picture =
            resourceLoader.LoadSprite(name, Mappings.Images.PuzzleBackgrounds, Mappings.Images.Flashcards)
            ?? throw new InvalidOperationException(
                $"There is no picture for a puzzle that is {game.GamePlayDifficulty}."
            );
        return (([picture.Name], [picture]), shapes);
    }

    /// <summary>Kiwi: noises.</summary>
    public List<SoundClip> GetSoundData(GameData game)
    {
        // The units are added up, so the noises come as one flat list that is not divided by
        // question.
        var units = CurriculumRules.EvaluateTotalUnitsPerQuestion(game.NumberOfQuestions, game.CurriculumUnits);
        return resourceLoader.LoadSounds(units.Sum(), game.Skill, game.Game, game.Themes);
    }

    static List<List<string>> ColoursOfThings(GameData game, List<string> texts)
    {
        // With the colour code off, only a game about colours is coloured, each text in the colour
        // it names. The tests below may therefore take the code to be on.
        if (!game.ColorCode.Equals("on"))
            return game.HasSkill("Colours") ? texts.ConvertAll(GetWordColor) : [];
        if (
            game.Subject == "Categorisation"
            || game.HasSkill("Shape And Colour Sequence")
            || game.HasSkill("Shape Matching")
        )
            return game.HasSkill("Colours") ? texts.ConvertAll(GetWordColor) : AssortedColours(game, texts.Count);
        return game.HasSkill("Number And Colour Sequence")
            ? ColoursInSequence(game, texts)
            : texts.ConvertAll(text => GetLetterColors(text, Skill(game)));
    }

    /// <summary>
    /// The list is empty at first, so the first colour is the game's base colour, and shuffling at
    /// the end keeps it from always leading. Each earlier use rules a colour out about one time in
    /// four: used once, it is passed over with a chance of 1/4, used twice, with 7/16.
    /// </summary>
    static List<List<string>> AssortedColours(GameData game, int count)
    {
        var all = GetAllColors(game.Game);
        List<List<string>> colours = [];
        while (colours.Count < count)
            colours.Add(GetUniqueColors(all, colours, skipChance: .75f));
        return colours.Shuffled();
    }

    // Now and then an earlier colour comes again.
    static List<List<string>> ColoursInSequence(GameData game, List<string> texts)
    {
        var all = GetAllColors(game.Game).Shuffled();
        return [.. texts.Select((text, index) => GetLetterColors(text, all.IndexBounded(Draw(index))))];

        // About three draws in four keep the text's own index, so neighbours mostly differ. The
        // others draw anew from the range that starts at 0 and is bounded by that index.
        static int Draw(int index) => RandomGenerator.value <= .75f ? index : RandomGenerator.Range(0, index);
    }

    /// <summary>
    /// The first colour of a text is sought in the game's row: at index 1 it gives "Blue". A text
    /// that has no colour, or one that is not in the row, keeps its own name.
    /// </summary>
    static List<string> NamedByColour(GameData game, List<string> texts, List<List<string>> colours)
    {
        var all = GetAllColors(game.Game);
        return [.. texts.Select((text, index) => NameOf(colours.ElementAtOrDefault(index)) ?? text)];

        string? NameOf(List<string>? own) =>
            own is [var first, ..] ? namesOfGameColours.ElementAtOrDefault(all.IndexOf(first)) : null;
    }

    List<SoundClip> ClipsOfThings(GameData game, List<string> texts)
    {
        // A colour that is missing from the table stops the whole question with an exception, so
        // no clip is silently left out.
        if (game.HasSkill("Colours"))
            return Clips(texts.Select(text => DataUtility.GetColor(text)?.AudioName ?? throw NoContent(game)), Colors);
        if (game.HasSkill("Coin Image Match"))
            return resourceLoader.LoadAudio(accent: "", texts, Coins);
        // Any text with "triangle" in it, whatever its case, shares the one clip of that name.
        return Clips(
            texts.Select(text => text.Contains("triangle", StringComparison.OrdinalIgnoreCase) ? "triangle" : text),
            game.Competency.Contains("Sight") ? wordsFirst : soundsFirst
        );
    }

    List<Sprite> PicturesOfThings(GameData game, List<string> texts)
    {
        var areSpecial =
            game.Subject is "Categorisation" or "Shapes" or "Writing" or "Money"
            || game.HasSkill("Shape And Colour Sequence");
        if (!areSpecial)
            return resourceLoader.LoadSprites(
                    texts,
                    IsMaths(game) ? Mappings.Images.Numbers : Mappings.Images.Flashcards
                ) ?? [];
        // Shapes are tested before coins. A special game with neither kind of skill, such as one
        // in "Writing" that draws no shapes, gets an empty list and not flashcards.
        return shapeSkills.Any(game.HasSkill) ? resourceLoader.LoadSpritesByFolder("Special/Shapes", texts)
            : game.HasSkill("Coin Image Match") ? resourceLoader.LoadSpritesByFolder("Special/Coins", texts)
            : [];
    }
}
