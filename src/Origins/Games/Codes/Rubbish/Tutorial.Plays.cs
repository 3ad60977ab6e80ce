/*
 * Acts out one block at a time with small things on the tutorial's stage while its word is spoken.
 * Play stops the former routine, clears the stage and starts Demonstrate, which picks the play.
 * The plays set things out through Row, Put and PutNumber, in the stage's own coordinates, and may
 * leave them lying, since Clear destroys the stage's children before the next play and on closing.
 * Whatever a play adds must therefore hang under stage, or it would stay behind.
 */
namespace Corvanta.Games.Codes.Rubbish;

// Six tiny plays.
sealed partial class Tutorial
{
    Story Demonstrate(string code)
    {
        signs[code].PunchScale(0.25f, 0.7f, vibrato: 3);
        // Asked for before the play but awaited only after it, so the two overlap and the longer
        // one decides when to go on.
        var said = say(code);
        // The last arm serves Pile alone: a code outside blocks has no sign and fails at
        // signs[code] above.
        yield return Wait.For(
            code switch
            {
                ZovoTask.Loop => PlayLoop(),
                ZovoTask.Count => PlayCount(),
                ZovoTask.Into => PlayInto(),
                ZovoTask.Find => PlayFind(),
                ZovoTask.Same => PlaySame(),
                _ => PlayPile(),
            }
        );
        yield return said;
        yield return Wait.Seconds(0.8f);
    }

    // The same again, and again.
    Story PlayLoop()
    {
        var box = Put("box", 2.6f, 1.5f);
        var cans = Row("drink can", 3, -2.4f);
        foreach (var can in cans)
        {
            signs[ZovoTask.Loop].PunchTurn(20, 0.6f, vibrato: 3);
            yield return can.JumpTo(box.Object.Position.AsVector2() + new Vector2(0, 0.8f), 1.6f, 0.7f);
            can.Object.Destroy();
            box.PunchScale(0.12f, 0.3f, vibrato: 2);
        }
    }

    Story PlayCount()
    {
        foreach (var (i, key) in Row("key", 3, 0).Index())
        {
            key.PunchScale(0.4f, 0.5f, vibrato: 2);
            PutNumber(i + 1, key.Object.LocalPosition.X);
            yield return Wait.Seconds(0.7f);
        }
    }

    Story PlayInto()
    {
        // Order 4 lies over the 3 of things from Put, so a can sinking through the mouth vanishes
        // behind the funnel.
        var funnel = stage.Put(
            "Funnel",
            new SpriteRenderer(Workshop.Funnels["red"]) { Order = 4 },
            new Vector2(1.2f, 1)
        );
        foreach (var can in Row("drink can", 2, -2.6f))
        {
            var mouth = funnel.Object.Position.AsVector2();
            yield return can.JumpTo(mouth + new Vector2(0, 0.2f), 1.4f, 0.7f);
            yield return Wait.All(can.MoveBy(new Vector2(0, -1.1f), 0.25f), can.ScaleTo(0.2f, 0.25f));
            can.Object.Destroy();
        }
    }

    Story PlayFind()
    {
        var spoon = Row("spoon", 1, 2.6f)[0];
        Row("newspaper", 2, -2.1f);
        var lens = stage.Put(
            "Lens",
            new SpriteRenderer(Workshop.Codes[ZovoTask.Find]) { Order = 5 },
            new Vector2(-3.6f, 1.1f)
        );
        // Two stops over the newspapers, the last exactly over the spoon at 2.6; move these with
        // the rows above.
        foreach (var x in (float[])[-2.6f, -1.4f, 2.6f])
            yield return lens.MoveTo(new Vector2(x, 1.1f), 0.6f, local: true).Eased(Ease.InOutSine);
        spoon.PunchScale(0.5f, 0.9f, vibrato: 3);
        yield return Wait.Seconds(0.5f);
    }

    // As many here as there.
    Story PlaySame()
    {
        var keys = Row("key", 2, -2.2f);
        stage.Put("Lines", new SpriteRenderer(Workshop.Codes[ZovoTask.Same]) { Order = 4 }, new Vector2(0.3f, 0.3f));
        yield return Wait.Seconds(0.7f);
        PutNumber(2, 2.4f, y: 0.2f);
        keys.ForEach(key => key.PunchScale(0.3f, 0.8f, vibrato: 3));
        yield return Wait.Seconds(0.9f);
    }

    // What lay about lies together.
    Story PlayPile()
    {
        var cores = Row("apple core", 4, 0, apart: 2.4f);
        yield return Wait.Seconds(0.4f);
        // Nobody waits for the single jumps, so all four go at once, and the second below outlasts
        // their 0.7. Odd ones land 0.5 higher: -0.62, -0.12, -0.62, -0.12.
        foreach (var (i, core) in cores.Index())
            core.JumpTo(new Vector2(i.CenterAlign(cores.Count) * 0.55f, Floor + i % 2 * 0.5f), 0.9f, 0.7f, local: true);
        yield return Wait.Seconds(1);
    }

    /// <summary>
    /// Spread into a list at once: a lazy query would put the things out anew each time it was
    /// walked through.
    /// </summary>
    List<SpriteRenderer> Row(string trash, int count, float x, float apart = 1.5f) =>
        [.. Enumerable.Range(0, count).Select(i => Put(trash, x + i.CenterAlign(count) * apart))];

    SpriteRenderer Put(string trash, float x, float size = 1) =>
        stage
            .Put(trash, new SpriteRenderer(Flotsam.Any(trash).Picture) { Order = 3 }, new Vector2(x, Floor))
            .Sized(size);

    void PutNumber(int number, float x, float y = 1.2f) =>
        stage
            .Put(
                $"{number}",
                new TextRenderer($"{number}", 1.1f) { Order = 5, Colour = Colour.Marigold },
                new Vector2(x, y)
            )
            .PunchScale(0.4f, 0.4f, vibrato: 2);
}
