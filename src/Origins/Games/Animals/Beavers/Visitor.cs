namespace Corvanta.Games.Animals.Beavers;

/// <summary>It swims in the pond, and lies on dry ground until there is one.</summary>
/// <param name="floor">So high is the ground under it.</param>
sealed class Visitor(Dam dam, float floor, Action answer) : Component
{
    const float Draught = 0.42f;
    const float Bob = 0.06f;

    readonly float number = Chance.Range(0, 20f);
    readonly SpriteRenderer ripple = new(Valley.Ripple) { Order = Valley.InPond + 2 };

    protected override void OnCreated()
    {
        Object.Put("Ripple", ripple);
        Object.Add(new Toy(answer));
        Swim();
    }

    protected override void Update() => Swim();

    void Swim()
    {
        var surface = dam.Level - Draught;
        ripple.Object.IsOn = surface > floor;
        var bob = surface > floor ? Bob * MathF.Sin(2 * (float)Clock.Time + number) : 0;
        Object.Position = Object.Position with { Y = Math.Max(floor, surface) + bob };
    }
}
