namespace Corvanta.Dovodizudud.Addressables;

/// <summary>Gives a waiting child something to do: each tap makes a spark and a note, and pushes the cogs.</summary>
public sealed class VadavizezasCogsScreenViewManager(CogMachine machine) : Component, IPressed
{
    static readonly SoundClip[] notes =
    [
        .. Enumerable.Range(1, 5).Select(n => SoundClip.At($"Effects/string-pluck-{n}.ogg")),
    ];

    public static Template Spark { get; } =
        new(
            "Spark",
            made =>
            {
                made.Add(new Particles(ParticleKind.Stars) { Order = 1 });
                made.Add(new SoundSource { Group = Mixer.Effects });
            },
            notes
        );

    public void OnPressed(Pointer pointer)
    {
        var spark = Spark.Copy();
        spark.Need<Particles>().PlayAt(Camera.Main.ToWorld(pointer.Position));
        // From left to right the notes rise, as on a harp.
        var note = Math.Clamp((int)(pointer.Position.X / Screen.Width * notes.Length), 0, notes.Length - 1);
        spark.Need<SoundSource>().Play(notes[note]);
        spark.DestroyAfter(1);
        machine.Push(pointer.Position);
    }
}
