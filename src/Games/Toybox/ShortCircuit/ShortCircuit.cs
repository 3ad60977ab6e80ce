using Sounds = Corvanta.Games.Toybox.ShortCircuitGame.ShortCircuitDB;

namespace Corvanta.Games.Toybox.ShortCircuitGame;

/// <summary>
/// A robot has come apart, and says a word sound by sound. With the cogs of these sounds in a row, the whole row turns, and
/// one part of him holds again.
/// </summary>
[Scene("Short Circuit"), NeedsLesson]
public sealed partial class ShortCircuit() : MiniGame(new AudioDB<Sounds>(), Colour.Marigold)
{
    const int Places = 6;
    const int WordsAtMost = 5;

    readonly Actor robot = new(Clonk.Front);
    readonly LetterColours colours = new();
    readonly List<SpriteRenderer> doors = [];
    readonly List<Slot> slots = [];
    readonly List<Cog> cogs = [];
    SpriteRenderer cover = null!;
    Routine? saying;
    bool isWhole;

    protected override IEnumerable<Asset> Needs => [Workshop.Sheet, Clonk.Front];

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(Workshop.Room), Workshop.Corner).With(Sparkling(Sounds.Tap));
        Put("Tools", new SpriteRenderer(Workshop.Tools), Workshop.ToolsHook)
            .With(new Toy(() => Sounds.Jiggle.Play()) { Swings = true });
        Put("Cupboard", new SpriteRenderer(Workshop.Cupboard), Workshop.CupboardFoot).With(Sparkling(Sounds.Tap));
        foreach (var side in new[] { -1, 1 })
            doors.Add(Put("Door", new SpriteRenderer(Workshop.Door) { Order = DoorOrder }, Workshop.Hinge(side)));
        Put("Cable", new SpriteRenderer(Workshop.Cable), Workshop.Corner);
        Put("Beam", new SpriteRenderer(Workshop.Beam), Workshop.BeamMiddle).With(Sparkling(Sounds.Tap));
        Put("Robot", robot.SpeaksAs("Clonk"), Workshop.Robot).Sized(1.14f).With(new Toy(Repeat));
        cover = robot
            .Pin("screen")
            .Put("Cover", new SpriteRenderer(Workshop.Cover) { Order = 3 }, new Vector2(0, 0.68f));
        cover.Object.LocalScale = new Vector3(1, 0, 1);
        SetDoors(Closed);
    }

    public override IEnumerable<Question> Taught =>
        Lesson
            .Questions.Where(question => question.Wanted.Phonemes.Count is > 1 and <= Places)
            .TakeLast(WordsAtMost)
            .Select(question => question with { Others = OthersFor(question) });

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Patience.Reading;

    protected override int Chances(Question question) => cogs.Count;

    protected override float? Share(Question question) => IsPractice ? null : base.Share(question);

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        mended = Done.Count;
        foreach (var part in Clonk.Parts[..mended])
            robot.Wear("holds", on: part);
        if (HasBegun && Due.FirstOrDefault() is { } open)
            PutWheels(open);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        yield return Enter();
        if (!HasBegun)
            yield return Wait.For(FallApart());

        foreach (var (number, question) in NumberedQuestions)
        {
            if (slots.Count == 0)
                PutWheels(question);
            saying = SayWord();
            yield return Wait.While(() => saying.IsRunning);
            yield return OpenCupboard();
            if (number == 0 && Chance.Value < 0.5f)
                Say(Sounds.FixMeUp, insteadOf: Moment.Task);

            while (slots.Exists(slot => slot.Cog == null))
                yield return Wait.For(FillOne());

            yield return Wait.For(BringToLife(question));
            yield return Wait.For(Mend(number));
            if (number == Agenda.Count - 2)
                yield return Say(Sounds.OneMoreFix);
            yield return Wait.For(ClearAway());
        }

        Analytics.RecordTapsForScreen1();
        yield return Wait.For(DanceThroughTheRoom());
        Finish();
    }

    protected override void Update()
    {
        var carried = cogs.Find(cog => cog.Dragged);
        if (carried != null)
            robot.LookAt(carried.Object.Position.AsVector2());
        else
            robot.Gaze = default;
        cogs.ForEach(cog => cog.IsCalling = cog == pointedOut);
        foreach (var slot in slots)
            slot.IsInviting =
                slot.SlotActive
                && (
                    carried == null ? pointedOut != null && slot.Takes(pointedOut) : slot.SlotLayer == carried.SlotLayer
                );
    }

    Story FallApart()
    {
        Sounds.LookDown.Play();
        yield return robot.Play("lookdown");
        yield return Say(Sounds.RobotBroken);
    }

    Story DanceThroughTheRoom()
    {
        Sounds.BGM.FadeOut(1);
        Sounds.Win.Play();
        robot.Order = DoorOrder + 1;
        for (var step = 1; step <= 3; step++)
        {
            robot.Play("hop");
            yield return robot.MoveTo(Vector2.Lerp(Workshop.Robot, Workshop.MiddleOfTheRoom, step / 3f), 1);
        }
        robot.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        yield return Wait.Seconds(1.6f);
        yield return Wait.For(PullHimselfTogether());
        Particles.Burst(ParticleKind.Hearts, Vector2.UnitY);
        isWhole = true;
        yield return Encore.IsOver(robot);
        yield return Wait.While(() => saying is { IsRunning: true });
    }

    // So wild a dance shakes everything loose once more. By now he knows how to help himself.
    Story PullHimselfTogether()
    {
        Sounds.FallApart.Play();
        robot.Wear("loose");
        yield return robot.Play("surprise");
        Sounds.LookDown.Play();
        yield return robot.Play("lookdown");
        foreach (var part in Clonk.Parts)
        {
            Sounds.CogLock.Play();
            robot.Wear("holds", on: part);
            Particles.Burst(ParticleKind.Stars, robot.PlaceOf(part));
            yield return Wait.Seconds(0.16f);
        }
        Sounds.RobotCorrectShort.Play();
        robot.Play("dance");
    }
}
