namespace Corvanta.Origin.VedudRedo;

/// <summary>What Vedud's tower sounds like.</summary>
public enum VedudRedoSFX
{
    // Filled in by authoring/lines/make.
    Jump = 1,
    BoardIn = 2,
    BoardOut = 3,
    GemHit = 4,
    GemUI = 5,
    Processing = 6,
    UIBack = 8,
    UIOut = 9,
    Walking = 10,
    TapOnMe = 11,
    Tap = 12,
    Confused = 13,
    VedudWin = 14,
    VoiceSuccess = 15,
    VedudPointAtButton = 16,
    CableMovement = 17,
    ButtonDisable = 18,
    ButtonIn = 19,
    VedudGiggle = 20,
    ButtonOut = 21,
    CableOut = 22,
    VedudWalk = 23,
}
