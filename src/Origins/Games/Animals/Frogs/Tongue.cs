namespace Corvanta.Games.Animals.Frogs;

/// <summary>Quick, sticky, and a little too long.</summary>
sealed class Tongue : Component
{
    const int Bends = 10;
    const float Slack = 0.5f;

    readonly PaperLine line = new(0.3f) { Order = Pond.Flies - 2, Colour = Colour.Coral };
    readonly PaperLine tip = new(0.5f) { Order = Pond.Flies - 1, Colour = "#F07A5C" };

    /// <summary>Where it sticks.</summary>
    public Vector2 Tip { get; private set; }

    /// <summary>From the mouth, on which it is put, to a place in the world.</summary>
    public void Reach(Vector2 place, float share)
    {
        var way = (place - Object.Position.AsVector2()) * share;
        Tip = Object.Position.AsVector2() + way;
        line.Clear();
        for (var bend = 0; bend <= Bends; bend++)
        {
            var along = bend / (float)Bends;
            line.Add(way * along - new Vector2(0, Slack * share * MathF.Sin(MathF.PI * along)));
        }
        tip.Clear();
        tip.Add(way);
        tip.Add(way + new Vector2(0.02f, 0));
    }

    protected override void OnCreated()
    {
        Object.Add(line);
        Object.Put("Tip", tip);
    }
}
