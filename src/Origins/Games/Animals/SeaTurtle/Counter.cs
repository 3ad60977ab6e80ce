/*
 * Sends a roll flying from a given point to the basket and counts it there. Send starts the flight
 * and returns at once; its inner Arrive runs when the jump ends, and hands the new total to
 * Gathered. OnCreated must have run before, since it makes the roll that Send aims at.
 */
using static Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>The rolls of seaweed for the party: they fly there, and are counted.</summary>
sealed class Counter : Component
{
    const int RollsOfBurst = 5;

    // Which of the two looks comes next is kept, also from game to game.
    const string NextLook = "sushi";

    static readonly ParticleKind pop = ParticleKind.Bubbles with { Rate = 0, Burst = 18, Duration = 0, Area = new(1) };

    readonly TextRenderer number = new("0", 0.66f) { Order = Reef.Counter + 3, Colour = Colour.Ink };
    SpriteRenderer roll = null!;

    public int Rolls
    {
        get;
        // Setting the total redraws the number, but doesn't call Gathered.
        set
        {
            field = value;
            number.Text = $"{value}";
        }
    }

    /// <summary>One more, of so many.</summary>
    public Action<int>? Gathered { get; set; }

    public void Send(Vector2 from)
    {
        RollMade.Play();
        // A stored 0 gives 1 and a stored 1 gives 0, so the two looks take turns.
        var next = 1 - Settings.GetInt(NextLook);
        Settings.SetInt(NextLook, next);
        var look = Reef.Rolls[next];
        var flying = new StageObject("Roll") { Position = new Vector3(from, 0) };
        flying.Add(new SpriteRenderer(look) { Order = Reef.Counter + 5 });
        flying.LocalScale = new Vector3(0.1f);
        // These run side by side: it is grown after 0.35 s, shrinks from 0.55 to 0.95 s and lands
        // after 1 s.
        flying.ScaleTo(1.5f, 0.35f).Eased(Ease.OutBack);
        flying.ScaleTo(0.9f, 0.4f).After(0.55f);
        flying.TurnBy(360, 1);
        flying.JumpTo(roll.Object.Position.AsVector2(), 1.2f, 1).Eased(Ease.InQuad).Then(Arrive);

        void Arrive()
        {
            flying.Destroy();
            Collected.Play();
            Gathered?.Invoke(++Rolls);
            // The roll in the basket takes on the look of the one that landed.
            roll.Sprite = look;
            roll.PunchScale(0.35f, 0.5f, vibrato: 4);
            number.PunchScale(0.4f, 0.5f, vibrato: 4);
            // Only a total that 5 divides gets past here: 5, 10, 15.
            if (Rolls % RollsOfBurst > 0)
                return;
            Pop.Play();
            Particles.Burst(pop, roll.Object.Position.AsVector2());
            this.PunchScale(0.25f, 0.8f, vibrato: 4);
        }
    }

    protected override void OnCreated()
    {
        Object.Put("Basket", new SpriteRenderer(Reef.Basket) { Order = Reef.Counter });
        roll = Object.Put("Roll", new SpriteRenderer(Reef.Rolls[0]) { Order = Reef.Counter + 1 }, new(-0.16f, 0.06f));
        Object.Put("Number", number, new Vector2(0.4f, -0.3f));
        number.OutlineColour = Colour.Cream;
        number.OutlineWidth = 0.16f;
        Object.Add(new Toy(() => Collected.Play()));
    }
}
