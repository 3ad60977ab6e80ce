namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>What rocket and penguin sound like.</summary>
public enum ZoomingAudioDB
{
    // Filled in by authoring/lines/make.
    Music_Space_Main = 1,
    Space_ShipFlyFast = 2,
    Space_PowerAbsorb = 3,
    Dialogue_SlowDown = 4,
    Space_SpaceBurst = 5,
    Space_LaserPowerUpFast = 6,
    SFX_Tap = 7,
    SFX_TapOnMe = 8,
    Space_ShipShake = 9,
    SFX_GuidesAppear = 10,
    SFX_PenguinSlide = 11,
    SFX_Roll = 12,
    SFX_Burst = 13,
    Dialogue_ChooseWay = 14,
}
