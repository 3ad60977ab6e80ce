using Corvanta.Look.Worlds;
using Corvanta.Look.Worlds.Travel;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.WorldScreens;

/// <summary>
/// A world's drawings as sprites, all in their places on the screen: the scenery in layers, and each thing in the poses
/// of its surprise.
/// </summary>
public sealed class WorldPicture
{
    const int Poses = 7;

    readonly WorldScene scene;
    readonly Sheet moves;

    /// <param name="flying">What leaves the ground there.</param>
    public WorldPicture(WorldScene scene, string look = "", params string[] flying)
    {
        (this.scene, Look) = (scene, look);
        Sheet = new Sheet($"world-{scene.Scene}{look}");
        moves = new Sheet($"{Sheet.Name}-moves");
        Moves = new Later(moves);
        var scenery = new List<WorldItem>();
        foreach (var item in scene.Items)
        {
            if (item.Kind == ' ')
            {
                scenery.Add(item);
                continue;
            }
            AddLayer(scenery);
            var poses = Enumerable.Range(0, Poses).ToList();
            Pieces.Add(
                new(item, [.. poses.Select(pose => Add(item, pose))])
                {
                    Aloft = flying.Contains(item.Name) ? [.. poses.Select(pose => AddAloft(item, pose))] : [],
                }
            );
        }
        AddLayer(scenery);
        Emblem = Sheet.Add("emblem", c => WorldPlaces.Icon(c, scene.Scene, 0, 0, 2));
    }

    /// <summary>The world's name, as in "BunnyIsland".</summary>
    public string Scene => scene.Scene;

    /// <summary>Of a world that can change; empty, as a child first finds it.</summary>
    public string Look { get; }

    /// <summary>The world as one finds it.</summary>
    public Sheet Sheet { get; }

    /// <summary>What its things do.</summary>
    public Later Moves { get; }

    public Sprite Emblem { get; }

    /// <summary>Back to front.</summary>
    public List<Piece> Pieces { get; } = [];

    /// <summary>A thing as it looks when it is surprised.</summary>
    public Sprite? SurpriseOf(string thing) => Pieces.Find(piece => piece.Item.Name == thing)?.Poses[^1];

    Sprite Add(WorldItem item, int pose) =>
        (pose == 0 ? Sheet : moves).Add($"{Pieces.Count} {item.Name} {pose}", c => item.Draw(c, pose / (Poses - 1f)));

    Sprite AddAloft(WorldItem item, int pose) =>
        moves.Add(
            $"{Pieces.Count} {item.Name} {pose} aloft",
            c => c.OffTheGround(air => item.Draw(air, pose / (Poses - 1f)))
        );

    void AddLayer(List<WorldItem> items)
    {
        if (items.Count == 0)
            return;
        var (layer, lamp) = (items.ToArray(), Pieces.Count == 0 ? scene : null);
        Pieces.Add(new(items[0], [Sheet.Add($"{Pieces.Count}", Draw, area: Sheet.WholeScreen)]));
        items.Clear();

        void Draw(SKCanvas c)
        {
            foreach (var item in layer)
                item.Draw(c, 0);
            if (lamp != null)
                c.LampGlow(Screen.Width, Screen.Height, lamp.Lx, lamp.Ly, lamp.Lk);
        }
    }

    /// <param name="Poses">Of scenery there is one.</param>
    public sealed record Piece(WorldItem Item, Sprite[] Poses)
    {
        /// <summary>Only what can fly has some.</summary>
        public Sprite[] Aloft { get; init; } = [];
    }
}
