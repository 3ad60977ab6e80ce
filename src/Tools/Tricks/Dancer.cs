/*
 * Builds a dancing bot and lets a tap copy it. Put assembles the bot, OnFirstFrame makes it
 * tappable, and Double sends a copy leaping to the end of the row, which is measured from the
 * first dancer found.
 */
namespace Corvanta.Tools;

/// <summary>A bot that dances with a flower in its hand. Tapped, it is two; the shelf holds seven.</summary>
sealed class Dancer : Component
{
    const int Most = 7;
    const float Apart = 1.5f;

    public static Dancer Put(Vector2 at)
    {
        var bot = new StageObject("Bot") { LocalPosition = new Vector3(at, 0) };
        var actor = bot.Add(new Actor(Bots.Front) { Order = 2 }.Wear("teal"));
        actor.Play("party");
        var flower = new SpriteRenderer(TricksScenery.Blossom) { Order = 3 };
        actor.Pin("armR").Put("Flower", flower, new Vector2(0, -0.3f)).Object.LocalAngle = 180;
        return bot.Add(new Dancer());
    }

    protected override void OnFirstFrame()
    {
        // A copy may bring its Tappable along; a second one would double it twice at a tap.
        if (Object.Get<Tappable>() == null)
            Object.Add(new Tappable { Tapped = { Double } });
    }

    void Double()
    {
        var row = Find.All<Dancer>();
        if (row.Count == Most)
            row[^1].Object.Destroy();
        // Three bots send the copy 4.5 units from the first. With seven, the last has just been
        // removed, and the copy takes its place at 9.
        var place = row[0].Object.Position.AsVector2() + new Vector2(Apart * Math.Min(row.Count, Most - 1), 0);
        Object.Copy().JumpTo(place, 1.2f, 0.6f);
    }
}
