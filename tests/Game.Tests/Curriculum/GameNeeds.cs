namespace Corvanta.Game.Tests;

/// <summary>What the scenes of each group of games have room for: two to four singers, up to four doors, five fingers.</summary>
static class GameNeeds
{
    public static bool AreMet(Round round)
    {
        var (game, texts, parts) = (round.Game, round.Texts, round.Parts);
        return game.GroupName switch
        {
            "LetterTap" when game.Pillar == "Maths" => NumbersUpTo(9),
            "LetterTap" => Letters(1) && Pieces(2, 4) && texts.Zip(parts).All(EachWordShowsItsLetter),
            "FrogChoir" or "EnergyGirl" => Pieces(2, 4),
            "Tracing" when game.Game == "Canopy Trace Cities" => texts.Count <= 3 && game.Subject != "Writing",
            "Tracing" when game.Game != "Carpet Trace" => true,
            "Tracing" when game.HasSkill("Blend Identification Writing") => Pieces(1, int.MaxValue),
            "Tracing" => Pieces(1, int.MaxValue) && parts.TrueForAll(words => IsPlainWord(words[0])),
            "SyllableCollider" => Pieces(2, 4) && round.WrongAnswers == 2,
            "SyllableBeat" when game.Game == "Cloud Count" => NumbersUpTo(int.MaxValue),
            "SyllableBeat" => texts.Count <= 3 && Pieces(2, 4),
            "ShortCircuit" => texts.Count <= 5 && Pieces(2, 6),
            "ShapeBox" => texts.ToHashSet().SetEquals(["square", "circle", "triangle", "diamond"]),
            "Zooming" when game.Game == "Rocket Zoom" => Letters(2) && Pieces(1, 1),
            "Zooming" => Pieces(2, 5),
            "TapTheHat" => game.Game == "Ocean Bubbles" ? NumbersUpTo(int.MaxValue) : Pieces(1, 1),
            "RoboRepeat" => texts.Take(5).Distinct().Count() == 5,
            "PuzzleBot" => game.Competency == "Jigsaw"
                ? round.Units is 4 or 9 or 16
                : texts.Count == round.Questions && texts.Count <= 9,
            "OpenTheDoor" when game.HasSkill("Word Copying") => round.Questions <= 4
                && parts.Select(word => word.Count).SequenceEqual(texts.Select(word => word.Length)),
            "OpenTheDoor" => round.Questions >= 3
                && (
                    game.HasSkill("Letter Writing") ? Letters(1)
                    : game.HasSkill("Shape Drawing") ? round.HasPictures
                    : game.HasSkill("Number Writing")
                ),
            "JurassicRace" => round.Questions == 3 && WrongForEach(2, 2),
            "HalloweenCandy" => texts.Distinct().Count() == 2 && texts.Count == round.Questions,
            "GenieInTheLamp" or "DinoBall" => WrongForEach(1, 3) && game.Template is "Apple" or "Grape",
            "Cleanbot" => texts.Count <= 4 && (parts.Count > 0 || round.HasPictures),
            "BugDrive" when game.Game == "Bug Drive Space" && round.Questions == 1 => Pieces(2, 4),
            "BugDrive" => texts.Count == round.Questions && texts is { Count: <= 5 } && texts.Distinct().Count() == 1,
            "BeetleBots" => game.Template == "Apple",
            "Bells" when game.Game == "Castle Bells" => round is { Questions: <= 3, Units: 2, Wrong: [] },
            "Bells" => round is { Questions: <= 3, Units: 1 } && WrongForEach(2, 2),
            "SplitMessenger" => round.Questions == 1
                && Pieces(2, 4)
                && (game.Template != "PineApple" || AreDifferent(parts[0])),
            "NakedKnight" when parts.Count > 0 => texts.Count == 3 && Pieces(3, 4),
            "NakedKnight" => texts.Count is 9 or 12 or 15 && round.HasPictures,
            "MonsterFinger" => texts.Count <= 4
                && (game.Template == "Lemon" ? NumbersUpTo(5) : parts.Count == 0 || Pieces(2, 5)),
            "MonsterEgg" => texts.Count <= 4 && (parts.Count == 0 || Pieces(2, 4)),
            "Polly" when game.Game == "Polly Arctic" => round.Order.SequenceEqual(GameCellData.NumbersBetween(1, 12)),
            "Polly" => game.Template == "Apple" && texts.Count >= 3,
            "JumpingJellies" => texts.Count is 2 or 3,
            "GingerbreadManJump" when game.Game == "Gingerbread Pattern" && texts.Count != 4 => false,
            "GingerbreadManJump" when game.Game == "Farm Jump" && !AreDifferent(round.Colours) => false,
            "GingerbreadManJump" => round.Wrong.Count >= texts.Count
                && (
                    round.HasPictures || game.Game is not ("Gingerbread Pattern" or "Snowman Jump" or "Leprechaun Jump")
                ),
            // The others say it themselves.
            _ => App.Game.Repertoire.PreparationOf(game.Game) is NeedsLessonAttribute needs && needs.Suits(game),
        };

        bool Pieces(int fewest, int most) =>
            parts.Count == texts.Count && parts.TrueForAll(each => each.Count >= fewest && each.Count <= most);

        bool Letters(int count) => texts.TrueForAll(text => text.Length == count);

        bool NumbersUpTo(int most) => texts.Select(int.Parse).All(number => number > 0 && number <= most);

        bool WrongForEach(int fewest, int most) =>
            game.DistractorsPerQuestion == "yes" && round.WrongAnswers >= fewest && round.WrongAnswers <= most;
    }

    static bool EachWordShowsItsLetter((string Letter, List<string> Words) door) =>
        door.Words.TrueForAll(word => word.Contains(door.Letter, StringComparison.OrdinalIgnoreCase));

    static bool AreDifferent(List<string> words) =>
        words.Distinct(StringComparer.OrdinalIgnoreCase).Count() == words.Count;

    /// <summary>Three letters with a sound each.</summary>
    static bool IsPlainWord(string word) =>
        word.Length == 3
        && DataUtility.words.WordData.Exists(row =>
            row.Word.Equals(word, StringComparison.OrdinalIgnoreCase)
            && row.GraphemeBreakdown.GetOptions("")?.Count == 3
        );
}
