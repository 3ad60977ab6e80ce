namespace Corvanta.Games.Town.WordPop;

/// <summary>The old suitcase has grown wings. Pellix sits on its lid and calls out what comes.</summary>
sealed class Vodo : Component
{
    const float WingBeat = 0.34f;

    readonly Actor suitcase = new(Friends.Vodo) { Order = Heavens.Vodo + 2, HasShadow = false };
    readonly Actor pellix = new(Pellix.Front) { Order = Heavens.Vodo, HasShadow = false };
    readonly List<SpriteRenderer> wings = [];
    StageObject body = null!;

    public static Asset[] Needs => [Friends.Vodo, Pellix.Front];

    /// <summary>Times as fast as he usually beats his wings.</summary>
    public float Haste
    {
        get;
        set
        {
            field = value;
            foreach (var beat in wings.SelectMany(wing => Tweens.Of(wing)))
                beat.Pace = value;
        }
    }

    /// <summary>From 0, when he hovers calmly, to 1.</summary>
    public float Wobble { get; set; }

    public void Play(string motion)
    {
        suitcase.Play(motion);
        pellix.Play(motion);
    }

    public void LookAt(Vector2 place) => pellix.LookAt(place);

    /// <summary>Swings over to another place.</summary>
    public Beat FlyTo(Vector2 place, float seconds = 1.2f)
    {
        PopSounds.VodoSwings.Play();
        return this.MoveTo(place, seconds).Eased(Ease.InOutSine);
    }

    /// <summary>His wings come down beside him.</summary>
    public Beat Fold()
    {
        wings.ForEach(wing => Tweens.Of(wing).Kill());
        Tweens.Of(body).Kill();
        body.MoveYTo(0, 0.5f, local: true);
        return Wait.All([.. wings.Select(wing => wing.TurnTo(-74, 0.6f))]);
    }

    protected override void OnCreated()
    {
        body = new StageObject("Body", Object);
        body.MoveYTo(0.22f, 1.1f, local: true).Eased(Ease.InOutSine).ThereAndBack().Forever();
        foreach (var side in (int[])[-1, 1])
        {
            var shoulder = new StageObject("Shoulder", body)
            {
                LocalPosition = new Vector3(0.8f * side, 1.25f, 0),
                LocalScale = new Vector3(side, 1, 1),
            };
            var wing = shoulder.Put("Wing", new SpriteRenderer(Heavens.Wing) { Order = Heavens.Vodo - 1 });
            wing.Object.LocalAngle = 34;
            wing.TurnBy(-58, WingBeat).Eased(Ease.InOutSine).ThereAndBack().Forever();
            wings.Add(wing);
        }
        body.Put("Pellix", pellix, new(0.05f, 1.28f)).Sized(0.72f);
        body.Put("Suitcase", suitcase);
        pellix.SpeaksAs("Pellix");
    }

    protected override void Update() => body.LocalAngle = 15 * Wobble * MathF.Sin(11 * (float)Clock.Time);
}
