using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>
/// Rows of seaweed drift towards her, others grow on the sea bed, and she eats what she comes through. Five make a roll
/// for the party.
/// </summary>
sealed class Weeds(Turtle turtle, Counter counter) : Component
{
    /// <summary>From one to the next in a row.</summary>
    public const float Between = 1.4f;

    const float BetweenPlants = 0.95f;
    const int WeedsOfRoll = 5;
    const int FirstRow = 3;
    const int BedOfFirstVisit = 5;

    // On a first visit so many pop up as they come in, to be seen.
    const int Greeting = 10;
    const float InSight = 6;
    const float Behind = -9.5f;

    // Where plants grow along a dive.
    static readonly string[] beds =
    [
        "111111100001111111",
        "110000001100000011",
        "110000110000110000",
        "001100001100001100",
        "000011000011000011",
        "111111000000000000",
        "000000111111000000",
        "000000000000111111",
        "000011001100110000",
    ];

    static readonly ParticleKind crumbs = ParticleKind.Leaves with { Burst = 4, Size = (0.16f, 0.28f), Gravity = 1 };

    readonly List<StageObject> weeds = [];
    readonly List<StageObject> stalks = [];
    string bed = "";
    int row = 2;
    int greeted;

    public int Eaten { get; private set; }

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

    /// <summary>On the ground, for who dives down to them.</summary>
    public void Plant(StageObject drift, float x)
    {
        foreach (var (slot, cell) in bed.Index())
        {
            if (cell == '0')
                continue;
            var place = new Vector2(x + BetweenPlants * slot, Reef.Bed);
            stalks.Add(drift.Put("Stalk", new SpriteRenderer(Reef.Stalk) { Order = Reef.Sand + 1 }, place).Object);
            Sow(drift, place with { Y = Reef.Tips });
        }
    }

    public void Sow(StageObject drift, Vector2 place)
    {
        var weed = drift.Put("Weed", new SpriteRenderer(Reef.Weed) { Order = Reef.Weeds }, place).Object;
        weed.LocalAngle = Chance.Range(-25f, 25f);
        weed.TurnBy(30, Chance.Range(1.4f, 2.2f)).Eased(Ease.InOutSine).ThereAndBack().Forever();
        weeds.Add(weed);
        if (greeted < Greeting)
            StartRoutine(Greet(weed));
    }

    // Only by now is it known whose visit this is.
    protected override void OnCreated() =>
        (bed, greeted) = InGame.IsFirstVisit ? (beds[BedOfFirstVisit], 0) : (Chance.Pick(beds), Greeting);

    protected override void Update()
    {
        Clear(stalks);
        Clear(weeds);
        // What she is only shown is left for the child.
        if (!turtle.IsShown)
            foreach (var weed in weeds.FindAll(each => turtle.Reaches(each.Position.AsVector2())))
                Eat(weed);
    }

    Story Greet(StageObject weed)
    {
        greeted++;
        yield return Wait.Until(() => weed.IsDestroyed || weed.Position.X < InSight);
        if (!weed.IsDestroyed)
            weed.PunchScale(0.4f, 0.5f, vibrato: 3);
    }

    static int Neighbour(int row) =>
        row == 0 ? 1
        : row == Reef.Rows.Length - 1 ? row - 1
        : row + (Chance.Value < 0.5f ? -1 : 1);

    static void Clear(List<StageObject> things)
    {
        for (var i = things.Count - 1; i >= 0; i--)
            if (things[i].Position.X < Behind)
            {
                things[i].Destroy();
                things.RemoveAt(i);
            }
    }

    void Eat(StageObject weed)
    {
        weeds.Remove(weed);
        Munch.Play();
        turtle.Actor.Play("munch");
        Particles.Burst(crumbs, turtle.Nose);
        weed.MoveTo(turtle.Nose + new Vector2(-0.5f, 0), 0.12f);
        weed.ScaleTo(0, 0.2f).Eased(Ease.InQuad).Then(weed.Destroy);
        if (++Eaten % WeedsOfRoll == 0)
            counter.Send(turtle.Nose + new Vector2(-0.6f, 0.9f));
    }
}
