using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>
/// A puppet on the stage. Plays motions, blends, blinks, talks, and lets loose parts trail behind.
/// </summary>
public sealed class Actor : IThing
{
    const float Rad = MathF.PI / 180;
    const float Blend = .2f;

    sealed class View(Puppet p)
    { // one side of the puppet: front or profile
        public readonly Puppet Puppet = p;
        public readonly int[] Worn = new int[p.Parts.Count];
        public readonly Joint[] Now = [.. p.Parts.Select(_ => Joint.Rest)];
        public readonly Joint[] From = new Joint[p.Parts.Count];
        public readonly Matrix3x2[] Bone = new Matrix3x2[p.Parts.Count];
        public readonly Matrix3x2[] Paper = new Matrix3x2[p.Parts.Count];
        public readonly float[] Angle = new float[p.Parts.Count];
        public readonly (float Turn, float Speed, float Up, float Rise, Vector2 Was, Vector2 Pace)[] Swing = new (
            float,
            float,
            float,
            float,
            Vector2,
            Vector2
        )[p.Parts.Count];
        public bool Fresh = true;
    }

    readonly View[] views;
    int side;
    float card = 1;
    float time;
    float act;
    float since = 9;
    float blink = 2;
    Motion idle;
    Motion motion;
    readonly Random dice;
    public Vector2 Pos;
    public float Scale = 1;
    public float Face = 1;
    public float Loud;
    public float Tilt;
    public float Sink = 1;
    public Vector2 Gaze;
    public bool Shadow = true;
    float? goal;
    public float Pace = 150;
    Vector2 gaze;
    float loud;
    string? queued;

    public Actor(float x, float y, float scale, params Puppet[] sides)
    {
        views = [.. sides.Select(p => new View(p))];
        Pos = new(x, y);
        Scale = scale;
        dice = new Random((int)(x * 7 + y));
        time = dice.NextSingle() * 3;
        blink = 1 + dice.NextSingle() * 3;
        idle = motion = Motion.Find(sides[0].Name, "idle");
    }

    View V => views[side];
    public Puppet Puppet => V.Puppet;

    /// <summary>"teal chef": every part that owns such a look puts it on.</summary>
    public Actor Wear(string words)
    {
        foreach (var v in views)
        foreach (var w in words.Split(' '))
            for (int i = 0; i < v.Worn.Length; i++)
            {
                int k = v.Puppet.Parts[i].Look(w);
                if (k >= 0)
                    v.Worn[i] = k;
            }
        return this;
    }

    /// <summary>
    /// Starts a motion from whatever the puppet is doing now. A looping motion becomes its habit.
    /// </summary>
    public Actor Play(string name)
    {
        var m = Motion.Find(views[0].Puppet.Name, name);
        if (m.Loop)
            idle = m;
        var v = V;
        v.Now.CopyTo(v.From, 0);
        since = v.Fresh ? 9 : 0;
        act = 0;
        motion = m;
        if (m.Loop)
            time = dice.NextSingle() * m.Length;
        return this;
    }

    /// <summary>What follows the present motion; otherwise the habit does.</summary>
    public void Then(string name) => queued = name;

    /// <summary>Walks to x, turning into profile.</summary>
    public void WalkTo(float x)
    {
        goal = x;
        if (motion.Name != "walk")
            Play("walk");
        Face = x < Pos.X ? -1 : 1;
    }

    /// <summary>Moves everything on by dt seconds.</summary>
    public void Update(float dt)
    {
        time += dt;
        act += dt;
        since += dt;
        loud += (Loud - loud) * MathF.Min(1, dt * 22);
        gaze += (Gaze - gaze) * MathF.Min(1, dt * 7);
        if (goal is { } g)
        {
            float d = g - Pos.X;
            float step = Pace * Scale * dt;
            if (MathF.Abs(d) <= step)
            {
                Pos.X = g;
                goal = null;
                Play("idle");
            }
            else
                Pos.X += MathF.Sign(d) * step;
        }
        if (motion != idle && act > motion.Length && !motion.Hold)
        {
            var next = queued ?? idle.Name;
            queued = null;
            Play(next);
        }
        int want = motion.Side && views.Length > 1 ? 1 : 0; // the card turns over: narrow, exchange, wide again
        if (want != side)
        {
            card -= dt * 9;
            if (card <= .06f)
            {
                card = .06f;
                side = want;
                V.Fresh = true;
                V.Now.AsSpan().Fill(Joint.Rest);
                V.Now.CopyTo(V.From, 0);
                since = Blend;
            }
        }
        else
            card = MathF.Min(1, card + dt * 8);
        blink -= dt;
        if (blink < -.12f)
            blink = 1.6f + dice.NextSingle() * 3.4f;
        Pose();
        Place(dt);
    }

