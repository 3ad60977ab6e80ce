namespace Corvanta.Origin.VedudRedo;

/// <summary>Vedud's cable finds its way to the button. What the child says runs along it into him.</summary>
sealed class Cable(Actor vedud) : Component
{
    const int Links = 12;
    const float LooseEnd = 0.16f;
    const float Slack = 1.3f;
    const float LinksASecond = 26;

    readonly List<SpriteRenderer> links = [];
    readonly float[] voice = new float[Links];
    SpriteRenderer plug = null!;
    float due;

    /// <summary>Where it is wanted.</summary>
    public Func<Vector2> Socket { get; set; } = () => default;

    /// <summary>From 0, a loose end, to 1, plugged in.</summary>
    public float Reach { get; set; }

    /// <summary>How loud the child is now, from 0 to 1.</summary>
    public float Loudness { get; set; }

    protected override void OnCreated()
    {
        for (var link = 0; link < Links; link++)
            links.Add(Object.Put("Link", new SpriteRenderer(Tower.Link) { Order = Tower.Front - 2 }));
        plug = Object.Put("Plug", new SpriteRenderer(Tower.Plug) { Order = Tower.Front - 1 });
    }

    protected override void LateUpdate()
    {
        for (due += LinksASecond * Clock.Delta; due >= 1; due--)
        {
            Array.Copy(voice, 0, voice, 1, Links - 1);
            voice[0] = Loudness;
        }
        var start = vedud.PlaceOf("belly");
        var socket = Socket();
        var end = Vector2.Lerp(start, socket, float.Lerp(LooseEnd, 1, Reach));
        // The rest of it is still inside him.
        var shown = Math.Clamp((int)(Links * Vector2.Distance(start, end) / Vector2.Distance(start, socket)), 1, Links);
        var low = (start + end) / 2 - new Vector2(0, Slack * (1 - 0.5f * Reach));
        for (var link = 0; link < Links; link++)
        {
            var share = (link + 1f) / (shown + 1);
            links[link].Object.IsOn = link < shown;
            links[link].Object.Position = new Vector3(At(share), 0);
            // It comes in at the button.
            var size = 1 + 0.9f * voice[Links - 1 - link];
            links[link].Object.LocalScale = new Vector3(size, size, 1);
        }
        plug.Object.Position = new Vector3(end, 0);
        var way = end - At(0.9f);
        plug.Object.LocalAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

        Vector2 At(float share) => Vector2.Lerp(Vector2.Lerp(start, low, share), Vector2.Lerp(low, end, share), share);
    }
}
