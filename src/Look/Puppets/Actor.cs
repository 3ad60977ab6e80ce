namespace Corvanta.Look;

/// <summary>
/// A puppet on the stage, with its feet on its object: <c>yield return pellix.Play("wave");</c>. It blends from motion
/// to motion, blinks, gazes, talks, and lets loose parts trail behind.
/// </summary>
public sealed partial class Actor(Puppet puppet) : Renderer
{
    // A recorded voice seldom fills more than a fifth of the range.
    const float VoiceGain = 5;

    readonly Mime mime = new(puppet, Chance.NewGenerator());
    Lead? lead;
    Tween? walk;

    public Puppet Puppet => puppet;

    /// <summary>The name of the motion it is in.</summary>
    public string Doing => mime.Motion.Name;

    /// <summary>It goes on while the game is paused.</summary>
    public bool Unscaled { get; set; }

    /// <summary>Puppets are drawn facing right.</summary>
    public bool FacesLeft
    {
        get => mime.IsMirrored;
        set => mime.IsMirrored = value;
    }

    /// <summary>Its mouth moves with what this plays.</summary>
    public SoundSource? Voice { get; set; }

    /// <summary>How far its mouth is open without a <see cref="Voice"/>, from 0 to 1.</summary>
    public float Loudness { get; set; }

    /// <summary>Where it looks, from -1 to 1 to the right and up.</summary>
    public Vector2 Gaze
    {
        get => mime.Gaze;
        set => mime.Gaze = Vector2.Clamp(value, -Vector2.One, Vector2.One);
    }

    /// <summary>Multiplies how deep it ducks: a hidden puppet must be covered down to its feet.</summary>
    public float Sink
    {
        get => mime.Sink;
        set => mime.Sink = value;
    }

    /// <summary>Of its walk, in units a second at scale 1.</summary>
    public float Pace { get; set; } = 1.25f;

    /// <summary>"teal chef": every part that owns such a look puts it on.</summary>
    /// <param name="on">Only the parts with this in their names, as "arm".</param>
    public Actor Wear(string looks, string on = "")
    {
        foreach (var look in looks.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (!mime.Wear(look, on))
                Log.Error($"{puppet.Name} has no look \"{look}\".", this);
        return this;
    }

    /// <summary>
    /// Begins a motion from whatever it is doing. One that loops becomes its habit, to which it returns after the
    /// others. Who waits goes on after one pass, or when another motion takes over.
    /// </summary>
    public Beat Play(string motion)
    {
        if (puppet.FindMotion(motion) is { } known)
            return Play(known);
        Log.Error($"{puppet.Name} knows no motion \"{motion}\".", this);
        return Wait.Frame;
    }

    /// <inheritdoc cref="Play(string)"/>
    public Beat Play(Motion motion)
    {
        mime.Play(motion);
        var begun = mime.Begun;
        return Wait.Until(() => mime.Begun != begun || mime.Time >= motion.Length || !IsRunning);
    }

    /// <summary>Walks to a place in the world, in profile if it has one. A later walk ends this one.</summary>
    public Tween WalkTo(Vector2 place)
    {
        var way = place - Object.Position.AsVector2();
        var earlier = walk;
        var mine = walk = this.MoveTo(place, way.Length() / Math.Max(.01f, Pace * Math.Abs(Object.Scale.Y)));
        earlier?.Kill();
        if (way.X != 0)
            FacesLeft = way.X * Object.Scale.X < 0;
        if (Doing != "walk")
            Play("walk");
        return (Unscaled ? mine.Unscaled() : mine).Eased(Ease.Linear).Finally(Arrive);

        void Arrive()
        {
            if (walk == mine)
                mime.Halt();
        }
    }

    /// <summary>Turns its gaze to a place in the world.</summary>
    public void LookAt(Vector2 place) => Gaze = (place - Bounds.Centre) / 4;

    /// <summary>Whoever poses it last in a frame has the word.</summary>
    internal void Follow(Lead posing) => lead = posing;

    internal void Step()
    {
        // What the story asks for is played out before an animator's older state comes back.
        if (lead != null && !(lead.IsKnown && (mime.IsBusy || walk is { IsOver: false })))
            mime.Follow(lead);
        lead = null;
        mime.Loudness = Voice is { IsDestroyed: false } ? Voice.Loudness * VoiceGain : Loudness;
        mime.Step(Unscaled ? Clock.UnscaledDelta : Clock.Delta, Mime.PixelsToUnits * Object.LocalToPlane);
        MovePins();
    }

    protected override IEnumerable<string> CheckWiring() =>
        puppet.Sheet.IsLoaded ? [] : [$"The puppet {puppet.Name} is not loaded. Name it among the scene's needs."];

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Theatre.Keep<Troupe>().Actors.Add(this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Theatre.Keep<Troupe>().Actors.Remove(this);
    }

    sealed class Troupe
    {
        public Troupe() => Theatre.Current.On(FrameStage.Settle, Step);

        public Roster<Actor> Actors { get; } = new();

        void Step()
        {
            foreach (var actor in Actors)
                actor.Step();
        }
    }
}
