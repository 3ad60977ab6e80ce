namespace Corvanta.Games.Magic.Tracing;

/// <summary>The hollow in the tree, behind two leaves. Who is at home shows when they open.</summary>
sealed class Hollow : Component, IPressed
{
    const float Ajar = 6;
    const float Wide = 16;
    const float Narrow = 0.38f;

    readonly SpriteRenderer left = new(Treetops.LeftLeaf) { Order = 3 };
    readonly SpriteRenderer right = new(Treetops.RightLeaf) { Order = 3 };

    public Tween Open() => Turn(Wide, Narrow, Ease.OutBack);

    public Tween Close() => Turn(0, 1, Ease.InOutSine);

    /// <summary>They tremble: somebody is in there.</summary>
    public void Rustle()
    {
        CanopyTraceAudioDB.Leaf.Play();
        left.PunchTurn(Ajar, 0.5f, vibrato: 4);
        right.PunchTurn(-Ajar, 0.5f, vibrato: 4);
    }

    void IPressed.OnPressed(Pointer pointer) => Rustle();

    protected override void OnCreated()
    {
        var aside = 1.1f * Treetops.HollowRadius / Screen.PixelsPerUnit;
        Object.Put("Left leaf", left, new Vector2(-aside, 0.1f));
        Object.Put("Right leaf", right, new Vector2(aside, 0.1f));
        Object.Add(new CircleCollider(aside));
    }

    Tween Turn(float degrees, float width, Ease ease)
    {
        CanopyTraceAudioDB.Leaf.Play();
        left.ScaleTo(new Vector2(width, 1), 0.5f).Eased(ease);
        right.ScaleTo(new Vector2(width, 1), 0.5f).Eased(ease);
        left.TurnTo(degrees, 0.5f).Eased(ease);
        return right.TurnTo(-degrees, 0.5f).Eased(ease);
    }
}
