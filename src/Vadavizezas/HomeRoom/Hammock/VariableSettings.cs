/*
 * Holds the values by which a hammock and its pouches look and move. They can be set only while
 * the record is created, so another look needs a new record or a copy made with changes. Pouch
 * reads the colours and number times, and HammockManager the entrance heights and waits.
 */
using Corvanta.Look.Paper;

namespace Corvanta.Dovodizudud.Hammock;

/// <summary>The colours, times and heights of a hammock.</summary>
public sealed record VariableSettings : VariableSettingsBase
{
    public Rgba InitialNumberColor { get; init; } = Colour.Kraft;
    public Rgba FinalNumberColor { get; init; } = Colour.Ink;
    public float FinalNumberScale { get; init; } = 1.5f;
    /// <summary>
    /// Used twice in a filling, for growing and for settling, so the number takes double this time.
    /// </summary>
    public float FinalNumberScaleTime { get; init; } = 0.3f;
    /// <summary>
    /// Length of half a blink.
    /// </summary>
    public float FinalNumberHighlightTime { get; init; } = 0.3f;
    public float waveNumberScale { get; init; } = 1.3f;
    public float waveNumberScaleDuration { get; init; } = 0.2f;

    public Rgba InitialSpriteColor { get; init; } = Rgba.White;
    public Rgba FinalSpriteColor { get; init; } = Colour.Marigold;
    /// <summary>
    /// Takes the place of FinalSpriteColor when a pouch marked for a puzzle bot is filled.
    /// </summary>
    public Rgba FinalSpriteColorPuzzle { get; init; } = Colour.Lilac;
    public float FinalSpriteColorTime { get; init; } = 0.3f;

    /// <summary>Thrown when the last pouch fills.</summary>
    public ParticleKind Sparkles { get; init; } = ParticleKind.Confetti;

    /// <summary>Thrown when any other pouch fills.</summary>
    public ParticleKind magicParticle { get; init; } = ParticleKind.Stars;

    public float delayForLastHighlight { get; init; } = 1;
    public float waitAfterLastHighlight { get; init; } = 2.5f;
    public float BotMovingToPouchTime { get; init; } = 0.6f;

    public int hammockSo { get; init; } = 7;
    public int hammockBackSo { get; init; } = 2;
    public int pouchBotSoOnBotInit { get; init; } = 7;
    public int pouchBotSoOnPuzzleBotInit { get; init; } = 7;
    public int pouchBotSoBeforeJump { get; init; } = 9;
    public int pouchBotSoAfterJump { get; init; } = 7;

    /// <summary>
    /// Waited before either way in.
    /// </summary>
    public float waitForCameraZoom { get; init; } = 0.6f;
    public float moveToAfterPopIn { get; init; } = 2;
    public float moveToAfterPopInDuration { get; init; } = 0.5f;
    /// <summary>
    /// Counted from the start of the slide down, which takes 0.5 seconds of it and leaves about 2.3
    /// at the lower height. A value below moveToAfterPopInDuration would start the rise before the
    /// slide was done.
    /// </summary>
    public float waitBeforeInitPouch { get; init; } = 2.8f;
    public float delayBetweenInitPouch { get; init; } = 0.3f;
    public float moveToAfterInitPouch { get; init; } = 4.4f;
    public float moveToAfterInitPouchDuration { get; init; } = 0.5f;
}
