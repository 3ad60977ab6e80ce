using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>Rows of seaweed drift towards her, and she eats what she comes through. Five make a roll for the party.</summary>
sealed class Weeds(Turtle turtle, Counter counter) : Component
{
    const int WeedsOfRoll = 5;
    const int FirstRow = 3;
    const float Between = 1.4f;
    const float Behind = -9.5f;

    readonly List<StageObject> weeds = [];
    int row = 2;
    int eaten;

    /// <summary>From a place on the sea on, so many.</summary>
    public void Sow(StageObject drift, float x, int count)
    {
        var left = FirstRow;
        for (var weed = 0; weed < count; weed++)
        {
            if (left-- == 0)
            {
                row = Neighbour(row);
                left = Chance.Range(3, 6);
            }
            Sow(drift, new Vector2(x + Between * weed, Reef.Rows[row]));
        }
    }

    public StageObject Sow(StageObject drift, Vector2 place)
    {
        var weed = drift.Put("Weed", new SpriteRenderer(Reef.Weed) { Order = Reef.Weeds }, place).Object;
        weed.LocalAngle = Chance.Range(-25f, 25f);
        weed.TurnBy(30, Chance.Range(1.4f, 2.2f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        weeds.Add(weed);
        return weed;
    }

    protected override void Update()
    {
        // What she is only shown is left for the child.
        if (turtle.IsShown)
            return;
        for (var i = weeds.Count - 1; i >= 0; i--)
            if (turtle.Reaches(weeds[i].Position.AsVector2()))
                Eat(weeds[i]);
            else if (weeds[i].Position.X < Behind)
                Remove(weeds[i]).Destroy();
    }

    static int Neighbour(int row) =>
        row == 0 ? 1
        : row == Reef.Rows.Length - 1 ? row - 1
        : row + (Chance.Value < 0.5f ? -1 : 1);

    StageObject Remove(StageObject weed)
    {
        weeds.Remove(weed);
        return weed;
    }

    void Eat(StageObject weed)
    {
        Remove(weed);
        Munch.Play();
        turtle.Actor.Play("munch");
        weed.MoveTo(turtle.Nose + new Vector2(-0.5f, 0), 0.12f);
        weed.ScaleTo(0, 0.2f).Eased(Ease.InQuad).Then(weed.Destroy);
        if (++eaten % WeedsOfRoll == 0)
            counter.Send(turtle.Nose + new Vector2(-0.6f, 0.9f));
    }
}
