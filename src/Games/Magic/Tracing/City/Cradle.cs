namespace Corvanta.Games.Magic.Tracing;

/// <summary>The painter's seat. It is wound up on two ropes from the roof, and rocks when it is touched.</summary>
sealed class Cradle : Component, IPressed
{
    const float Below = 4;

    readonly List<StageObject> ropes = [];

    public Tween WindUp()
    {
        WordTraceAudioDB.PopIn.Play();
        return this.MoveYTo(Street.CradlePlace.Y, 1.2f).Eased(Ease.OutBack);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        WordTraceAudioDB.Tap.Play();
        Object.PunchTurn(5, 0.7f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.Position -= new Vector3(0, Below, 0);
        Object.Add(new SortingGroup { Order = 3 });
        Object.Add(new SpriteRenderer(Street.Cradle));
        Object.Add(new BoxCollider(2.8f, 2.6f) { Offset = new Vector2(0, 1.2f) });
        Object.Put("Rail", new SpriteRenderer(Street.Rail) { Order = 2 });
        foreach (var pulley in Street.Pulleys)
        {
            var rope = new StageObject("Rope") { Position = new Vector3(pulley, 0) };
            rope.Add(new SpriteRenderer(Street.Rope) { Order = 2 });
            ropes.Add(rope);
        }
    }

    protected override void LateUpdate() =>
        ropes.ForEach(rope => rope.LocalScale = new Vector3(1, rope.Position.Y - Object.Position.Y, 1));
}
