/*
 * A round body does the moving and bumping, while a child skin only shows it. Update drives the
 * skin's scale as a damped spring, pushed by each change of the body's vertical speed, and Hop
 * sets the body off now and then.
 */
namespace Corvanta.Tools;

/// <summary>A free body in a soft skin, which swings on when the body is stopped.</summary>
sealed class Jelly : Component
{
    const float Radius = 0.48f;
    const float Stiffness = 260;
    const float Damping = 9;
    const float Softness = 0.9f;
    const float MostSquash = 0.3f;

    readonly Body body = new(BodyKind.Free) { Frozen = BodyAxes.Turn, Bounce = 0.2f };
    StageObject skin = null!;
    Vector2 velocity;
    float squash;
    float pace;

    protected override void OnCreated()
    {
        Object.Add(new CircleCollider(Radius));
        Object.Add(body);
        Object.Add(new Flung());
        var picture = new SpriteRenderer(Chance.Pick(BodiesScenery.Jellies));
        skin = Object.Put("Skin", picture, new Vector2(0, -Radius)).Object;
        StartRoutine(Hop());
    }

    protected override void Update()
    {
        // Landing at -5 and bouncing off at 1 adds 6 * 0.9 = 5.4 to the pace, which makes the skin
        // wide and low. The old velocity must be read before the next line replaces it.
        pace += (body.Velocity.Y - velocity.Y) * Softness - (Stiffness * squash + Damping * pace) * Clock.Delta;
        velocity = body.Velocity;
        squash = Math.Clamp(squash + pace * Clock.Delta, -MostSquash, MostSquash);
        // Height is the inverse of width, so the area stays: at most 1.3 wide and 0.77 high.
        skin.LocalScale = new Vector3(1 + squash, 1 / (1 + squash), 1);
    }

    Story Hop()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(1f, 5f));
            if (body.Velocity.Length() < 0.5f)
                body.Velocity = new Vector2(Chance.Range(-2f, 2), Chance.Range(4f, 8));
        }
    }
}
