using Corvanta.Utilities.FuePellix;
using Corvanta.Zadarid;

namespace Corvanta.Games.Town.StampingCrab;

/// <summary>
/// A wave has washed a group of letters out of the crabs' words. The child finds the words for two pictures, and the
/// coach leaps onto them and stamps the letters in.
/// </summary>
[Scene("GameStamper")]
[Habits(Habit.NamesFirst)]
public sealed partial class GameStamper()
    : WordGame("Stamper", new AudioDB<StampSounds>(table: "Stamper.Data.sounds"), table: "Stamper")
{
    static readonly AudioDB<StampLines> lines = new(table: "Stamper.Data.dialogues");

    readonly Camera view = new();
    readonly StampScore score = new();
    readonly List<(string Word, string Key)> unreported = [];

    // Found by the child itself, once at least.
    readonly HashSet<string> known = [];
    readonly List<PictureBoard> boards = [];
    List<WordPair> left = [];
    Item group = null!;
    CoachCrab coach = null!;
    StageObject wave = null!;
    StageObject shallows = null!;
    int hung;

    protected override IEnumerable<Asset> Needs =>
        [Beach.Sheet, CrabPuppets.Coach, CrabPuppets.Team, Pellix.Front, GuidingPellix.AtStart, lines];

    // Who stands where, back to front.
    protected override void Cast()
    {
        left = [.. Draw(() => GameUtils.ShuffleList(Level.Questions)).Where(question => Due.Contains(question))];
        round = Math.Clamp((Level.Questions.Count - left.Count) / Beach.PicturePlaces.Length, 0, leaps.Length - 1);
        group = GroupOfLevel();
        Put("Lines", new AudioHandler(lines));
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Shore", new SpriteRenderer(Beach.Shore), Beach.Corner).With(new Tappable { Tapped = { TapSand } });
        shallows = Put("Shallows", new SpriteRenderer(Beach.Shallows) { Order = 1 }, Beach.Corner).Object;
        shallows.IsOn = false;
        wave = Put("Wave", new SpriteRenderer(Beach.Flood) { Order = Beach.Wave }, Beach.Corner).Object;
        wave.Position = new Vector3(Beach.Corner.X, Beach.Tide.High, 0);
        foreach (var place in Beach.PicturePlaces)
            boards.Add(Put("Picture", new PictureBoard(), place));
        foreach (var question in Level.Questions.Except(left))
            HangUp(question.Wanted, Beach.PlaceOnLine(hung));
        coach = Put("Coach", new CoachCrab(group), Beach.CoachsHome);
        (coach.Tapped, coach.Dropped, coach.Pulled) = (CallWords, StampHere, () => coach.Do(Tickle()));
    }

    // What happens.
    protected override Story Play()
    {
        Hand.Speaks = false;
        StampSounds.Music.Play();
        yield return Enter();
        yield return Wait.For(LoseLetters());
        while (left.Count > 0)
        {
            yield return Wait.For(LayOut([.. left.Take(boards.Count)]));
            yield return Wait.For(FindWords());
            ReportScores();
            yield return Wait.For(ClearBeach());
        }
        Log.Info($"Of all words that were tapped, {score.Ratio} were right.");
        yield return Wait.For(PlayBall());
        Finish();
    }

    protected override void OnDestroyed()
    {
        ReportScores();
        base.OnDestroyed();
    }

    Item GroupOfLevel()
    {
        var letters = Level.Questions is [var first, ..] ? first["Letters"] : "";
        var sound = Level
            .Questions.SelectMany(question => question.Parts)
            .FirstOrDefault(piece => piece.Text.Equals(letters, StringComparison.OrdinalIgnoreCase));
        return sound ?? new Item(letters, null, null, null);
    }

    void Keep(WordPair question)
    {
        unreported.Add((question.Wanted.Text, $"P1_{OpenedAs}_L{Grade}_Q{Answered + 1}"));
        left.Remove(question);
        Right(question);
    }

    // Only when both pictures are found, or the child leaves: until then, what else is tapped costs both words.
    void ReportScores()
    {
        foreach (var (word, key) in unreported)
            JsonParser.SaveCustomPedagogyFields(
                $"{key}_{word}",
                known.Contains(word) ? score.Of(word) : 0,
                unless: key
            );
        unreported.Clear();
    }

    protected override float TimeToThink => Patience.Reading;

    // All words are asked at once, and an error counts for the one that came next.
    protected override float? Share(Question question) => DoneBy == Doer.Child && !IsMissKept ? 1 : 0;

    protected override bool ReportsItself => true;

    // The stamped words are the steps.
    protected override string? StepOf(LevelQuestion question) => null;

    /// <summary>Over all of the sand, and back. What it takes along is up to the game; once it stays for a while.</summary>
    Story Flood(Action covered)
    {
        StampSounds.Wave.Play();
        yield return wave.MoveYTo(Beach.Tide.Low, 0.8f).Eased(Ease.OutSine);
        covered();
        shallows.IsOn = coach.IsInWater = IsTideIn && left.Count > 0;
        yield return wave.MoveYTo(Beach.Tide.High, 1).Eased(Ease.InSine);
    }
}
