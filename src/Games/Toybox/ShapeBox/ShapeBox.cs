using Sounds = Corvanta.Games.Toybox.ShapeBoxGame.ShapeBoxAudioDB;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>A hungry box eats four gems, one for each of its sides, and bursts into colour after every bite.</summary>
[Scene("Shape Box"), NeedsLesson]
[Habits(Habit.AsksByShape)]
public sealed partial class ShapeBox() : MiniGame(new AudioDB<Sounds>(), Colour.Rose)
{
    static readonly Shape[] shapes = Enum.GetValues<Shape>();
    static readonly SoundTable names = SoundTable.Named("DataShapeBox");

    readonly HungryBox box = new();
    readonly Actor friend = new(Rurizu.Front);
    readonly Actor feather = new(WingedHorse.Front) { HasShadow = false };
    readonly List<Gem> gems = [];
    readonly List<SpriteRenderer> marks = [];
    readonly List<Lettering> tags = [];
    readonly LetterColours colours = new();
    Camera view = null!;

    protected override IEnumerable<Asset> Needs =>
        [Nursery.Sheet, BoxPuppet.Front, Rurizu.Front, WingedHorse.Front, names];

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        Put("Wall", new SpriteRenderer(Nursery.Wall), Nursery.Corner).With(Sparkling(Sounds.Tap));
        foreach (var shape in shapes)
            marks.Add(
                Put($"Mark {shape}", new SpriteRenderer(Nursery.Mark(shape, isFull: false)), Nursery.Hook(shape))
                    .With(new Toy(() => Sounds.GemScaleUp.Play()) { Swings = true })
            );
        Put("Steps", new SpriteRenderer(Nursery.Steps), Nursery.Corner);
        Put("Box", box, Nursery.Box).Sized(1.16f);
        gems.AddRange(shapes.Select(shape => Put($"Gem {shape}", new Gem(shape))));
        Put("Friend", friend, Nursery.Friend).Sized(0.9f).With(new Toy(() => friend.Play("hop")));
        Put("Feather", feather, Nursery.Wings).With(new Toy(() => feather.Play("catch")));
        gems.ForEach(gem => gem.Touched += Touch);
        box.Touched += Tickle;
    }

    /// <summary>One shape after the other, among those that are still there to choose from.</summary>
    public override IEnumerable<Question> Taught =>
        gems.OrderBy(gem => gem.Shape)
            .Select(gem => new Question(gem.Means, [], [.. Left(gem.Shape).Select(other => other.Means).Skip(1)]));

    protected override string Mechanic => "drag";

    protected override int MissesBeforeLeavingOne => 2;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        gems.ForEach(gem => gem.Means = new Item(Gems.Name(gem.Shape), NameOf(gem.Shape), null, null));
        foreach (var (step, gem) in Draw(() => GameUtils.ShuffleList(gems)).Index())
            gem.Object.Position = new Vector3(Nursery.OnStep(step), 0);
        foreach (var eaten in gems.Take(Done.Count))
        {
            eaten.Object.IsOn = false;
            FillMark(eaten.Shape);
        }
        box.Want(shapes.ElementAtOrDefault(Done.Count));
    }

    protected override Story Play()
    {
        Sounds.BGMusic.Play();
        view.Size = Nursery.CloseUpSize;
        view.Object.Position = new Vector3(Nursery.CloseUp, 0);
        yield return Enter();

        Sounds.Rumble.Play();
        yield return box.Play("rumble");
        Sounds.IntroCameraZoomOut.Play();
        yield return Wait.All(view.ZoomTo(Camera.UsualSize, 0.9f), view.Object.MoveTo(Vector2.Zero, 0.9f));
        foreach (var gem in gems.Where(gem => gem.Object.IsOn).OrderBy(gem => gem.Object.Position.X))
        {
            Sounds.Pop.Play();
            gem.PopUp();
            yield return Wait.Seconds(0.16f);
        }
        Sounds.ShapeSparkle_Loop.Play();

        foreach (var question in Questions)
            yield return Wait.For(Feed(question));

        Analytics.RecordTapsForScreen1();
        yield return Wait.For(ShowAllSides());
        yield return Wait.For(FlyHome());
        Finish();
    }

    // What it has eaten comes out again as confetti.
    Beat Burst(Sounds bang, params IEnumerable<Shape> eaten)
    {
        bang.Play();
        var snippets = ParticleKind.Confetti with { Shapes = [.. eaten.Select(Nursery.Snippet)] };
        Particles.Burst(snippets, box.Mouth + Vector2.UnitY);
        friend.Play("hop");
        return box.Play("burst");
    }

    Beat Turn(Action wear)
    {
        Sounds.BoxTurn.Play();
        return box.TurnRound(wear);
    }

    // One that the lesson does not bring is said by the game itself.
    SoundClip? NameOf(Shape shape) =>
        Lesson.Wanted.FirstOrDefault(item => item.Text.Equals($"{shape}", StringComparison.OrdinalIgnoreCase))?.Audio
        ?? names[$"shapeAudio {(int)shape}"].Takes[0].InAccent(Accents.Current).Clip;

    IEnumerable<Gem> Left(Shape from) => gems.Where(gem => gem.Shape >= from).OrderBy(gem => gem.Shape);
}
