using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>Through space, to the sounds of a word: each flies into its gap, and then the rocket can start.</summary>
[Scene("Bug Drive Space"), NeedsLesson]
[Habits(Habit.TellsMore)]
public sealed class BugDriveSpace() : BugGame(Space.Look, Colour.Plum)
{
    static readonly Vector2 barPlace = new(0, 4.7f);

    static readonly SoundTable lines = SoundTable.Named("BugDrive.Timelines");

    readonly SoundBar bar = new();
    readonly SoundSource voice = new();
    readonly List<Question> questions = [];
    IReadOnlyList<Item> sounds = [];
    SpaceFilm film = null!;

    /// <summary>Each sound is a question.</summary>
    public override IEnumerable<Question> Taught => questions;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, lines];

    protected override void Cast()
    {
        base.Cast();
        View.Object.Put("Bar", bar, barPlace);
        Put("Voice", voice);
    }

    // The film covers everything from the first moment on.
    protected override void Learn(Lesson lesson)
    {
        if (lesson.Questions is [])
            return;
        sounds = [.. SoundsOf(lesson.Questions[0].Wanted)];
        base.Learn(lesson);
        questions.AddRange(sounds.Select(sound => new Question(sound, [], WrongOf(lesson.Questions[0]))));
        film = View.Object.Put("Film", new SpaceFilm(lesson.Questions[0].Wanted, sounds, View.Size / Camera.UsualSize));
        if (HasBegun)
            film.Object.LocalPosition = new Vector3(SpaceFilm.OutOfSight, 0);
        // Nobody touches the leaves behind it.
        film.Object.Child("Sky")!.Add(Sparkling(Sounds.SFX_Tap));
    }

    private protected override IReadOnlyList<Item> CourseOf(Question question) => sounds;

    // A sound of the word itself is never wrong, however it is written.
    private protected override IReadOnlyList<Item> WrongOf(Question question) =>
        [
            .. question
                .Others.SelectMany(SoundsOf)
                .Where(other =>
                    !sounds.Any(sound =>
                        sound.Text == other.Text || (other.Audio != null && sound.Audio?.Name == other.Audio.Name)
                    )
                )
                .DistinctBy(other => other.Text)
                .Take(question.Others.Count),
        ];

    // Which sound comes next?
    protected override float TimeToThink => Patience.Reading;

    // The bar hangs there.
    private protected override float RoomAboveLeaf => 2;

    private protected override Item WordOf(Question question) => question.Wanted;

    protected override string Describe(Question question) => question.Wanted.Text;

    private protected override Story Open() => film.LoseSounds(Offered[0].Kind, Tell);

    // Before it is the child's turn, so that the guide can tell the task in its own words.
    private protected override Story SetOut()
    {
        Sounds.Collection_UI_Slide_Down.Play();
        yield return bar.ComeDown(sounds.Count, BugProps.ColourOf(Driven.Kind));
        Driven.Touched += bar.LightUpNext;
        yield return Wait.All(Guide.Say(Moment.Task), StartRoutine(bar.Remember(sounds)));
        foreach (var (number, sound) in sounds.Take(Eaten).Index())
            bar.Take(number, sound, Driven.Object.Position.AsVector2());
        bar.PointAt(Eaten);
    }

    private protected override Beat Greet() => Wait.Frame;

    private protected override void Collect(int number, Leaf leaf)
    {
        Sounds.SFX_CurriculumSlide.Play();
        bar.Take(number, sounds[number], leaf.Object.Position.AsVector2());
        bar.PointAt(number + 1);
    }

    // Before the rocket flies, of which that speaks.
    private protected override Beat Thank() => Guide.Say(Moment.Done);

    private protected override Story Celebrate()
    {
        yield return film.ComeDown();
        ClearMaze();
        yield return Wait.For(film.FlyHome(bar, Driven.Kind, Friend.Kind));
        yield return Wait.For(ShowWord());
        yield return Wait.For(film.Dance());
    }

    Beat Tell(Actor witness)
    {
        witness.Voice = voice;
        return voice.Play(lines["Space.IntroTimeline"]);
    }

    // A word that has come without its sounds is one itself.
    static IEnumerable<Item> SoundsOf(Item word) =>
        word.Phonemes.Count == 0
            ? [word]
            : word.Phonemes.Select(phoneme => new Item(phoneme.Text, phoneme.Audio, null, null));
}
