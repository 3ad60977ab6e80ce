using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.OpeningExperience.Homeroom;

/// <summary>Gives the chalkboard the child's own name, in place of a drawing.</summary>
sealed class NameOnTheBoard(StageObject board) : Component
{
    const float LargestPrint = 0.9f;

    /// <summary>For a room that has not opened yet.</summary>
    public static void PutIn(StageObject room)
    {
        var hook = room.Child("Chalkboard")!;
        hook.Need<ActivityLoader>().Destroy();
        hook.Add(new NameOnTheBoard(hook.Child("Board")!));
    }

    protected override void OnCreated() => ActivityLoader.loadMudEvent += Write;

    protected override void OnDestroyed() => ActivityLoader.loadMudEvent -= Write;

    void Write(ActivityLoader.ILoadMudActivity slate)
    {
        var rows = DataSystem.Name.Trim().Replace(' ', '\n');
        if (ChalkSketches.CanWrite(rows) && rows.Count(letter => letter == '\n') < 2)
            slate.LoadData(ChalkboardActivityData.InChalk(Centred([.. ChalkSketches.Write(rows)]))).Forget(this);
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

    static IEnumerable<ChalkLine> Centred(ChalkLine[] lines)
    {
        var heights = lines.SelectMany(line => line.Points).Select(point => point.Y).ToList();
        var middle = new Vector2(0, (heights.Min() + heights.Max()) / 2);
        return lines.Select(line => line with { Points = [.. line.Points.Select(point => point - middle)] });
    }
}
