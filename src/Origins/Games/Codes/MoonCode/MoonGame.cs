using Corvanta.Look.Strokes;
using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>
/// Three rockets wait for their codes. A loudspeaker says the digits, the child writes them on a slate, and the rocket is
/// off. What it has written stands among the stars at last.
/// </summary>
[Scene("GameVideZideOriginal")]
[Habits(Habit.TellsMore, Habit.LightsUpAtOnce)]
public sealed partial class MoonGame() : InGame("VideZideOriginal", new AudioDB<Sounds>(table: "VideZide.AudioClips"))
{
    static readonly Sounds[] announcements =
    [
        Sounds.Speaker_BlueColorCode,
        Sounds.Speaker_GreenColorCode,
        Sounds.Speaker_PurpleColorCode,
    ];

    readonly Actor astronaut = new(Astronaut.Front) { Order = MoonBase.People };
    readonly Loudspeaker speaker = new();
    readonly Display display = new();
    readonly ChalkBoard slate = new();
    readonly List<Rocket> rockets = [];
    IReadOnlyList<LaunchCode>? codes;

    protected override IEnumerable<Asset> Needs =>
        [
            MoonBase.Sheet,
            Rocket.Sheet,
            Loudspeaker.Sheet,
            ChalkBoard.Sheet,
            Display.Sheet,
            Astronaut.Front,
            GuidingPellix.AtStart,
            TracingDots.Sheet,
        ];

    public override IEnumerable<Question> Taught =>
        codes ??= Draw(() => CurriculumData.GetQuestions(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade));

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(MoonBase.Sky), MoonBase.Corner).With(Sparkling(Sounds.SFX_Tap));
        Put("Planet", new SpriteRenderer(MoonBase.Planet) { Order = 2 }, MoonBase.PlanetHook)
            .With(new Toy(() => Sounds.SFX_ElectricCorrect.Play()) { Swings = true });
        Put("Ground", new SpriteRenderer(MoonBase.Ground) { Order = 10 }, MoonBase.Corner)
            .With(Sparkling(Sounds.SFX_Tap));
        foreach (var (number, (place, size)) in MoonBase.Pads.Index())
        {
            rockets.Add(Put("Rocket", new Rocket(number, isGone: number < Answered), place));
            rockets[^1].Sized(size);
        }
        Put("Speaker", speaker, MoonBase.Speaker);
        Put("Astronaut", astronaut.SpeaksAs("Astronaut"), MoonBase.Astronaut).Sized(1.12f).With(new Toy(Greet));
        Put("Slate", slate, MoonBase.Slate + below);
        Put("Display", display, MoonBase.Display + above);
        speaker.Asked += () => StartRoutine(ReadAgain());
        display.Touched += PointToSlate;
        slate.Puzzled += (reading, _) => StartRoutine(Doubt(reading));
        Guide.Add(Moment.Again, "AgainNumbers", () => display.Slots.Count > 1);
        slate.Busy += isBusy => Guide.IsHeldBack = display.IsLit = isBusy;
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.SFX_Space_Main.Play();
        Sounds.SFX_Ambience_maproom.Play();
        yield return Enter();
        foreach (var code in Questions.Cast<LaunchCode>())
        {
            yield return Wait.For(Announce(code));
            yield return Wait.For(Write(code));
            while (!IsCodeRight)
                yield return Wait.For(CompareAndWriteAgain(code));
            yield return Wait.For(Launch(code));
        }
        yield return Wait.For(ShowStars());
        Finish();
    }

    /// <summary>For a child's first visit.</summary>
    protected override Story Introduce()
    {
        yield return ShowFuePellix(Sounds.PELLIX_PellixFUE);
        UpdateFueStatus();
    }

    protected override float TimeToThink => Patience.Reading;

    // Counted from 0.
    protected override string StepOf(LevelQuestion question) => $"{question.Number - 1}";

    void Greet()
    {
        Sounds.SFX_ElectricCorrect.Play();
        astronaut.Play("salute");
    }
}
