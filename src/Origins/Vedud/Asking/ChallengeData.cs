using System.Text.Json.Nodes;
using static Corvanta.Origin.VedudRedo.Challenge.TYPE;

namespace Corvanta.Origin.VedudRedo;

/// <summary>All that Vedud can ask.</summary>
static class ChallengeData
{
    const string Numbers = "1 2 3 4 5\n6 7 8 9 10";

    static readonly SoundTable questions = SoundTable.Named("Questions");
    static readonly SoundTable sentences = SoundTable.Named("RepeatAfterMe");
    static readonly SoundTable own = SoundTable.Named("VedudRedo.ChallengeDB");

    static readonly (string Entry, Sprite Picture)[] rhymes =
    [
        ("listChallenge_Rhyme", Tower.FrogOnLog),
        ("listChallenge_Rhyme2", Tower.CatWithHat),
        ("listChallenge_Rhyme3", Tower.BeeInTree),
    ];
    static readonly (string Own, Sprite Picture)[] scenes =
    [
        ("own_Picture_Description", Tower.Party),
        ("own_Picture_Description2", Tower.DayAtSea),
    ];
    static readonly (string Own, string Text)[] letters =
    [
        ("own_Alphabet", "A B C D\nE F G"),
        ("own_Alphabet2", "H I J K\nL M N"),
    ];

    /// <summary>For the lesson, a picture that every child can name.</summary>
    public static Challenge Practice => new(IMAGE_EASY, "cat+kitty+kitten") { Word = new Word("c|a|t") };

    public static SoundEntry PracticeInstruction => SoundTable.Named("VedudRedo.ChallengeDB_Tut")["instructionPic"];

    /// <summary>So many different ones, in any order.</summary>
    /// <param name="known">Words that have had their turn. The new ones join them.</param>
    public static IEnumerable<Challenge> Draw(Challenge.TYPE type, int count, HashSet<string> known) =>
        type switch
        {
            <= WORD_MEDIUM => Some(WordsOf(type).Except(known), count)
                .Where(known.Add)
                .Select(word => new Challenge(type, word) { Word = new Word(word) }),
            QUESTION => Some(questions.Entries, count).Select(Spoken),
            REPEAT_AFTER_ME => Some(sentences.Entries, count).Select(Spoken),
            Rhyme => Some(rhymes, count).Select(rhyme => Spoken(own[rhyme.Entry]) with { Picture = rhyme.Picture }),
            Alphabet => Some(letters, count).Select(row => new Challenge(type, row.Text) { Own = own[row.Own] }),
            Counting => [new(type, Numbers) { Own = own[$"own_{type}"] }],
            _ => Some(scenes, count)
                .Select(scene => new Challenge(type, "") { Own = own[scene.Own], Picture = scene.Picture }),
        };

    /// <summary>To an answer that is the child's own.</summary>
    public static SoundEntry Thanks => own["thanks"];

    /// <summary>His own answer follows.</summary>
    public static SoundEntry Mine => own["mine"];

    public static SoundEntry InstructionOf(Challenge.TYPE type, int step) =>
        own[
            type switch
            {
                IMAGE_EASY or IMAGE_HARD => step == 3 ? "instructionPic2" : "instructionPic",
                WORD_EASY => "instructionWord",
                WORD_MEDIUM => "instructionWord2",
                Rhyme => "instructionRhyme",
                Picture_Description => "instructionPicDic",
                Alphabet => "instructionAlphabet",
                Counting => "instructionCounting",
                QUESTION => "instructionQuestion",
                _ => "instructionRepeat",
            }
        ];

    static IEnumerable<string> WordsOf(Challenge.TYPE type) =>
        GameTables
            .Read("VedudWords")
            .OfType<JsonObject>()
            .Where(row => row.Text("Challenge") == $"{type}")
            .SelectMany(row => row.Text("Words").Split('|'));

    static IEnumerable<T> Some<T>(IEnumerable<T> known, int count) => known.OrderBy(_ => Chance.Value).Take(count);

    static Challenge Spoken(SoundEntry entry) =>
        new(
            entry.Name.StartsWith("Question") ? QUESTION
                : entry.Name.StartsWith("Repeat") ? REPEAT_AFTER_ME
                : Rhyme,
            entry.Text
        )
        {
            Audio = entry,
            Own = own.Find($"own_{entry.Name}") ?? entry,
        };
}
