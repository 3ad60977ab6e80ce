using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>What a stroke is painted with.</summary>
public interface IPaint
{
    /// <summary>From one dab to the next, in pixels.</summary>
    float Step { get; }

    /// <summary>So far a dab reaches from its place.</summary>
    float Reach { get; }

    void Lay(SKCanvas canvas, in Dab dab);
}
