namespace Corvanta.Look;

/// <summary>How one sprite of a sheet is drawn: see <see cref="Sheet.Add"/>.</summary>
sealed record Recipe(Sprite Sprite, Action<SKCanvas> Draw, float Hang, SKRect? Area, bool IsCropped)
{
    int failed;

    /// <summary>True only the first time: a drawing that throws will do so at every scale.</summary>
    public bool NoteFailure() => Interlocked.Exchange(ref failed, 1) == 0;
}
