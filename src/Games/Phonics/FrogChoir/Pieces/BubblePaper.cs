namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>It breathes and floats, each bubble at a time of its own.</summary>
sealed class BubblePaper : Component
{
    protected override void OnCreated() => Object.Add(new SpriteRenderer(ChoirProps.Bubble));

    protected override void Update()
    {
        var beats = Tune.Beats + Object.Position.X / 2;
        var breath = 0.06f * float.CosPi(beats);
        Object.LocalScale = new Vector3(1 + breath, 1 - breath, 1);
        Object.LocalPosition = new Vector3(0, 0.14f * float.SinPi(beats / 2), 0);
        Object.LocalAngle = 5 * float.SinPi(beats / 4);
    }
}