    void Pose()
    {
        var v = V;
        var parts = v.Puppet.Parts;
        for (int i = 0; i < parts.Count; i++)
            v.Now[i] = Joint.Rest;
        Apply(idle, time, idle.Loop);
        if (motion != idle)
            Apply(motion, act, false);
        for (int i = 0; i < parts.Count; i++)
        {
            ref var n = ref v.Now[i];
            var p = parts[i];
            float w = Math.Clamp((since - p.Late) / Blend, 0, 1);
            w = w * w * (3 - 2 * w);
            ref var f = ref v.From[i];
            if (w < 1)
            {
                n.Turn = f.Turn + (n.Turn - f.Turn) * w;
                n.X = f.X + (n.X - f.X) * w;
                n.Y = f.Y + (n.Y - f.Y) * w;
                n.Squash = f.Squash + (n.Squash - f.Squash) * w;
                n.Size = f.Size + (n.Size - f.Size) * w;
            }
            n.Turn = Math.Clamp(n.Turn, p.Min, p.Max);
            if (p.Name == "mouth" && loud > .07f && p.Look("talk") is >= 0 and var talk)
            {
                n.Look = talk;
                n.Squash = .3f + .8f * MathF.Min(1, loud);
            }
            if (p.Name == "eyes" && blink < 0 && (n.Look < 0 || p.Looks[n.Look] is "open" or "wide"))
                n.Look = p.Look("shut");
            if (p.Name == "face")
            {
                n.X += gaze.X * p.Max;
                n.Y += gaze.Y * p.Max * .8f;
            }
        }
    }

    void Apply(Motion m, float t, bool loop)
    {
        var v = V;
        foreach (var k in m.Tracks)
        {
            int i = v.Puppet.Index(k.Part);
            if (i < 0)
                continue;
            var p = v.Puppet.Parts[i];
            float at = t - p.Late;
            if (loop)
                at = (at % m.Length + m.Length) % m.Length;
            ref var n = ref v.Now[i];
            switch (k.Channel)
            {
                case Channel.Turn:
                    n.Turn = k.At(at);
                    break;
                case Channel.X:
                    n.X = k.At(at);
                    break;
                case Channel.Y:
                    n.Y = k.At(at);
                    break;
                case Channel.Squash:
                    n.Squash = k.At(at);
                    break;
                case Channel.Size:
                    n.Size = k.At(at);
                    break;
                case Channel.Look:
                    if (k.WordAt(at) is { } w && p.Look(w) is >= 0 and var look)
                        n.Look = look;
                    break;
            }
        }
    }

