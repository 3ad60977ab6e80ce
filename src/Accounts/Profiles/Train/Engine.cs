namespace Corvanta.Accounts;

/// <summary>The locomotive, with Pellix on its roof. It puffs, and whistles when it is poked.</summary>
sealed class Engine : Component
{
    public const float Length = 460;

    const float Crank = 22;
    const float PuffSeconds = 2.4f;

    static readonly SoundClip whistle = SoundClip.At("Effects/train-whistle.ogg");
    static readonly Vector2 chimney = new(123, 340);

    readonly SoundSource sound = new() { Group = Mixer.Effects };
    readonly StageObject[] puffs = new StageObject[3];
    Image body = null!;
    Wheel driver = null!;
    StageObject rod = null!;
    float steam;

    public static Asset[] Needs => [TrainParts.Sheet, Look.Cast.Pellix.Front, whistle];

    public Actor Pellix { get; private set; } = null!;

    /// <summary>How many times faster than at rest it puffs.</summary>
    public float Effort { get; set; } = 1;

    public static Engine Put(IPlaced train)
    {
        var engine = train.Object.Put("Engine", new Engine());
        engine.Build();
        return engine;
    }

    public void Whistle()
    {
        sound.Play(whistle);
        Tweens.Of(body.Object).Complete();
        body.PunchScale(new Vector2(-.03f, .06f), .5f, vibrato: 4);
        Pellix.Play("hop");
    }

    protected override void LateUpdate()
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(driver.Object.LocalAngle));
        rod.LocalPosition = driver.Object.LocalPosition + Crank * new Vector3(cos, sin, 0);
        steam += Effort * Clock.Delta / PuffSeconds;
        for (var i = 0; i < puffs.Length; i++)
        {
            var age = (steam + (float)i / puffs.Length) % 1;
            puffs[i].LocalPosition = new Vector3(chimney + new Vector2(-30 * age * age, 190 * age), 0);
            puffs[i].LocalScale = new Vector3(new Vector2(MathF.Sin(MathF.PI * age * age)), 1);
        }
    }

    void Build()
    {
        Object.Add(sound);
        for (var i = 0; i < puffs.Length; i++)
            puffs[i] = this.PutPicture("Puff", TrainParts.Puff).Object;
        body = Object.Put("Body", new Image(TrainParts.Engine));
        body.Object.Add(new Poke(Whistle));
        body.Object.Add(Cue.Tap(CueRole.Toy));
        driver = Wheel.Put(this, -120, isLarge: true);
        Wheel.Put(this, 14, isLarge: true);
        Wheel.Put(this, 128);
        rod = this.PutPicture("Rod", TrainParts.Rod).Object;
        Pellix = this.PutActor(Look.Cast.Pellix.Front, new(-86, 410), .62f);
        (Pellix.FacesLeft, Pellix.HasShadow) = (true, false);
    }
}
