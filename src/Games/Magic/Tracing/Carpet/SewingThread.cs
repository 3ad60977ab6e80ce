namespace Corvanta.Games.Magic.Tracing;

/// <summary>Hangs between the spool and the eye of the needle, and follows both.</summary>
sealed class SewingThread(IPlaced spool, IPlaced needle) : Component
{
    const int Pieces = 14;
    const float Slack = 1.1f;

    readonly PaperLine line = new(0.06f) { Colour = Colour.Coral, Order = 5 };

    protected override void OnCreated() => Object.Add(line);

    protected override void LateUpdate()
    {
        line.Clear();
        if (!needle.Object.IsActive || needle.Object.Scale.X < 0.5f)
            return;
        var from = spool.Object.Position.AsVector2();
        var to = needle.Object.Position.AsVector2() + NightSky.Eye;
        for (var i = 0; i <= Pieces; i++)
        {
            var share = (float)i / Pieces;
            line.Add(Vector2.Lerp(from, to, share) + new Vector2(0, Slack * float.SinPi(share)));
        }
    }
}
