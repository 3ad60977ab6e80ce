using Corvanta.Look.Strokes;
using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

/// <summary>
/// A pyramid grows by rows of numbers, and the child carves those that are missing. What it has built all the time wakes up
/// when the top is on.
/// </summary>
[Scene("GameEgyptianPyramids")]
public sealed partial class PyramidGame() : InGame("EgyptianPyramids", new AudioDB<Sounds>())
{
    const float RowHeight = Sphinx.Height / 120;

    static readonly Vector2 above = new(0, 9);

    readonly Actor cat = new(DesertCat.Front) { Order = Desert.People, FacesLeft = true };
    readonly HangingStone stone = new();
    readonly List<Block> blocks = [];
    readonly List<Toy> paws = [];
    StageObject wall = null!;
    IReadOnlyList<NumberRow>? rows;

    protected override IEnumerable<Asset> Needs =>
        [
            Desert.Sheet,
            Sphinx.Sheet,
            Block.Sheet,
            HangingStone.Sheet,
            Carving.Sheet,
            DesertCat.Front,
            GuidingPellix.AtStart,
            TracingDots.Sheet,
            .. Taught.SelectMany(row => row.Parts).Select(number => number.Audio).OfType<Asset>(),
        ];

    public override IEnumerable<Question> Taught =>
        rows ??= Draw(() => Curriculum.GetQuestions(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade));

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(Desert.Sky), Desert.Corner).With(Sparkling(Sounds.BlockAppear));
        Put("Sun", new SpriteRenderer(Desert.Sun) { Order = 2 }, Desert.SunHook)
            .With(new Toy(() => Sounds.BlocksGlow.Play()) { Swings = true });
        Put("Dunes", new SpriteRenderer(Desert.Dunes) { Order = 5 }, Desert.Corner).With(Sparkling(Sounds.BlockAppear));
        wall = new StageObject("Wall") { Position = new Vector3(Desert.Row - new Vector2(0, Answered * RowHeight), 0) };
        wall.Put("Base", new SpriteRenderer(Sphinx.Base) { Order = Desert.Wall }, new(0, -RowHeight));
        for (var row = 0; row < Answered; row++)
            Unveil(row);
        Put("Ledge", new SpriteRenderer(Desert.Ledge) { Order = Desert.People - 5 }, Desert.Corner)
            .With(Sparkling(Sounds.BlockAppear));
        Put("Cat", cat.SpeaksAs("Cat"), Desert.Cat).Sized(1.2f).With(new Toy(Stroke));
        Put("Stone", stone, Desert.Stone + above);
        stone.Carving.Puzzled += (reading, _) => Doubt(reading.Text);
        stone.Carving.Erased += CountErasures;
        stone.Carving.Busy += isBusy => Guide.IsHeldBack = isBusy;
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.BGM.Play();
        Sounds.Desert_Ambience.Play();
        yield return Enter();
        foreach (var row in Questions.Cast<NumberRow>())
        {
            yield return Wait.For(Lay(row));
            yield return Wait.For(Count());
            while (blocks.Find(block => !block.IsComplete) is { } gap)
                yield return Wait.For(Carve(gap));
            yield return Wait.For(FinishRow(row.Number - 1));
        }
        yield return Wait.For(WakeSphinx());
        Finish();
    }

    /// <summary>For a child's first visit.</summary>
    protected override Story Introduce()
    {
        yield return ShowFuePellix(Sounds.PellixFinch_PyramidFUE);
        UpdateFueStatus();
    }

    protected override float TimeToThink => Patience.Reading;

    // Counted from 0.
    protected override string StepOf(LevelQuestion question) => $"{question.Number - 1}";

    void Stroke()
    {
        Sounds.CatPopUp.Play();
        cat.Play("stretch");
    }

    // The paws of the lowest row are ticklish, even while nobody knows yet whose they are.
    SpriteRenderer Unveil(int row)
    {
        var finished = new SpriteRenderer(Sphinx.Rows[row]) { Order = Desert.Wall + 1 };
        wall.Put("Finished", finished, new(0, row * RowHeight));
        if (row == 0)
            foreach (var side in (int[])[-1, 1])
            {
                var paw = new SpriteRenderer(Sphinx.Paw) { Order = Desert.Wall + 3 };
                paws.Add(new Toy(() => Tickle(paw)));
                finished.Object.Put("Paw", paw, Sphinx.Paws with { X = side * Sphinx.Paws.X }).With(paws[^1]);
            }
        return finished;
    }
}
