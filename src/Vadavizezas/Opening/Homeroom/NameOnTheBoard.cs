/*
 * Takes the chalkboard's ActivityLoader away and puts a component in its place that answers the
 * loader's static event with the child's name. PutIn makes the exchange, and Write then runs
 * whenever the event is raised. A name that can be written in chalk goes through Fill, which
 * centres and scales its strokes, and is loaded into the slate; any other is put on the board as
 * printed text.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>Gives the chalkboard the child's own name, in place of a drawing.</summary>
sealed class NameOnTheBoard(StageObject board) : Component
{
    const float LargestPrint = 0.9f;
    const float ChalkWidth = 0.26f;

    static Vector2 Writable => new(9.4f, 5);

    /// <summary>For a room that has not opened yet.</summary>
    public static void PutIn(StageObject room)
    {
        var hook = room.Child("Chalkboard")!;
        hook.Need<ActivityLoader>().Destroy();
        hook.Add(new NameOnTheBoard(hook.Child("Board")!));
    }

    protected override void OnCreated() => ActivityLoader.loadMudEvent += Write;

    /// <summary>
    /// The event is static and would otherwise keep calling this component after its end.
    /// </summary>
    protected override void OnDestroyed() => ActivityLoader.loadMudEvent -= Write;

    void Write(ActivityLoader.ILoadMudActivity slate)
    {
        var rows = DataSystem.Name.Trim().Replace(' ', '\n');
        // At most one line break, so two rows: "Anna Lena" is chalked, but three words, or two
        // spaces between two words, go to print.
        if (ChalkSketches.CanWrite(rows) && rows.Count(letter => letter == '\n') < 2)
            slate.LoadData(Fill([.. ChalkSketches.Write(rows)])).Forget(this);
        else
            board.Put(
                "Name",
                new TextRenderer(DataSystem.Name, LargestPrint)
                {
                    Area = new(2.5f, 1.6f),
                    AutoSize = (0.1f, LargestPrint),
                    Colour = Colour.Cream,
                    HasTags = false,
                    Order = Depth.Features + 2,
                }
            );
    }

    /// <summary>In the middle of the slate and as large as it can be, the chalk held flatter for large letters.</summary>
    static AllMudData Fill(ChalkLine[] lines)
    {
        var points = lines.SelectMany(line => line.Points).ToList();
        var (low, high) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        // The tighter side decides, which keeps the proportions: strokes 4 wide and 1 high could
        // grow 2.35 times across and 5 times upwards, so they grow 2.35 times.
        var size = MathF.Min(Writable.X / (high.X - low.X), Writable.Y / (high.Y - low.Y));
        // Grows with the letters only from 0.26 to 0.39: at size 1.2 it is 0.312, at size 2 it
        // stops at 0.39.
        var width = Math.Clamp(ChalkWidth * size, ChalkWidth, 1.5f * ChalkWidth);
        return AllMudData.Of(
            ChalkboardActivityData
                .InChalk(lines.Select(line => line with { Points = [.. Denser(line.Points).Select(Place)] }))
                .data.Select(dab => dab with { scale = new(width, width, width) })
        );

        Vector2 Place(Vector2 point) => (point - (low + high) / 2) * size;
    }

    // Or large letters would fall into dots.
    static IEnumerable<Vector2> Denser(Vector2[] points) =>
        points
            .Zip(points.Skip(1))
            .SelectMany(step => (Vector2[])[step.First, (step.First + step.Second) / 2])
            .Append(points[^1]);
}
