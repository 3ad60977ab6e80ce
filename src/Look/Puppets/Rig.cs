namespace Corvanta.Look;

/// <summary>One view of a living puppet, front or profile: its joints, and where they put its paper.</summary>
sealed class Rig(Puppet puppet) : IOwnState
{
    const float BlendSeconds = .2f;

    readonly int[] worn = new int[puppet.Parts.Count];
    readonly Joint[] joints = AtRest(puppet);
    readonly Joint[] moved = AtRest(puppet);
    readonly Joint[] blendedFrom = AtRest(puppet);
    readonly Matrix3x2[] bones = new Matrix3x2[puppet.Parts.Count];
    readonly Matrix3x2[] papers = new Matrix3x2[puppet.Parts.Count];
    readonly Swing[] swings = new Swing[puppet.Parts.Count];

    public Puppet Puppet => puppet;

    /// <summary>How far above the ground it is, in pixels; below 0 while it ducks.</summary>
    public float Height => -joints[0].Shift.Y;

    /// <summary>From a part's drawing to the puppet's: pixels from between its feet, y down.</summary>
    public Matrix3x2 PaperOf(PuppetPart part) => papers[part.Id];

    /// <summary>The same without the part's squash.</summary>
    public Matrix3x2 BoneOf(PuppetPart part) => bones[part.Id];

    public int LookOf(PuppetPart part) => joints[part.Id].Look is >= 0 and var look ? look : worn[part.Id];

    public Sprite? SpriteOf(PuppetPart part) => part.Sprites[LookOf(part)];

    /// <summary>False if no part has such a look.</summary>
    public bool Wear(string word, string on)
    {
        var owners = puppet.Parts.FindAll(part => part.Name.Contains(on) && part.Look(word) >= 0);
        owners.ForEach(part => worn[part.Id] = part.Look(word));
        return owners.Count > 0;
    }

    public void BeginBlend() => moved.CopyTo(blendedFrom, 0);

    /// <summary>Forgets how it stood and swung when it was last shown.</summary>
    public void Reset()
    {
        Array.Fill(blendedFrom, new Joint());
        Array.Clear(swings);
    }

    public void Rest() => Array.Fill(joints, new Joint());

    public void Apply(Motion motion, float time)
    {
        foreach (var track in motion.Tracks)
        {
            if (puppet.IndexOf(track.Part) is not (>= 0 and var i))
                continue;
            var at = time - puppet.Parts[i].Late;
            track.Apply(ref joints[i], puppet.Parts[i], motion.Loops ? (at + motion.Length) % motion.Length : at);
        }
    }

    /// <summary>Leads over from where the blend began, but no further than the weight.</summary>
    public void Blend(float seconds, float weight)
    {
        foreach (var part in puppet.Parts)
        {
            ref var joint = ref joints[part.Id];
            var share = Math.Clamp((seconds - part.Late) / BlendSeconds, 0, 1);
            joint.BlendFrom(blendedFrom[part.Id], Math.Min(weight, share * share * (3 - 2 * share)));
            joint.Turn = Math.Clamp(joint.Turn, part.Min, part.Max);
        }
        joints.CopyTo(moved, 0);
    }

    public void Express(float loudness, bool blinks, Vector2 gaze)
    {
        foreach (var part in puppet.Parts)
        {
            ref var joint = ref joints[part.Id];
            if (part.Name == "mouth" && loudness > .07f && part.Look("talk") is >= 0 and var talk)
                (joint.Look, joint.Squash) = (talk, .3f + .8f * Math.Min(1, loudness));
            else if (part.Name == "eyes" && blinks && (joint.Look < 0 || part.Looks[joint.Look] is "open" or "wide"))
                joint.Look = part.Look("shut");
            else if (part.Name == "face")
                joint.Shift += gaze * new Vector2(1, -.8f) * part.Max;
        }
    }

    /// <summary>From the root outwards. Bones turn and move; only a squashed part and its soft children change shape.</summary>
    public void Place(in Matrix3x2 root, float sink, float time, in Travel travel)
    {
        foreach (var part in puppet.Parts)
        {
            var (i, joint) = (part.Id, joints[part.Id]);
            var (onBone, onPaper) = part.On < 0 ? (root, root) : (bones[part.On], papers[part.On]);
            var shift = joint.Shift * new Vector2(part.Side, i == 0 && joint.Shift.Y > 0 ? sink : 1);
            var pivot = Vector2.Transform(part.At + shift, onPaper);
            var turn = (joint.Turn + part.Rest) * part.Side + part.Sway * MathF.Sin(time * 2.6f - i * .75f);
            if (part.Loose > 0 || part.Hops)
                swings[i].Trail(part, pivot, turn, travel);
            var bone = Matrix3x2.CreateRotation(float.DegreesToRadians(turn + swings[i].Turn));
            bone *= part.IsSoft ? onPaper : onBone;
            bone.Translation = pivot + new Vector2(0, swings[i].Drop);
            bones[i] = Matrix3x2.CreateScale(joint.Size) * bone;
            var squash = Math.Clamp(joint.Squash, .05f, 1.5f);
            papers[i] = Matrix3x2.CreateScale(part.Name == "body" ? 1 / MathF.Sqrt(squash) : 1, squash) * bones[i];
        }
    }

    static Joint[] AtRest(Puppet puppet) => [.. puppet.Parts.Select(_ => new Joint())];
}
