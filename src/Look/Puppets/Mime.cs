namespace Corvanta.Look;

/// <summary>
/// The life of a puppet, apart from any stage: a habit, a motion on top of it, blinks, gaze and mouth, and the turn
/// into profile.
/// </summary>
sealed class Mime : IOwnState
{
    const float LongAgo = 9;
    const float EdgeOn = .06f;
    const float BlinkSeconds = .12f;

    readonly Rig front;
    readonly Rig? profile;
    readonly Random dice;
    readonly Motion idle;
    float age;
    float habitTime;
    float blended = LongAgo;
    float untilBlink;
    float loudness;
    Vector2 gaze;
    Lead? lead;

    public Mime(Puppet puppet, Random dice)
    {
        this.dice = dice;
        Rig = front = new Rig(puppet);
        profile = puppet.Profile == null ? null : new Rig(puppet.Profile);
        Motion = Habit = idle = puppet.Clip("idle");
        habitTime = dice.NextSingle() * 3;
        untilBlink = 1 + dice.NextSingle() * 3;
        Step(0, Matrix3x2.Identity);
    }

    public static Matrix3x2 UnitsToPixels => Matrix3x2.CreateScale(Screen.PixelsPerUnit, -Screen.PixelsPerUnit);
    public static Matrix3x2 PixelsToUnits => Matrix3x2.CreateScale(1 / Screen.PixelsPerUnit, -1 / Screen.PixelsPerUnit);

    /// <summary>The view that is shown.</summary>
    public Rig Rig { get; private set; }

    public Motion Habit { get; private set; }
    public Motion Motion { get; private set; }

    /// <summary>Seconds since the motion began.</summary>
    public float Time { get; private set; }

    /// <summary>Counts the motions begun.</summary>
    public int Begun { get; private set; }

    /// <summary>In a single motion that nobody leads.</summary>
    public bool IsBusy => lead == null && !Motion.Loops;

    public float Loudness { get; set; }
    public Vector2 Gaze { get; set; }
    public float Sink { get; set; } = 1;
    public bool IsMirrored { get; set; }

    /// <summary>Below 1 while the card turns over: narrow, exchanged, wide again.</summary>
    public float Width { get; private set; } = 1;

    /// <summary>Where the picture of the shadow on the ground goes, and how strong it is.</summary>
    public (Matrix3x2 Place, float Strength) Shadow
    {
        get
        {
            var off = Math.Min(1, Rig.Height > 0 ? Rig.Height / 400 : -Rig.Height / 200);
            return (
                Matrix3x2.CreateScale(Rig.Puppet.ShadowWidth / 100 * (1 - off) * Width),
                1 - Math.Min(.8f, off * 1.6f)
            );
        }
    }

    /// <summary>False if it has no such look.</summary>
    public bool Wear(string word, string on = "") => front.Wear(word, on) | (profile?.Wear(word, on) ?? false);

    public void Play(Motion motion)
    {
        Rig.BeginBlend();
        blended = age == 0 ? LongAgo : 0;
        (Motion, Time, lead) = (motion, 0, null);
        Begun++;
        if (motion.Rouses)
            Habit = idle;
        // A crowd that breathes in step looks like one machine.
        if (motion.Loops)
            (Habit, habitTime) = (motion, dice.NextSingle() * motion.Length);
    }

    public void Follow(Lead next)
    {
        if (next == lead)
            return;
        if (lead != null)
            Halt();
        Play(next.Motion);
        (lead, next.IsKnown) = (next, true);
    }

    /// <summary>Ends a walk. Other habits stay.</summary>
    public void Halt()
    {
        if (!Habit.IsInProfile)
            return;
        if (Motion.Loops)
            Play(idle);
        Habit = idle;
    }

    /// <param name="toWorld">From the pixels of its drawing: loose parts feel how that changes.</param>
    public void Step(float seconds, in Matrix3x2 toWorld)
    {
        KeepTime(seconds);
        TurnCard(seconds);
        loudness = float.Lerp(loudness, Loudness, Math.Min(1, seconds * 22));
        gaze = Vector2.Lerp(gaze, Gaze, Math.Min(1, seconds * 7));
        untilBlink -= seconds;
        if (untilBlink < -BlinkSeconds)
            untilBlink = 1.6f + dice.NextSingle() * 3.4f;
        var mirror = new Vector2(IsMirrored ? -1 : 1, 1);
        Rig.Rest();
        Rig.Apply(Habit, habitTime);
        if (!Motion.Loops)
            Rig.Apply(Motion, Time);
        Rig.Blend(blended, lead?.Weight ?? 1);
        Rig.Express(loudness, untilBlink < 0, gaze * mirror);
        var travel = new Travel(seconds, Matrix3x2.CreateScale(mirror) * toWorld);
        Rig.Place(Matrix3x2.CreateScale(Width, 1), Sink, age, travel);
    }

    void KeepTime(float seconds)
    {
        age += seconds;
        blended += seconds;
        Time = lead?.Time ?? Time + seconds;
        habitTime = (lead != null && Motion.Loops ? Time : habitTime + seconds) % Habit.Length;
        if (lead is { HasLeft: true })
        {
            lead = null;
            Halt();
        }
        if (IsBusy && Time > Motion.Length && !Motion.Holds)
            Play(Habit);
    }

    void TurnCard(float seconds)
    {
        var wanted = Motion.IsInProfile ? profile ?? front : front;
        Width = wanted == Rig ? Math.Min(1, Width + seconds * 8) : Math.Max(EdgeOn, Width - seconds * 9);
        if (wanted == Rig || Width > EdgeOn)
            return;
        Rig = wanted;
        Rig.Reset();
        blended = LongAgo;
    }
}
