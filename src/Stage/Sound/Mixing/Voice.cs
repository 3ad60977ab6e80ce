namespace Corvanta.Stage;

/// <summary>What the game wants of a voice. A new take number makes it jump to <paramref name="From"/> seconds.</summary>
readonly record struct VoiceOrders(
    float Gain,
    float Pitch,
    float Cutoff,
    bool Loops,
    bool IsPaused,
    int Take,
    double From
);

/// <summary>One clip on its way to the loudspeaker. Apart from its orders it belongs to the sound thread.</summary>
sealed class Voice(Tape tape)
{
    // The four frames around the place being played.
    Vector2 before,
        here,
        next,
        after;
    Vector2 muffled,
        muffledTwice;
    int cursor;
    double between;
    float gain;
    int take = -1;

    /// <summary>Written by the game thread, under the loudspeaker's lock.</summary>
    public VoiceOrders Orders { get; set; }

    /// <summary>It fades out over one buffer, since a cut would click.</summary>
    public bool IsDismissed { get; set; }

    /// <summary>Where it has got to, in seconds, and in which take.</summary>
    public (int Take, double Seconds) Place => (take, (double)cursor / tape.Format.Rate);

    /// <summary>Adds itself to a buffer. False when there is no more of it.</summary>
    public bool MixInto(Span<Vector2> buffer, VoiceOrders orders, bool dismissed)
    {
        if (orders.Take != take)
            Cue(orders);
        var goal = orders.IsPaused || dismissed ? 0 : orders.Gain;
        if (gain == 0 && (orders.IsPaused || dismissed))
            return !dismissed;
        var rise = (goal - gain) / buffer.Length;
        var pace = Math.Abs(orders.Pitch) * (double)tape.Format.Rate / Loudspeaker.Rate;
        var openness =
            orders.Cutoff >= Mixer.OpenCutoff ? 1 : 1 - MathF.Exp(-MathF.Tau * orders.Cutoff / Loudspeaker.Rate);
        foreach (ref var frame in buffer)
        {
            muffled += (Interpolate((float)between) - muffled) * openness;
            muffledTwice += (muffled - muffledTwice) * openness;
            frame += muffledTwice * (gain += rise);
            for (between += pace; between >= 1; between--)
                Pull(orders);
        }
        gain = goal;
        return !dismissed && (orders.Loops || (cursor > -4 && cursor < tape.Format.Frames + 4));
    }

    void Cue(VoiceOrders orders)
    {
        cursor = Math.Min((int)(orders.From * tape.Format.Rate), tape.Format.Frames - 1);
        // From its start a clip keeps its attack; from anywhere else it is faded in.
        gain = cursor == 0 && !orders.IsPaused ? orders.Gain : 0;
        (take, between, after) = (orders.Take, 0, default);
        for (var frame = 0; frame < 3; frame++)
            Pull(orders);
    }

    void Pull(in VoiceOrders orders)
    {
        if (orders.Loops)
            cursor = (cursor + tape.Format.Frames) % tape.Format.Frames;
        (before, here, next, after) = (here, next, after, tape[cursor]);
        cursor += orders.Pitch < 0 ? -1 : 1;
    }

    // A cubic through four frames: straight lines would make 24 kHz speech hiss.
    Vector2 Interpolate(float t) =>
        here
        + 0.5f
            * t
            * (
                next
                - before
                + t * (2 * before - 5 * here + 4 * next - after + t * (3 * (here - next) + after - before))
            );
}
