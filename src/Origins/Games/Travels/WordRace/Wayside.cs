/*
 * Plants eight trees once and uses them for the whole ride: Update lifts whichever has dropped
 * below the limit to the far end, and sorts it against the gate.
 */
namespace Corvanta.Games.Travels.WordRace;

/// <summary>Trees on both sides. Those left behind stand ahead again.</summary>
sealed class Wayside(Gate gate, Sprite tree) : Component
{
    const int Trees = 8;
    const float Apart = 2.4f;
    const float FromMiddle = 7.1f;

    readonly List<SpriteRenderer> trees = [];

    protected override void OnCreated()
    {
        for (var number = 0; number < Trees; number++)
        {
            // Number 5 stands right, at 7.1 + 0.35 * 2 = 7.8; even numbers stand left.
            var x = (number % 2 * 2 - 1) * (FromMiddle + 0.35f * (number % 3));
            var standing = Object.Put("Tree", new SpriteRenderer(tree), new Vector2(x, number * Apart - 3));
            standing.Object.LocalScale = new Vector3(0.8f + 0.12f * (number * 5 % 4));
            trees.Add(standing);
        }
    }

    protected override void Update()
    {
        foreach (var standing in trees)
        {
            // The step of 8 * 2.4 = 19.2 is the whole row's length, so the gaps stay even.
            if (standing.Object.Position.Y < -Course.Behind)
                standing.Object.LocalPosition += new Vector3(0, Trees * Apart, 0);
            var isBeforeGate = gate.Object.Position.Y > standing.Object.Position.Y;
            standing.Order = isBeforeGate ? Course.BeforeGate : Course.BehindGate;
        }
    }
}