    /// <summary>
    /// From the root outwards. Bones turn and move; only the paper of a squashed part (and its soft children)
    /// changes shape.
    /// </summary>
    void Place(float dt)
    {
        var v = V;
        var parts = v.Puppet.Parts;
        var world =
            Matrix3x2.CreateScale(Scale * Face * card, Scale)
            * Matrix3x2.CreateRotation(Tilt * Rad)
            * Matrix3x2.CreateTranslation(Pos);
        for (int i = 0; i < parts.Count; i++)
        {
            var p = parts[i];
            ref var n = ref v.Now[i];
            ref var s = ref v.Swing[i];
            var at = p.At + new Vector2(n.X * p.Side, n.Y * (i == 0 && n.Y > 0 ? Sink : 1));
            var on =
                p.On < 0 ? world
                : p.Soft ? v.Paper[p.On]
                : v.Bone[p.On];
            var pivot = Vector2.Transform(at, p.On < 0 ? world : v.Paper[p.On]);
            if (p.Loose > 0 || p.Hop)
                Trail(p, v, i, pivot, dt);
            float turn =
                (n.Turn + p.Rest) * p.Side + s.Turn + (p.Sway == 0 ? 0 : p.Sway * MathF.Sin(time * 2.6f - i * .75f));
            v.Angle[i] = turn;
            var b = Matrix3x2.CreateRotation(turn * Rad) * on;
            b.Translation = pivot + new Vector2(0, s.Up * Scale);
            v.Bone[i] = Matrix3x2.CreateScale(n.Size) * b;
            float sy = Math.Clamp(n.Squash, .05f, 1.5f);
            v.Paper[i] =
                n.Squash == 1
                    ? v.Bone[i]
                    : Matrix3x2.CreateScale(p.Name == "body" ? 1 / MathF.Sqrt(sy) : 1, sy) * v.Bone[i];
        }
        v.Fresh = false;
    }

    /// <summary>Inertia: the loose part's middle wants to stay where it was; a spring brings it home.</summary>
    void Trail(PuppetPart p, View v, int i, Vector2 pivot, float dt)
    {
        ref var s = ref v.Swing[i];
        if (dt <= 0)
            return;
        if (v.Fresh)
        {
            s = default;
            s.Was = pivot;
        }
        var pace = (pivot - s.Was) / dt / Scale;
        var push = (pace - s.Pace) / dt;
        s.Was = pivot;
        s.Pace = pace;
        if (push.LengthSquared() > 9e7f)
            push = default;
        if (p.Hop)
        {
            s.Rise += (-170 * s.Up - 15 * s.Rise - push.Y * .5f) * dt;
            s.Up = Math.Clamp(s.Up + s.Rise * dt, -26, 0);
            if (s.Up == 0 && s.Rise > 0)
                s.Rise = 0;
            return;
        }
        var img = p.Images.First(q => q != null)!.Box;
        var arm = new Vector2(img.MidX * Face, img.MidY);
        float a = (v.Angle[i]) * Rad * Face;
        arm = Vector2.Transform(arm, Matrix3x2.CreateRotation(a));
        float torque = -(arm.X * push.Y - arm.Y * push.X) / MathF.Max(600, arm.LengthSquared()) / Rad * Face;
        s.Speed += (torque * p.Loose - 150 * s.Turn - 11 * s.Speed) * dt;
        s.Turn = Math.Clamp(s.Turn + s.Speed * dt, -48, 48);
    }

    Sprite? Image(View v, PuppetPart p, int i) => p.Images[v.Now[i].Look >= 0 ? v.Now[i].Look : v.Worn[i]];

    /// <summary>Draws shadow and parts.</summary>
    public void Draw(Batch b)
    {
        var v = V;
        var sheet = v.Puppet.Sheet;
        if (Shadow)
        {
            float up = MathF.Max(0, -v.Now[0].Y) / 400;
            float w = v.Puppet.Width * Scale * (1 - up) / 100 * card;
            b.Shadow(
                sheet,
                sheet["ground"],
                Matrix3x2.CreateScale(w, w) * Matrix3x2.CreateTranslation(Pos),
                1 - MathF.Min(.8f, up * 1.6f)
            );
        }
        foreach (var p in v.Puppet.ByDepth)
        {
            int i = p.Id;
            if (Image(v, p, i) is { } img)
                b.Part(sheet, img, v.Paper[i], img.Lift * Scale);
        }
    }

    /// <summary>Is there paper of this puppet at this point?</summary>
    public bool Hit(Vector2 at)
    {
        var v = V;
        foreach (var p in v.Puppet.ByDepth)
        {
            int i = p.Id;
            if (
                Image(v, p, i) is { } img
                && Matrix3x2.Invert(v.Paper[i], out var back)
                && v.Puppet.Sheet.Solid(img, Vector2.Transform(at, back))
            )
                return true;
        }
        return false;
    }
}
